/*
 * Builds the season page in three steps: the title bar, the main panel, then the shared frame. The
 * title stays the same, while its three further texts depend on whether the event is open; only
 * the open version names the points.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of a season's event.</summary>
public sealed class EventTopSeasonMain : EventTopPosterPage<EventTopSeasonCtrlMain>
{
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        var program = EventWords.ProgramName(mEvent.program_id);
        var points = SysString.GetEventPointName(mEvent.event_point_name_id);
        SetTitleBar(
            Text(Ev_Title03), Text(mEvent.IsOpen ? Ev_Title04_FlowText01 : Ev_Title03_FlowText01, program),
            mEvent.IsOpen ? Text(Ev_Title04_FlowText02, points) : Text(Ev_Title03_FlowText02),
            Text(mEvent.IsOpen ? Ev_Title04_FlowText03 : Ev_Title03_FlowText03));
        m_ctrlMain.Init(mEvent, subTutorial);
        InitFrame(mEvent, subTutorial);
    }
}
