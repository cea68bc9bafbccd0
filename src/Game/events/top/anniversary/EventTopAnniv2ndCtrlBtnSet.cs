/*
 * Picks one of two authored sets of buttons by whether the event is open, and fills only that one.
 * The chosen set hands the event's number and state on to its stage, voice and story parts.
 */
namespace K7.Game;

/// <summary>The ways on from the anniversary's page. All but the one to play stay after the end.</summary>
public sealed class EventTopAnniv2ndCtrlBtnSet : CommonAnimatorObject
{
    [Part("Ctrl_BtnSet")] private EventTopCtrlOpenOrClose m_ctrlOpenOrClose = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;
    [Authored] private CommonButtonSet m_onOpen = new();
    [Authored] private CommonButtonSet m_onClose = new();

    public void Init(MEventObject mEvent)
    {
        m_ctrlOpenOrClose.Init(mEvent.IsOpen);
        (mEvent.IsOpen ? m_onOpen : m_onClose).Init(mEvent);
        // The button to play is only set up while the event is open. An event without a program
        // passes 0.
        if (mEvent.IsOpen)
            m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }

    [Authored]
    public sealed class CommonButtonSet
    {
        public EventTopAnniv2ndCtrlStage ctrlStage = null!;
        public EventTopAnniv2ndCtrlVoice ctrlVoice = null!;
        public EventTopAnniv2ndCtrlEvStory ctrlEvStory = null!;

        public void Init(MEventObject mEvent)
        {
            ctrlStage.Init(mEvent.event_id, mEvent.IsOpen);
            ctrlVoice.Init(mEvent.event_id, mEvent.IsOpen);
            // An event without a story passes 0 to the label and the button.
            ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0, mEvent.IsOpen);
        }
    }
}
