/*
 * Writes the title bar in the wording for an open or an ended event, then sets up the main panel
 * and the frame.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of a normal event.</summary>
public sealed class EventTopNormalMain : EventTopPosterPage<EventTopNormalCtrlMain>
{
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        var program = EventWords.ProgramName(mEvent.program_id);
        SetTitleBar(
            Text(Ev_Title01), Text(mEvent.IsOpen ? Ev_Title01_FlowText01 : Ev_Title03_FlowText01, program),
            Text(mEvent.IsOpen ? Ev_Title01_FlowText02 : Ev_Title03_FlowText02),
            Text(mEvent.IsOpen ? Ev_Title01_FlowText03 : Ev_Title03_FlowText03));
        m_ctrlMain.Init(mEvent, subTutorial);
        // Follows the main panel, because it closes the setup by collecting the parts that are
        // animated together.
        InitFrame(mEvent, subTutorial);
    }
}
