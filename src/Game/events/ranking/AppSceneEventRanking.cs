/*
 * Runs the ranking screen from entry to exit. FromNext stores the event number on which the
 * downloads, the words and the reward dialog all depend. Init loads the texts, builds the panel
 * from its prefab and hands this scene to it, and UpdateStart then lets the panel ask for the
 * first page. The managers added in onAwake hold the page number and the rows, and the panel
 * reaches them through their Instance. Everything is loaded under one tag, so UnloadResource can
 * release it in one go.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringEvent.ID;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The ranking of an event, a page at a time, with the player's own place and the way to the rewards.</summary>
public sealed class AppSceneEventRanking : AppScene<AppSceneEventRanking>
{
    public const string TagName = "Ranking";
    public const string MainPath = "Prefab/UI/Event/Event_Ranking.prefab";
    public const string RankingItemPath = "Prefab/UI/Event/Event_Ranking_Item.prefab";
    public const string PathCardIcon = "Prefab/UI/CardIcon/CardIcon.prefab";
    public const string PathBg = "Prefab/3D/Event/Event_Bg.prefab";

    /// <summary>Rows further down show the share of this one.</summary>
    public const uint MaxRanking = 9999999;

    private static readonly string[] Path = [MainPath, RankingItemPath, PathCardIcon, PathBg];

    private static readonly Category[] StringCategory =
        [Category.Event, Category.D_Event, Category.D_Program, Category.D_EventPointName];

    private EventRankingMain m_main = null!;
    private UIDialogRewardList? m_dialogRewardList;

    public RankingSceneData SceneData { get; } = new();

    public EventString StringData { get; } = new();

    /// <summary>
    /// Event number 0 gives Mypage_Top, while 1 or more gives null and names no other screen.
    /// </summary>
    public override AppScreen.ScreenType? Detour => SceneData.eventId < 1 ? AppScreen.ScreenType.Mypage_Top : null;

    public static void SceneNext(int eventId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventRanking, new KeyValuePair<string, object?>("event_id", eventId));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        SceneData.eventId = EventScreen.Argument(args, "event_id");

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(Path, TagName);
        UIDialogRewardList.DownloadResource(SceneData.eventId, TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(1);
        yield return SysString.LoadCategory(StringCategory);
        // The title bar below reads its texts through StringData, so the categories must be loaded
        // and the event chosen before it is written.
        StringData.Change(SceneData.eventId);
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetEvent(Ev_Title02), StringData.FlowText01, StringData.FlowText02, StringData.FlowText03);
        m_main = AppUIManager.CreateInstance(MainPath, App.UI.Main, TagName).GetComponent<EventRankingMain>()!;
        // Must come before UpdateStart, since the panel's first search uses the scene and the
        // search table that Prepare fills.
        m_main.Prepare(this);
        StaticMenu.SetLeaving(m_main.Out);
    }

    public override void UpdateStart() => m_main.OnStart();

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
    }

    public void DialogRewardPointIn() => DialogRewardIn(UIDialogRewardListMain.kTabType.Point);

    public void DialogRewardRankingIn() => DialogRewardIn(UIDialogRewardListMain.kTabType.Ranking);

    /// <summary>An event that nobody knows counts as ended.</summary>
    public bool IsEventEnd() => SysMaster.GetEventObjectPassEventId(SceneData.eventId) is null or { event_ed_flag: 1 };

    protected override void onAwake()
    {
        // The panel uses these three through Instance without a null check, so they have to exist
        // before Init prepares it.
        Object.AddComponent<EventRankingManager>();
        Object.AddComponent<EventRankingDataManager>();
        Object.AddComponent<EventRankingItemManager>();
    }

    private void DialogRewardIn(UIDialogRewardListMain.kTabType tab)
    {
        // Made at the first opening and kept, so both tabs share one dialog.
        m_dialogRewardList ??= UIDialogManagerEvent.CreateGetEventRewardList(SceneData.eventId, null, App.UI.Front, TagName);
        // The borders are read at each opening, so they belong to the page that was answered last.
        // They are null as long as there is no reply.
        m_dialogRewardList.In(tab, EventRankingDataManager.Instance!.RankingData?.ranking_border_info);
    }

    public sealed class RankingSceneData
    {
        public int eventId;
    }

    /// <summary>The words of the screen that differ from one kind of event to another.</summary>
    public sealed class EventString
    {
        private int m_eventId;
        private MEventObject? m_data;

        public string FlowText01 => Words.First;

        public string FlowText02 => Words.Second;

        public string FlowText03 => Words.Third;

        /// <summary>What is counted, within a sentence.</summary>
        public string Unit => Words.Unit;

        /// <summary>What stands behind a number, where there is none.</summary>
        public string UnitName => UnitNameOf(0);

        public string UnitNameOf(long number) => RankingWords.UnitName(m_data, number);

        /// <summary>What stands above a number.</summary>
        public string UnitTitle => Words.Title;

        /// <summary>
        /// Worked out anew at each read, so a change of event shows at the next one. Without a
        /// known event the unit and the first line are empty.
        /// </summary>
        private RankingWords Words =>
            m_data is { } known ? EventLook.Of(known).Ranking(known) : RankingWords.Usual(null);

        /// <summary>A number below 1 keeps the event that there is.</summary>
        public void Change(int eventId)
        {
            // From 1 upwards the row is replaced even if the lookup finds nothing, and the words
            // then fall back to the usual ones.
            m_eventId = eventId;
            if (m_eventId >= 1)
                m_data = SysMaster.GetEventObjectPassEventId(m_eventId);
        }
    }
}
