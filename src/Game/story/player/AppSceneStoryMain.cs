/*
 * Turns the arguments of a screen change into the file key of an episode, downloads its three
 * records and places the prefabs that StoryEngine plays it with. FromNext or FromJump chooses the
 * episode, DownloadResource fetches and reads it, Init sets the stage, and UpdateStart reports a
 * failure. m_isLoaded carries the outcome, so DownloadResource has to be through before the last
 * two run. An authored path takes a shorter way, on which onAwake reads the records and sets the
 * stage itself. StoryEngine reads the public properties to decide what follows the episode.
 */
using System.Collections;
using StoryType = K7.Game.AppSceneStory.StoryType;

namespace K7.Game;

/// <summary>
/// The screen on which an episode plays. It finds and fetches the episode and sets the stage; the engine does the rest.
/// </summary>
public sealed class AppSceneStoryMain : AppScene<AppSceneStoryMain>
{
    /// <summary>
    /// Marks this screen's downloads and instances, so that ReleaseTags in UnloadResource reaches
    /// them together.
    /// </summary>
    public const string TagName = "StoryMain";
    public const string Path_MasterAsser = $"{StorySetting.kStoryResourcesDataPath}/{StorySetting.kStoryMasterBasicName}.asset";

    /// <summary>
    /// Names of screen arguments: StoryEngine writes them, AppSceneStoryMainLoad copies them and
    /// FromNext reads them, so these places have to share the constants.
    /// </summary>
    public const string Key_itemEventInfo = "itemEventInfo", Key_storyType = "storyType", Key_storyId = "storyId",
        Key_storyEpisodeId = "storyEpisodeId", Key_storySoundDL = "storySoundDL", Key_storyReturn = "storyReturn",
        Key_storyInitial = "storyInitial", Key_isAuto = "isAuto", Key_storyProgramId = "storyProgramId";

    /// <summary>
    /// These serve as folder names and as the start of file names too, so changing one changes the
    /// asset paths.
    /// </summary>
    public const string Key_main = "main", Key_back = "back", Key_event = "event", Key_StoryMini = "StoryMini", Key_mini = "mini",
        Key_cross = "cross", Key_camp = "camp", Key_campSample = "campSample", Key_test = "test";

    /// <summary>The step of the tutorial at which the first episode is played, whatever was asked for.</summary>
    public const int Prologue = 2;

    /// <summary>For authors: an episode such as "main/main_001_001", which then plays for nobody and leads nowhere.</summary>
    [Authored] public string? path;

    private static readonly FixedStringAppCategory.ID[] stringIdList = [FixedStringAppCategory.ID.StoryMain];

    /// <summary>
    /// m_storyKey chooses the form of the file name and m_directoryKey the folder. They differ for
    /// a mini story (StoryMini in mini) and a camp sample (campSample in camp).
    /// </summary>
    private string m_storyKey = Key_main;
    private string m_directoryKey = Key_main;
    private string m_storyFileKey = "";
    private StoryDataLoader m_dataLoader = null!;
    private SysSound.CueSheetInfo m_cueInfo = null!;
    private bool m_isLoaded;

    public int storyType { get; private set; }

    public int storyId { get; private set; }

    public int storyEpisodeId { get; private set; }

    /// <summary>1 when the episode is played with its voices.</summary>
    public int isStorySoundDL { get; private set; }

    public int storyProgramId { get; private set; }

    /// <summary>The page of the lists to go back to.</summary>
    public int storyInitial { get; private set; }

    public bool isAuto { get; private set; }

    /// <summary>What the episodes that were read in a row have brought so far.</summary>
    public List<ItemEventInfoRootObject> rewards { get; private set; } = [];

    /// <summary>"lesson" for a story that interrupts one.</summary>
    public string? storyReturn { get; private set; }

    /// <summary>Whether it had been read before.</summary>
    public bool storyClearFlag { get; private set; }

    public bool IsLastEpisode { get; private set; }

    public bool storyViewerFlag { get; private set; }

