/*
 * Starts a vote's page with a random candidate and lets the change button go on from there. Init
 * gives the same index and list to the picture and the button, so both begin at the same card, and
 * the button changes the picture through ChangeChr.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of a vote, on which the candidates take turns.</summary>
public sealed class EventTopVoteMain : EventTopPage
{
    [Part("Ctrl_Main")] private EventTopVoteCtrlMain m_ctrlMain = null!;
    [Part("Ctrl_EvImg")] private EventTopVoteCtrlChara m_ctrlEvImg = null!;
    [Part("Ctrl_Bg")] private CommonAnimatorObject m_ctrlBgImg = null!;
    [Part("Ctrl_ChangeBtn")] private EventTopVoteCtrlChangeBtn m_ctrlChangeBtn = null!;
    [Part("Ctrl_BtnSet")] private EventTopVoteCtrlBtnSet m_ctrlBtnSet = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        SetTitleBar(mEvent, Ev_Title06, Ev_Title01_FlowText02, Ev_Title01_FlowText04);
        var cards = getCharaIdList(mEvent.event_id);
        var first = AppRandom.Shared.Next(cards.Count);
        m_ctrlMain.Init(mEvent, subTutorial);
        // An empty list has no card to take, so the picture is then left without Init.
        if (cards.Count > 0)
            m_ctrlEvImg.Init(mEvent.event_id, cards[first]);
        m_ctrlChangeBtn.Init(first, cards, m_ctrlEvImg.ChangeChr);
        m_ctrlBtnSet.Init(mEvent);
        Keep(subTutorial, m_ctrlMain, m_ctrlEvImg, m_ctrlBgImg, m_ctrlChangeBtn, m_ctrlBtnSet);
    }

    /// <summary>The candidates' cards. Near the end the others ask for a last cheer, and the favourite keeps away.</summary>
    public static List<int> getCharaIdList(int eventId)
    {
        var cards = SysMaster.GetEventVoteCharaList(eventId).ConvertAll(row => row.card_id1);
        // The favourite is removed only from a list of two or more, so this step never empties it:
        // two cards leave one, and a single card stays even if it is the favourite.
        if (cards.Count > 1 && SysMaster.GetEventVoteSection(eventId) == Sys.VoteSection.BeforeEnd
            && SysUser.GetEventVoteFavorite(eventId) is { } favorite)
            cards.Remove(favorite.card_id1);
        return cards;
    }
}
