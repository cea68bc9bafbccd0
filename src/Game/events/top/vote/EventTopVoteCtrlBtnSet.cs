namespace K7.Game;

/// <summary>The ways on from a vote's page. The one to the candidates stays after the end.</summary>
public sealed class EventTopVoteCtrlBtnSet : CommonAnimatorObject
{
    [Authored] private EventTopCtrlOpenOrClose m_ctrlOpenOrClose = null!;
    [Authored] private EventTopVoteCtrlYell m_ctrlYell = null!;
    [Authored] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Authored] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlOpenOrClose!, "Ctrl_BtnSet", true);
        setHierarchy(ref m_ctrlYell!, "Btn_EvYell", true);
        setHierarchy(ref m_ctrlEvStory!, "Btn_EvStory", true);
        setHierarchy(ref m_ctrlEvActing!, "Btn_EvActing", true);
    }

    public void Init(MEventObject mEvent)
    {
        m_ctrlYell.Init(mEvent.event_id, mEvent.IsOpen);
        m_ctrlOpenOrClose.Init(mEvent.IsOpen);
        if (!mEvent.IsOpen)
            return;
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
