using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The panel for new Directors: ten for paid gems, a card of their choice, and how long that lasts.</summary>
public sealed class ScoutItemStartDash : ScoutItemBase
{
    /// <param name="termDate">Year, month and day of the last day.</param>
    public void OnStart(int scoutId, int createIndex, List<int> termDate)
    {
        OnStart(scoutId, createIndex);
        var medal = ScoutTexts.Of(Cmn.ChoiceMedal);
        Boxes[1].SetInfo(ScoutTexts.Number(Manager.choiceMedal));
        setLimitDate(termDate);
        OfferPaidTen(ScoutTexts.Of(Sc.Sc_StBtn01, medal));
        Offer(1, null, Choose, ScoutTexts.Of(Sc.Sc_StBtn02, medal));
    }

    private void setLimitDate(List<int> termDate)
    {
        // The term may have run out since the list was made.
        if (termDate is not [var year, var month, var day])
            return;
        var end = new DateTime(year, month, day, 23, 59, 0);
        SetLimitDate(Comm.Utils.ToLocalString(end, "M/d HH:mm"));
        var left = end - AppUser.Date;
        Buttons[1].SetLimitDate(ScoutTexts.Of(Sc.Sc_InfoSet02, left.Days, left.Hours));
    }

    private void Choose() =>
        WithChoices(Manager._startDashScoutCardIdList, cards => Manager.startDashChoiceScoutDialogOpen(cards, m_scoutId));
}
