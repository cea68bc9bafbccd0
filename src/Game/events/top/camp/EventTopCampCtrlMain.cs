namespace K7.Game;

/// <summary>The main panel of a camp, with the card that trains in it.</summary>
public sealed class EventTopCampCtrlMain : EventTopBoard
{
    [Authored] private EventTopCampCtrlNextReward m_ctrlNextReward = null!;
    [Authored] private EventTopCampCtrlCardIcon m_ctrlCardIcon = null!;
    [Authored] private EventTopCampCtrlCardInfoOnOpen m_ctrlCardInfoOnOpen = null!;
    [Authored] private EventTopCampCtrlCardInfoOnClose m_ctrlCardInfoOnClose = null!;
    [Authored] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Authored] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlNextReward!, "Ctrl_Next", true);
        setHierarchy(ref m_ctrlCardIcon!, "Link_Icon", true);
        setHierarchy(ref m_ctrlCardInfoOnOpen!, "Ctrl_CardInfo01", true);
        setHierarchy(ref m_ctrlCardInfoOnClose!, "Ctrl_CardInfo02", true);
        setHierarchy(ref m_ctrlEvStory!, "Btn_EvStory", true);
        setHierarchy(ref m_ctrlEvActing!, "Btn_EvActing", true);
    }

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        InitBoard(mEvent, subTutorial);
        m_ctrlCardIcon.Init(mEvent.event_id, mEvent.IsOpen);
        if (!mEvent.IsOpen)
        {
            m_ctrlCardInfoOnClose.Init(mEvent.event_id);
            return;
        }
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
        m_ctrlCardInfoOnOpen.Init(mEvent.event_id);
    }
}