    /// <summary>A link names no episode.</summary>
    public override AppScreen.ScreenType? Detour => m_storyFileKey == "" ? AppScreen.ScreenType.Story_Main_Top : null;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        if (SysUser.GetMainTutorialID() == Prologue)
        {
            onTutorial();
            return;
        }
        // Leaves m_storyFileKey as it is; while that is empty, Detour names the story's top
        // screen.
        if (args is null)
            return;
        // Takes over the list of the episode before, so that a row of episodes adds to one list. A
        // missing argument or one of another type keeps the present list.
        rewards = args.GetValueOrDefault(Key_itemEventInfo) as List<ItemEventInfoRootObject> ?? rewards;
        (storyType, storyId, storyEpisodeId) = (Number(Key_storyType), Number(Key_storyId), Number(Key_storyEpisodeId));
        (storyInitial, storyProgramId) = (Number(Key_storyInitial), Number(Key_storyProgramId));
        storyReturn = args.GetValueOrDefault(Key_storyReturn) as string;
        isAuto = args.GetValueOrDefault(Key_isAuto) is true;
        (m_storyKey, m_directoryKey) = (StoryType)storyType switch
        {
            StoryType.Back => (Key_back, Key_back),
            StoryType.Event => (Key_event, Key_event),
            StoryType.Mini => (Key_StoryMini, Key_mini),
            StoryType.Cross => (Key_cross, Key_cross),
            StoryType.Camp => (Key_camp, Key_camp),
            StoryType.CampSample => (Key_campSample, Key_camp),
            _ => (Key_main, Key_main),
        };
        // Only main and event stories leave the voices to the caller; the other kinds are set to
        // 1.
        isStorySoundDL = m_storyKey is Key_main or Key_event ? Number(Key_storySoundDL) : 1;
        // Both calls read the type, the ids and the key set above, so they have to come after
        // them.
        setStoryFileKey();
        setStoryClear();

