/*
 * Writes the title bar for the event's state, then sets up the main panel and the frame.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of an event of etudes.</summary>
public sealed class EventTopEtudeMain : EventTopPosterPage<EventTopEtudeCtrlMain>
{
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        // The program's name appears in both states; just the last two texts change when the event
        // has ended.
        SetTitleBar(
            Text(Ev_Title01), Text(Ev_Title03_FlowText01, EventWords.ProgramName(mEvent.program_id)),
            Text(mEvent.IsOpen ? Ev_Title06_FlowText01 : Ev_Title03_FlowText02),
            Text(mEvent.IsOpen ? Ev_Title06_FlowText02 : Ev_Title07_FlowText01));
        m_ctrlMain.Init(mEvent, subTutorial);
        InitFrame(mEvent, subTutorial);
    }
}
