namespace K7.Game;

/// <summary>The main panel of an event of etudes. Its prize boxes stay open after the end.</summary>
public sealed class EventTopEtudeCtrlMain : EventTopBoard
{
    [Authored] private EventTopEtudeCtrlNextReward m_ctrlNextReward = null!;
    [Authored] private EventTopEtudeCtrlDudiduv m_ctrlGacha = null!;
    [Authored] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Authored] private EventTopEtudeCtrlEvActing m_ctrlEvActing = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlNextReward!, "Ctrl_Next", true);
        setHierarchy(ref m_ctrlGacha!, "Ctrl_Gacha", true);
        setHierarchy(ref m_ctrlEvStory!, "Btn_EvStory", true);
        setHierarchy(ref m_ctrlEvActing!, "Btn_EvActing", true);
    }

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        InitBoard(mEvent, subTutorial);
        m_ctrlGacha.Init(mEvent.event_id);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
