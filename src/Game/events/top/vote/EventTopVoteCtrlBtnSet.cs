namespace K7.Game;

/// <summary>The ways on from a vote's page. The one to the candidates stays after the end.</summary>
public sealed class EventTopVoteCtrlBtnSet : CommonAnimatorObject
{
    [Part("Ctrl_BtnSet")] private EventTopCtrlOpenOrClose m_ctrlOpenOrClose = null!;
    [Part("Btn_EvYell")] private EventTopVoteCtrlYell m_ctrlYell = null!;
    [Part("Btn_EvStory")] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;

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
