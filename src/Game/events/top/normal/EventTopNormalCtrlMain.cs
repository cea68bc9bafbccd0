/*
 * Sets the points display to its normal form, sets up the usual controls, and adds the next
 * reward, the story and the acting while the event is open.
 */
namespace K7.Game;

/// <summary>The main panel of a normal event.</summary>
public sealed class EventTopNormalCtrlMain : EventTopBoard
{
    [Part("Ctrl_Main")] private EventTopNormalCtrlNormalOrSeason m_ctrlNormalOrSeason = null!;
    [Part("Ctrl_Next")] private EventTopCtrlNextReward m_ctrlNextReward = null!;
    [Part("Btn_EvStory")] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        // Normal shows the plain number and switches the keepsakes' label and image off.
        m_ctrlNormalOrSeason.Init(Sys.kEventType.Normal);
        InitBoard(mEvent, subTutorial);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
