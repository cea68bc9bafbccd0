/*
 * Works out an event's points for a show and holds the texts that its result displays. The
 * constructor takes the points from the scene's data at once; Download fetches sounds and reward
 * pictures, and Init adds the sounds and makes the texts once the string categories are loaded.
 * Unload takes the sound sheet away again. A show without an event goes through the same calls and
 * ends with zero points and null texts.
 */
namespace K7.Game;

public sealed partial class AppScenePerformance
{
    /// <summary>What the show has brought in its event. The server gave it all when the show began.</summary>
    public sealed class PerformanceEvent
    {
        private readonly PerformanceSceneData m_sceneData;

        public PerformanceEvent(PerformanceSceneData sceneData)
        {
            // Must be set before initPt, which reads the points through it.
            m_sceneData = sceneData;
            initPt();
        }

        public long HavePt { get; private set; }

        /// <summary>
        /// The points before the show, as the scene's data carried them here.
        /// </summary>
        public long HavePtPrev { get; private set; }

        public long GetPt { get; private set; }

        public int BoostPt { get; private set; }

        public string? PointName { get; private set; }

        public string? UnitName { get; private set; }

        public string? ItemIconName { get; private set; }

        public string? BoostPointText { get; private set; }

        /// <summary>
        /// Needs both an event for the program and a program of the event type. PerformanceMain
        /// chooses by it between the points' result and a plain touch.
        /// </summary>
        public bool IsEvent => getEvent() is not null && ActingUtil.TypeOf(m_sceneData.programId) == Sys.ProgramType.Event;

        public bool IsAchievement => GetAchievementList() is not null;

        public ItemEventInfoRootObject? GetAchievementList() => m_sceneData.response?.event_point_achievement;

        public void Download()
        {
            SysDownload.Download(SysSound.GeResultSe(), TagName);
            if (GetAchievementList() is { } reached)
                SysDownload.CreateGetRewardEventPt(reached.item_event_info, TagName);
        }

        /// <summary>Runs when the screen's texts are loaded, among them the points' name.</summary>
        public void Init()
        {
            var sounds = SysSound.GeResultSe();
            AppCueSheetManager.addCueSheetList(sounds.cueSheetName, false, sounds.cueSheetPath, null);
            initString();
        }

        public void Unload() => AppCueSheetManager.removeCueSheet(SysSound.GeResultSe().cueSheetName);

        public void download(string path, Action<string>? handler) => AppResourceManager.Download(path, TagName, handler);

        /// <summary>
        /// Calling getPt also fills HavePt and HavePtPrev, so all four numbers are set here
        /// together.
        /// </summary>
        public void initPt() => (GetPt, BoostPt) = (getPt(), getBoostPt());

        public void initString()
        {
            // The names and the boost text stay null when there is no event.
            if (getEvent() is not { } held)
                return;
            PointName = SysString.GetEventPointName(held.event_point_name_id);
            UnitName = SysString.GetEventUnitName(held.unit_name_id);
            // The boost text uses BoostPt, so initPt must have run. A boost of 0 gives an empty
            // text.
            var boost = SysString.GetCommon(FixedStringAppStringCmn.ID.ResultBoost);
            (BoostPointText, ItemIconName) = (BoostPt > 0 ? SysString.Format(boost, BoostPt, UnitName) : "", "");
        }

        private MEventObject? getEvent() => SysMaster.GetEventObject(m_sceneData.programId);

        private long getHavePt() => getEvent() is { } held ? SysUser.GetEventPoint(held.event_id) : 0;

        private long getHavePtPrev() => m_sceneData.prevEventPoint;

        private int getBoostPt() => m_sceneData.response?.boost_event_point ?? 0;

        private long getPt()
        {
            (HavePtPrev, HavePt) = (getHavePtPrev(), getHavePt());
            // With 1200 points before and 1500 now the gain is 300. Without an event the present
            // points count as 0, and the lower bound keeps the gain from going negative.
            return Math.Max(0, HavePt - HavePtPrev);
        }
    }
}
