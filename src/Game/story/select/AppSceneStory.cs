/*
 * Sets up the story lists and holds what their pages share. FromNext, FromJump or FromBack chooses
 * the first page, and each ends in FromInit, which fills the tables of episodes. DownloadResource
 * needs those tables to know which pictures to fetch. Init then loads the strings, builds the
 * screen and connects it to the menu, and UpdateStart hands over to StorySelectMain, which exists
 * only from Init on. UnloadResource lets go of the sound, the strings and all that was loaded
 * under TagName.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The scene of the story lists: it chooses the first page, fetches what all pages show, and knows every episode.
/// </summary>
public sealed partial class AppSceneStory : AppScene<AppSceneStory>
{
    /// <summary>
    /// Downloads, assets and the screen are all taken under this tag, so that UnloadResource can
    /// release them together.
    /// </summary>
    public const string TagName = "Story";
    public const string PathAsset = "ScriptableObject/SelectStory/StorySummary.asset";
    public const string KeyGlobalStoryCharaId = "AppSceneStory_storyCharaId";

    /// <summary>The team type from which on members are listed by their team, not one by one.</summary>
    public const int ensembleId = 5;

    /// <summary>
    /// With ensembleId it bounds the panels that Pictures fetches: 5 to 9, five in all.
    /// </summary>
    public const int LastEnsembleId = 9;

    private const string KeyGlobalStoryPageType = "AppSceneStory_storyPageType";
    private const string KeyGlobalStoryProgramId = "AppSceneStory_storyProgramId";
    private const string KeyGlobalStoryId = "AppSceneStory_storyId";
    private const string KeyGlobalStoryEpisodeId = "AppSceneStory_storyEpisodeId";

    /// <summary>
    /// Init loads and UnloadResource unloads by this same list, so a category added here is covered
    /// at both ends.
    /// </summary>
    private static readonly Category[] m_kStringIds =
    [
        Category.Story, Category.D_StoryMain, Category.D_StoryBack, Category.D_StoryMini, Category.D_StoryCross,
        Category.D_StoryEvent, Category.D_Program, Category.D_Lesson, Category.D_Mission, Category.D_CardName, Category.D_Event,
        Category.D_Item, Category.Acting,
    ];

    private readonly TutorialSubManager m_subTutorial = new(TutorialSubDef.ScreenType.MainStory_help, TagName);

    /// <summary>The page to open, a <see cref="StoryPageType"/>.</summary>
    public int storyInitial { get; private set; }

    /// <summary>What to open it on: an act, a member or an event's story.</summary>
    public int storyInitialId { get; private set; }

    /// <summary>Whose own story was read, on a page of theirs.</summary>
    public int? WhoTold => storyPageType is StoryPageType.Back02 or StoryPageType.Mini02 ? storyInitialId : null;

    /// <summary>
    /// From the arguments of FromNext, 0 if it is not among them. ListLessons compares it together
    /// with the lesson's id.
    /// </summary>
    public int storyProgramId { get; private set; }

    public int storyEpisodeId { get; private set; }

    /// <summary>The page that is shown.</summary>
    public StoryPageType storyPageType { get; set; }

    public string inAnimationName { get; set; } = "In";

    public string outAnimationName { get; set; } = "Off";

    /// <summary>What the episodes that were just read have brought.</summary>
    public List<ItemEventInfoRootObject?> itemEventInfos { get; private set; } = [];

    /// <summary>
    /// Does nothing until FromInit finds a step of the tutorial that leads here, so it can be
    /// called without a check for null.
    /// </summary>
    public StoryTutorial storyTutorialInfo { get; private set; } = new(false, 0, () => { }, () => { });

    public StorySelectMain StorySelectMain { get; private set; } = null!;

    public StoryUtil storyUtil { get; private set; } = null!;

    /// <summary>
    /// Null until DownloadResource has loaded it. Pictures then takes it as having no summaries.
    /// </summary>
    public StorySummaryScriptableObject? getSummaryAsset { get; private set; }

    public EventStoryFullVoiceScriptableObject? fullVoiceAsset { get; private set; }

    public AppCueSheet? appCueSheetTitleVoice { get; private set; }

    /// <summary>Plays an episode: the kind of story, its id, the episode, and a short story's program.</summary>
    public Action<StoryType, int, int, int?> NextScene { get; private set; } = null!;

    // The episode that was read last. It outlives the scene.

    public int GlobalStoryPageType => AppGlobalManager.GetInt(KeyGlobalStoryPageType, 0);

    public int GlobalStoryProgramId => AppGlobalManager.GetInt(KeyGlobalStoryProgramId, 0);

    public int GlobalStoryId => AppGlobalManager.GetInt(KeyGlobalStoryId, 0);

    public int GlobalStoryEpisodeId => AppGlobalManager.GetInt(KeyGlobalStoryEpisodeId, 0);

    public int GlobalStoryCharaId => AppGlobalManager.GetInt(KeyGlobalStoryCharaId, 0);

    /// <summary>
    /// True only if page, story and episode all agree. The program is not compared.
    /// </summary>
    public bool WasReadLast(StoryPageType page, int storyId, int episodeId) =>
        (GlobalStoryPageType, GlobalStoryId, GlobalStoryEpisodeId) == ((int)page, storyId, episodeId);

    /// <summary>
    /// Takes over what the screen before hands on. Without arguments all numbers are 0 and the list
    /// of rewards is empty.
    /// </summary>
    public override void FromNext(ScreenType screen, Dictionary<string, object?>? args)
    {
        (storyInitialId, storyEpisodeId) = (Number("storyId"), Number("storyEpisodeId"));
        storyProgramId = Number("storyProgramId");
        itemEventInfos = [.. args?.GetValueOrDefault("itemEventInfo") as IEnumerable<ItemEventInfoRootObject?> ?? []];
        // The two story screens settle the page by themselves. For others a positive
        // "storyInitial" goes before the page that PageOf gives, so Story_Mini_Top without one
        // opens Mini01.
        storyInitial = screen switch
        {
            ScreenType.Story_Event_Story => (int)StoryPageType.Event02,
            ScreenType.Story_Main_Story => (int)StoryPageType.Main02,
            _ => Number("storyInitial") is > 0 and var page ? page : (int)PageOf(screen),
        };
        // Only when an episode was handed over, so that a plain visit does not wipe out what was
        // read last. It has to come before FromInit, which may replace storyInitialId by a
        // member's id or by the act of the tutorial.
        if (storyEpisodeId > 0)
        {
            AppGlobalManager.SetInt(KeyGlobalStoryPageType, storyInitial);
            AppGlobalManager.SetInt(KeyGlobalStoryProgramId, storyProgramId);
            AppGlobalManager.SetInt(KeyGlobalStoryId, storyInitialId);
            AppGlobalManager.SetInt(KeyGlobalStoryEpisodeId, storyEpisodeId);
        }
        FromInit();

        // Convert turns a missing value, which is null, into 0.
        int Number(string key) => Convert.ToInt32(args?.GetValueOrDefault(key));
    }

    /// <summary>
    /// Brings no arguments, so only the page is chosen, and the remembered episode is not touched.
    /// </summary>
    public override void FromJump(ScreenType screen)
    {
        storyInitial = (int)PageOf(screen);
        FromInit();
    }

    /// <summary>
    /// The number is not used. The page follows from the screen that the manager is going to.
    /// </summary>
    public override void FromBack(int enumId) => FromJump(AppSceneManager.NextScreen);

    public override IEnumerator DownloadResource()
    {
        // Waited for here, because the summaries loaded next name members whose icons Pictures
        // adds.
        yield return new DownloadWait().Add([.. SysPath.Prefab.UI.Story.Paths, PathAsset], TagName)
            .Add(EventStoryFullVoiceScriptableObject.Download(TagName));
        getSummaryAsset = AppResourceManager.Load<StorySummaryScriptableObject>(PathAsset, TagName);
        fullVoiceAsset = EventStoryFullVoiceScriptableObject.Load(TagName);

        SysDownload.Download(SysSound.GetStoryTitleVoice(), TagName);
        // The same card or member can come up several times, and Distinct asks for each path once.
        foreach (var path in Pictures().Distinct())
            download(path);
        foreach (var reward in itemEventInfos)
            SysDownload.DownloadItemEventInfoArray(reward?.item_event_info, TagName);
        AppBgmManager.MusicDownload();
        m_subTutorial.DownloadResource();
    }

    /// <summary>
    /// Builds the screen in steps that lean on each other: strings before team names, and the
    /// screen's component before the menu and NextScene are tied to it.
    /// </summary>
    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory(m_kStringIds);
        NameTeams();
        storyUtil = new SceneObject(nameof(StoryUtil), Object).AddComponent<StoryUtil>();
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        var voice = SysSound.GetStoryTitleVoice();
        appCueSheetTitleVoice = AppCueSheetManager.addCueSheetList(voice);

        var screen = AppUIManager.CreateInstance(SysPath.Prefab.UI.Story.Path_Story, App.UI.Main, TagName);
        StorySelectMain = screen.GetComponent<StorySelectMain>()!;
        // Added only if there is none yet, so a dialog manager that already exists is kept.
        if (StorySelectDialogManager.Instance is null)
            screen.AddComponent<StorySelectDialogManager>();
        yield return StorySelectMain.OnAwake();

        // There may be no menu, and then the lists run without its delegates.
        if (StaticMenu.Instance is { } menu)
        {
            menu.AddBack(0);
            menu.SetBeginDelegate(StorySelectMain.OnOutSetBeginDelegate);
            menu.SetPageTop(StorySelectMain.OnOutSetPageTop);
        }
        NextScene = StorySelectMain.NextScene;
        m_subTutorial.Init();
    }

    public override void UpdateStart() => StorySelectMain.OnStart();

    /// <summary>
    /// The cue sheet and the strings are given back by name, the rest through the tag.
    /// </summary>
    public override void UnloadResource()
    {
        AppCueSheetManager.removeCueSheet(SysSound.GetStoryTitleVoice().cueSheetName);
        SysString.UnloadCategory(m_kStringIds);
        AppTagManager.ReleaseTags(TagName);
    }

    /// <summary>Shows the help, as often as it is asked for.</summary>
    public void InSubTutorial() => m_subTutorial.In(null, false);

    /// <summary>
    /// Lets the pages fetch more under the scene's tag, so that it is released with the rest.
    /// </summary>
    public void download(string path) => SysDownload.Download(path, TagName);

    /// <summary>
    /// Leads to a list of groups, or to Cross, and to Main01 for any screen not named.
    /// Story_Event_Story gives Event01 here on a jump or on the way back, while FromNext opens
    /// Event02 for it.
    /// </summary>
    private static StoryPageType PageOf(ScreenType screen) => screen switch
    {
        ScreenType.Story_BackStage_Top or ScreenType.Story_BackStage_Story => StoryPageType.Back01,
        ScreenType.Story_Mini_Top or ScreenType.Story_Mini_Story => StoryPageType.Mini01,
        ScreenType.Story_CrossBackStage => StoryPageType.Cross,
        ScreenType.Story_Event_Top or ScreenType.Story_Event_Story => StoryPageType.Event01,
        _ => StoryPageType.Main01,
    };

    private void FromInit()
    {
        // Each of these steps of the tutorial leads to one episode of the first act.
        var episode = SysUser.GetMainTutorialID() switch { 3 => 2, 4 => 3, 5 => 4, 8 => 5, 9 => 6, 10 => 7, _ => 0 };
        // The tutorial overrides the page that was asked for and opens act 1. Step 3 leads to
        // episode 2, for example, and step 8 to episode 5. This must stand before the lists are
        // built, since ListBackstage and ListLessons look at storyInitial.
        if (episode != 0)
        {
            storyTutorialInfo = new(true, episode,
                () => TutorialMainManager.Instance?.InCursor(TutorialMainDef.CursorType.StoryList),
                () => TutorialMainManager.Instance?.OffFilter());
            (storyInitial, storyInitialId) = ((int)StoryPageType.Main02, 1);
        }
        ListTeams();
        UpdateMainStoryList();
        ListBackstage();
        ListLessons();
        UpdateStoryList();
        Data.Init();
    }

    /// <summary>
    /// Needs the tables from FromInit and the summaries. The member panels are those of the first
    /// five teams in the order of the table, not by type number. A row without a second card names
    /// its first one twice, which Distinct evens out.
    /// </summary>
    private IEnumerable<string> Pictures() =>
    [
        .. (getSummaryAsset?.summaryDatas ?? []).SelectMany(summary => summary.chara_ids).Select(SysPath.GetSdIcon),
        .. mStoryActIdList.Keys.Select(StoryUtil.ActPanel),
        .. teamInfo.Values.Take(ensembleId).SelectMany(team => team.charaList).Select(StoryUtil.MemberPanel),
        .. Enumerable.Range(ensembleId, LastEnsembleId - ensembleId + 1).Select(StoryUtil.EnsemblePanel),
        .. mEventStorInfoList.Values.SelectMany(stories => stories).Select(story => StoryUtil.EventPanel(story.eventStoryId)),
        StoryUtil.EventPanel(0),
        .. from row in Data.OtherStoriesData
           where row.linkItemType == StoryData.EnumLinkItemType.Item
           from card in new[] { row.cardId1, row.cardId2 ?? row.cardId1 }
           select SysPath.GetCardIcon(card),
    ];
}
