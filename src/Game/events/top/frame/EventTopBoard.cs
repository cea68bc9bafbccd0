namespace K7.Game;

/// <summary>
/// Base of the main panels. It sets up whichever of the usual controls its template has: what shows before and after the end, the
/// points, the place in the ranking, and the round buttons.
/// </summary>
public abstract class EventTopBoard : CommonAnimatorObject
{
    [Part("Ctrl_Point")] protected EventTopCtrlEvPoint m_ctrlEventPoint = null!;
    [Part] private EventTopCtrlOpenOrClose? m_ctrlOpenOrClose;
    [Part("Ctrl_Ranking")] private EventTopCtrlRankingLabel? m_ctrlRanking;
    [Part("Btn_Ranking")] private EventTopButtonRanking? m_btnRanking;
    [Part("Btn_Reward")] private EventTopButtonRewardList m_btnRewardList = null!;
    [Part("Btn_HowTo")] private EventTopButtonHowTo m_btnHowTo = null!;

    protected void InitBoard(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        ShowState(mEvent);
        m_ctrlRanking?.Init(mEvent.IsOpen);
        m_btnRanking?.Init(mEvent.event_id);
        m_btnRewardList.Init(mEvent.event_id);
        m_btnHowTo.Init(subTutorial);
    }

    protected void ShowState(MEventObject mEvent)
    {
        m_ctrlOpenOrClose?.Init(mEvent.IsOpen);
        m_ctrlEventPoint.Init(mEvent.event_id);
    }
}
