namespace K7.Game;

/// <summary>The main panel of a normal event.</summary>
public sealed class EventTopNormalCtrlMain : EventTopBoard
{
    [Authored] private EventTopNormalCtrlNormalOrSeason m_ctrlNormalOrSeason = null!;
    [Authored] private EventTopCtrlNextReward m_ctrlNextReward = null!;
    [Authored] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Authored] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlNormalOrSeason!, "Ctrl_Main", true);
        setHierarchy(ref m_ctrlNextReward!, "Ctrl_Next", true);
        setHierarchy(ref m_ctrlEvStory!, "Btn_EvStory", true);
        setHierarchy(ref m_ctrlEvActing!, "Btn_EvActing", true);
    }

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        m_ctrlNormalOrSeason.Init(Sys.kEventType.Normal);
        InitBoard(mEvent, subTutorial);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
