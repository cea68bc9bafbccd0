namespace K7.Game;

/// <summary>
/// Base of the main panels. It sets up whichever of the usual controls its template has: what shows before and after the end, the
/// points, the place in the ranking, and the round buttons.
/// </summary>
public abstract class EventTopBoard : CommonAnimatorObject
{
    [Authored] protected EventTopCtrlEvPoint m_ctrlEventPoint = null!;
    [Authored] private EventTopCtrlOpenOrClose? m_ctrlOpenOrClose;
    [Authored] private EventTopCtrlRankingLabel? m_ctrlRanking;
    [Authored] private EventTopButtonRanking? m_btnRanking;
    [Authored] private EventTopButtonRewardList m_btnRewardList = null!;
    [Authored] private EventTopButtonHowTo m_btnHowTo = null!;

    public override void Reset()
    {
        base.Reset();
        m_ctrlOpenOrClose = GetComponent<EventTopCtrlOpenOrClose>();
        setHierarchy(ref m_ctrlEventPoint!, "Ctrl_Point", true);
        setHierarchy(ref m_ctrlRanking, "Ctrl_Ranking", true);
        setHierarchy(ref m_btnRanking, "Btn_Ranking", true);
        setHierarchy(ref m_btnRewardList!, "Btn_Reward", true);
        setHierarchy(ref m_btnHowTo!, "Btn_HowTo", true);
    }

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
