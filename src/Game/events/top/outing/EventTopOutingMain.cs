/*
 * Builds the page of an outing: first the title bar, whose last two texts depend on whether the
 * event is open, then the main panel, then the frame around it. The season in the title comes from
 * the event's season type.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The page of an outing.</summary>
public sealed class EventTopOutingMain : EventTopPosterPage<EventTopOutingCtrlMain>
{
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        SetTitleBar(
            Text(Ev_Title09, SeasonOf(mEvent)), Text(Ev_Title04_FlowText01, EventWords.ProgramName(mEvent.program_id)),
            Text(mEvent.IsOpen ? Ev_Title01_FlowText06 : Ev_Title03_FlowText02),
            Text(mEvent.IsOpen ? Ev_Title01_FlowText07 : Ev_Title03_FlowText03));
        m_ctrlMain.Init(mEvent, subTutorial);
        InitFrame(mEvent, subTutorial);
    }

    private static string SeasonOf(MEventObject mEvent)
    {
        CommonId[] seasons = [CommonId.Spring, CommonId.Summer, CommonId.Autumn, CommonId.Winter];
        // Types count from 1 and the array from 0, so type 3 reads index 2, Autumn. Null or a
        // number outside 1 to 4 fails the pattern and reaches the assertion.
        if (mEvent.season_type is >= 1 and <= 4 and var season)
            return SysString.GetCommon(seasons[season - 1]);
        App.AssertFatal($"未定義のseason_typeです season_type: {mEvent.season_type}");
        return "";
    }
}