        // A missing key gives null, which Convert turns into 0; text that isn't a number throws.
        int Number(string key) => Convert.ToInt32(args.GetValueOrDefault(key));
    }

    /// <summary>
    /// A jump brings no arguments, so it chooses an episode only at the Prologue step.
    /// </summary>
    public override void FromJump(AppScreen.ScreenType screen)
    {
        if (SysUser.GetMainTutorialID() == Prologue)
            onTutorial();
    }

    public override void FromBack(int enumId) => App.Assert("FromBack is not set");

    public override IEnumerator DownloadResource()
    {
        DownloadPlayer();
        var paths = AssetPaths($"{m_directoryKey}/{m_storyFileKey}");
        var isWhole = true;
        // A failed file doesn't stop the others from being fetched, but it keeps the loader from
        // reading an incomplete set.
        foreach (var file in paths)
        {
            var request = AppResourceManager.Download(file, TagName);
            yield return request;
            isWhole &= !request.IsError;
        }
        // The loader takes the records in the order of AssetPaths, and its own Download follows
        // only once Init has accepted them.
        m_isLoaded = isWhole && m_dataLoader.Init(paths[0], paths[1], paths[2]);
        if (m_isLoaded)
            m_dataLoader.Download();
    }

    /// <summary>Fetches what every episode is played with.</summary>
    public static void DownloadPlayer()
    {
        var sounds = SysSound.GetStorySe();
        SysDownload.Download(
        [
            SpriteDecal.ShaderPath, .. SysPath.Prefab.UI.StoryMain.Paths, .. SysPath.Prefab._3D.StoryMain.Paths,
            sounds.cueSheetAcbDownloadPath, sounds.cueSheetAwbDownloadPath,
        ], TagName);
    }

    /// <summary>The three records of an episode such as "main/main_001_001": the master, its labels and its rows.</summary>
    public static string[] AssetPaths(string episode) =>
    [
        Path_MasterAsser,
        $"{StorySetting.kStoryResourcesDataPath}/{episode}{StorySetting.kStoryBasicName}.asset",
        $"{StorySetting.kStoryResourcesDataPath}/{episode}{StorySetting.kStoryScenarioName}.asset",
    ];

    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory(stringIdList);
        AppIdleTimerDisabled.On();
        // StoryEngine goes by this for the title screen's setting and the staff roll. Other kinds
        // of story are ruled out first, as their ids could match those of a main act.
        IsLastEpisode = storyType == (int)StoryType.Main && isLastEpisode(storyId, storyEpisodeId);
        if (m_isLoaded)
            SetStage();
    }

    public override void UpdateStart()
    {
        // The dialog is handed LeaveUnread, which leaves without going through ReportRead.
        if (!m_isLoaded)
            DialogResourceError.OpenClose(AppResource.ErrorType.FileNotFound, StoryEngine.Instance!.LeaveUnread);
    }

    /// <summary>
    /// Gives back what the earlier steps took: the idle timer from Init, the cue sheet from
    /// SetStage, whatever carries TagName, and the strings.
    /// </summary>
    public override void UnloadResource()
    {
        AppIdleTimerDisabled.Off();
        AppCueSheetManager.removeCueSheet(m_cueInfo.cueSheetName);
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(stringIdList);
    }

    /// <summary>Whether a section of the main story ends with this episode.</summary>
    public bool isLastEpisode(int actId, int episodeId) =>
        SysRequest.Store.lowData?.story?.last?.Any(last => last.act_id == actId && last.episode_id == episodeId) == true;

    protected override void onAwake()
    {
        // Both components have to exist before the later steps: SetStage looks up the engine, and
        // DownloadResource uses the loader.
        Object.AddComponent<StoryEngine>();
        m_dataLoader = Object.AddComponent<StoryDataLoader>();
        m_cueInfo = SysSound.GetStorySe();
        if (path is null)
            return;
        // The viewer's flag set below makes StoryEngine stop at the episode's end, and the key
        // "test" keeps Detour null.
        StoryEngine.Log($"Playing: {path}", "yellow");
        (storyViewerFlag, isStorySoundDL, m_storyFileKey) = (true, 1, Key_test);
        // The last letter tells a sample, such as "camp/camp_001s", from a full camp story; with
        // this key SetStage adds the trial belt.
        if (path.EndsWith('s') && path.StartsWith(Key_camp, StringComparison.Ordinal))
            m_storyKey = Key_campSample;
        var paths = AssetPaths(path);
        if (m_dataLoader.Init(paths[0], paths[1], paths[2]))
            SetStage();
    }

    /// <summary>
    /// The key keeps its default, main, so the file key comes out as main_001_001.
    /// </summary>
    private void onTutorial()
    {
        (isStorySoundDL, storyId, storyEpisodeId) = (1, 1, 1);
        setStoryFileKey();
        setStoryClear();
    }

    /// <summary>
    /// Cross episode 7 gives cross_007, and the camp sample of that number camp_007s. Mini program
    /// 12, story 3, episode 4 gives StoryMini012_003_004, and main story 1, episode 2 gives
    /// main_001_002. An id above 999 isn't cut but makes the name longer.
    /// </summary>
    private void setStoryFileKey() => m_storyFileKey = m_storyKey switch
    {
        Key_cross or Key_camp => $"{m_storyKey}_{storyEpisodeId:000}",
        Key_campSample => $"{Key_camp}_{storyEpisodeId:000}s",
        Key_StoryMini => $"{m_storyKey}{storyProgramId:000}_{storyId:000}_{storyEpisodeId:000}",
        _ => $"{m_storyKey}_{storyId:000}_{storyEpisodeId:000}",
    };

    private void setStoryClear()
    {
        var (user, id, episode) = (SysUser.Instance, storyId, storyEpisodeId);
        // A missing table, a missing row and the kinds without a case here, such as mini stories,
        // give null, which isn't 1 and so counts as unread. Cross and camp rows are found by the
        // episode's id alone. StoryEngine reports only unread episodes to the server.
        storyClearFlag = 1 == (StoryType)storyType switch
        {
            StoryType.Main => SysUser.GetStoryEpisodeObject(id, episode)?.read_flag,
            StoryType.Back => user.u_story_backstage_episode?
                .FirstOrDefault(row => row.backstage_id == id && row.backstage_episode_id == episode)?.read_flag,
            StoryType.Event => SysUser.GetStoryEventEpisodeObject(id, episode)?.read_flag,
            StoryType.Cross => user.u_story_cross_backstage?.FirstOrDefault(row => row.cross_backstage_id == episode)?.read_flag,
            StoryType.Camp => user.u_story_camp_backstage?.FirstOrDefault(row => row.camp_backstage_id == episode)?.read_flag,
            _ => null,
        };
    }

    private void SetStage()
    {
        // An episode brings its own music.
        AppBgmManager.PlayStop();
        // Registered under the name by which UnloadResource removes it.
        AppCueSheetManager.addCueSheetList(m_cueInfo.cueSheetName, false, m_cueInfo.cueSheetPath, null);
        var main = Place<StoryMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain);
        var monologue = Place<StoryMonologueMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Monologue);
        var tapArea = Place<StoryTapAreaMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_TapArea);
        // The filter is created under App.UI.Fore instead of as a panel, so Place doesn't serve
        // for it.
        var filter = AppUIManager.CreateInstance(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Filter, App.UI.Fore, TagName)
            .GetComponent<StoryFilterMain>()!;
        var stage = Place<Story3DMain>(SysPath.Prefab._3D.StoryMain.Path_Story3DMain);
        var lime = Place<StoryLimeMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Lime_NGUI);
        var inste = Place<StoryInsteMain>(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Inste);
        if (m_storyKey == Key_campSample)
            AppUIManager.CreateInstancePanel(SysPath.Prefab.UI.StoryMain.Path_StoryMain_TrialBelt, TagName);
        // These four are hidden before the engine gets them; the other parts stay as their prefabs
        // have them.
        monologue.Object.SetActive(false);
        filter.Object.SetActive(false);
        lime.SetActiveAnchor(false);
        inste.SetActive(false);
        // Comes last, as the engine is handed the parts placed above and the loader, whose Init
        // has to have succeeded.
        GetComponent<StoryEngine>()!.Init(m_storyFileKey, main, monologue, tapArea, filter, stage, m_dataLoader, lime, inste,
            isAuto);
    }

    /// <summary>
    /// The template has to carry a T, since the ! checks nothing at run time.
    /// </summary>
    private static T Place<T>(string template) where T : class =>
        AppUIManager.CreateInstancePanel(template, TagName).GetComponent<T>()!;
}
