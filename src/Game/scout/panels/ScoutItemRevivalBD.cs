/*
 * Shows how many of the season's medals are held and opens a dialog to choose a card. The card
 * list is fetched at the first press and kept for the next.
 */
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The birthday panel of a team: a card of one's choice for the season's medal.</summary>
public sealed class ScoutItemRevivalBD : ScoutItemBase
{
    private int[]? m_scoutCardIdList;

    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        var medalId = m_masterScoutData.ticket_item_id1;
        var season = ScoutTexts.Season(medalId);
        Boxes[0].SetInfo(
            ScoutTexts.Number(Manager.BirthdayMedals(medalId)), ScoutTexts.Of(Cmn.ClassBdRevivalMedal, season),
                Sprite("Sc_IconPlate"));
        Buttons[0].SetButton("", ScoutTexts.Of(Sc.Sc_BdReBtn01, season), Sprite("Sc_Icon"));
        Buttons[0].SetDelegate(_ => WithChoices(Manager._scoutCardIdList = m_scoutCardIdList,
            cards => Manager.bdRevivalScoutDialogOpen(m_scoutCardIdList = cards, scoutId)));

        // Sprite numbers start at 7 for the spring medal, so the next id gives "Sc_Icon08".
        // Without a season the empty name keeps the template's sprite.
        string Sprite(string family) =>
            season == "" ? "" : SysString.Format("{0}{1:00}", family, medalId - ScoutManager.SpringMedalId + 7);
    }
}
