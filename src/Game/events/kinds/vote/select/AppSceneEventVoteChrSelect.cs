/*
 * Runs the screen of a vote's candidates from arrival to unloading. FromNext or FromBack stores
 * the event and makes a fresh Data, DownloadResource fills it from the server, and Init builds the
 * title bar and the prefab. UpdateStart then hands Data to m_main, and the help follows once the
 * panels stand. Each step uses what an earlier one left: Init reads Data.Section, and UpdateStart
 * needs m_main.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringEvent.ID;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The candidates of a vote, with the player's favorite beside them.</summary>
public sealed class AppSceneEventVoteChrSelect : AppScene<AppSceneEventVoteChrSelect>
{
    public const string TagName = "EventVoteChrSelect";

    private static readonly Category[] StringCategory = [Category.Event, Category.D_Event];

    private EventVoteChrSelectMain? m_main;

    public AppSceneData SceneData { get; } = new();

    public EventVoteChrSelectData Data { get; private set; } = null!;

    public EventString StringData { get; private set; } = null!;

    public EventVoteChrSelectTutorialSub TutorialSub { get; } = new(TagName);

    /// <summary>
    /// Asks the master data with the event id alone, so it doesn't depend on the server's reply in
    /// Data. A vote without a section leads to Mypage_Top, and null means no detour.
    /// </summary>
    public override AppScreen.ScreenType? Detour =>
        SysMaster.GetEventVoteSection(SceneData.eventId) == Sys.VoteSection.None ? AppScreen.ScreenType.Mypage_Top : null;

    public static void SceneNext(int eventId) => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_EventVoteChrSelect, new KeyValuePair<string, object?>("event_id", eventId));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        SetEvent(EventScreen.Argument(args, "event_id"));

    /// <summary>
    /// The number is the event id that Init gave to AddBack.
    /// </summary>
    public override void FromBack(int enumId) => SetEvent(enumId);

    public override IEnumerator DownloadResource()
    {
        TutorialSub.DownloadResource();
        AppBgmManager.MusicDownload();
        // The update answers through a callback, so the coroutine waits on this flag. Success
        // alone sets it; a refusal leads to the title instead.
        var isThere = false;
        Data.Update(() => isThere = true, null);
        yield return Wait.Until(() => isThere);
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(SceneData.eventId, AppScreen.ScreenType.Mypage_EventVoteChrSelect);
        // The categories are loaded before the title bar is filled, since its texts come out of
        // them.
        yield return SysString.LoadCategory(StringCategory);
        StringData = new EventString(Data.Section);
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetEvent(Ev_Title05), StringData.FlowText01, StringData.FlowText02, StringData.FlowText03);
        m_main = AppUIManager.CreateInstance(EventVoteChrSelectData.PathMain, App.UI.Main, TagName)
            .GetComponent<EventVoteChrSelectMain>()!;
        StaticMenu.SetLeaving(m_main.Out);
        yield return null;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11, false);
    }

    public override void UpdateStart() => m_main!.OnStart(Data, () => TutorialSub.In(null, true));

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        // There is no m_main yet if the scene is unloaded before Init has built it.
        m_main?.Remove();
        SysString.UnloadCategory(StringCategory);
    }

    private void SetEvent(int eventId) =>
        (SceneData.eventId, Data) = (eventId, new EventVoteChrSelectData(this, eventId, TagName));

    public sealed class AppSceneData
    {
        public int eventId;
    }

    /// <summary>What runs through the title bar.</summary>
    public sealed class EventString(Sys.VoteSection section)
    {
        /// <summary>
        /// Settled at construction, so the section must be known by then. An ended vote has two
        /// texts and a null third; otherwise there are three.
        /// </summary>
        private readonly bool _hasEnded = section == Sys.VoteSection.End;

        public string FlowText01 => SysString.GetEvent(_hasEnded ? Ev_Title03_FlowText02 : Ev_Title09_FlowText01);

        public string FlowText02 => SysString.GetEvent(_hasEnded ? Ev_Title03_FlowText04 : Ev_Title09_FlowText02);

        public string? FlowText03 => _hasEnded ? null : SysString.GetEvent(Ev_Title09_FlowText03);
    }
}
