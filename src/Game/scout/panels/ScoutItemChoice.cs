using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The panel with ten for paid gems that bring a medal, and a card of one's choice for that medal.</summary>
public sealed class ScoutItemChoice : ScoutItemBase
{
    private int[]? m_scoutCardIdList;

    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        var medal = ScoutTexts.ItemName(m_masterScoutData.ticket_item_id1);
        Boxes[1].SetInfo(ScoutTexts.Number(ScoutManager.Held(m_masterScoutData)), medal);
        OfferPaidTen(ScoutTexts.Of(Sc.Sc_StBtn01, medal));
        Offer(1, null, Choose, ScoutTexts.Of(Sc.Sc_StBtn02, medal));
        // An empty list doesn't count: the medal may have come from the exchange.
        Buttons[1].SetGreyedOut(SysUser.Instance.u_scout_limited is null);
    }

    private void Choose() => WithChoices(Manager._scoutCardIdList = m_scoutCardIdList,
        cards => Manager.choiceScoutDialogOpen(m_scoutCardIdList = cards, m_scoutId));
}
