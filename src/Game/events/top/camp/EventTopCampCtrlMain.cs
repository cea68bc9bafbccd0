/*
 * Sets up the usual controls and the card icon in either state, then one of two sets. While the
 * event is open these are the next reward, the story, the acting and the card's progress; after
 * the end it is just the text on what became of the card.
 */
namespace K7.Game;

/// <summary>The main panel of a camp, with the card that trains in it.</summary>
public sealed class EventTopCampCtrlMain : EventTopBoard
{
    [Part("Ctrl_Next")] private EventTopCampCtrlNextReward m_ctrlNextReward = null!;
    [Part("Link_Icon")] private EventTopCampCtrlCardIcon m_ctrlCardIcon = null!;
    [Part("Ctrl_CardInfo01")] private EventTopCampCtrlCardInfoOnOpen m_ctrlCardInfoOnOpen = null!;
    [Part("Ctrl_CardInfo02")] private EventTopCampCtrlCardInfoOnClose m_ctrlCardInfoOnClose = null!;
    [Part("Btn_EvStory")] private EventTopCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        InitBoard(mEvent, subTutorial);
        // Stands before the branch because the icon is needed after the end too, when it turns
        // grey unless the card has joined.
        m_ctrlCardIcon.Init(mEvent.event_id, mEvent.IsOpen);
        if (!mEvent.IsOpen)
        {
            m_ctrlCardInfoOnClose.Init(mEvent.event_id);
            return;
        }
        // A null interval in the row becomes 0, as do null story and program ids below.
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
        m_ctrlCardInfoOnOpen.Init(mEvent.event_id);
    }
}
