/*
 * Sets up the usual controls and the prize boxes in either state, and the next reward, the story
 * and the acting just while the event is open.
 */
namespace K7.Game;

/// <summary>The main panel of an event of etudes. Its prize boxes stay open after the end.</summary>
public sealed class EventTopEtudeCtrlMain : EventTopBoard
{
    [Part("Ctrl_Next")] private EventTopEtudeCtrlNextReward m_ctrlNextReward = null!;
    [Part("Ctrl_Gacha")] private EventTopEtudeCtrlDudiduv m_ctrlGacha = null!;
    [Part("Btn_EvStory")] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopEtudeCtrlEvActing m_ctrlEvActing = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        InitBoard(mEvent, subTutorial);
        // Has to stay above the early return, or the tips left and the way to the boxes would not
        // be set up after the end.
        m_ctrlGacha.Init(mEvent.event_id);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
