/*
 * Runs the job scene from its arguments to its release. FromNext or FromJump fills the scene data,
 * from which Detour tells whether a usable pair is there. DownloadResource then hands that data to
 * the data manager and fetches what it names, Init builds screens, map, sound and game in that
 * order, and UpdateStart starts ArbeitMain. What is loaded on the way carries one tag, by which
 * UnloadResource lets it go again.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>
/// The town in which a pair works, job after job. It builds all there is, and leaves the rest to <see cref="ArbeitMain"/>.
/// </summary>
public sealed partial class AppSceneArbeit : AppScene<AppSceneArbeit>
{
    /// <summary>
    /// Downloads and created instances here are booked under this tag; UnloadResource releases by
    /// it, so anything loaded without it would not be covered.
    /// </summary>
    public const string TagName = "Arbeit";
    public const string KeyAreaId = "areaId";
    public const string KeyCardUnitNoList = "cardUnitNoList";

    /// <summary>
    /// Init loads this list and UnloadResource unloads the same one, so a category added here is
    /// handled at both ends.
    /// </summary>
    public static readonly Category[] StringCategory = [Category.Dialog, Category.ArbeitMain, Category.D_ArbeitSpot];

    /// <summary>How much lower a touch is asked for here: the board of the pay lies where that is done elsewhere.</summary>
    private const float BelowPay = -40;

    private SceneData m_sceneData = new();

    public sealed class SceneData
    {
        public int areaId;
        public long[] cardNums = [];
    }

    public ArbeitBeltMain BeltStart { get; private set; } = null!;

    public ArbeitBeltMain BeltFinish { get; private set; } = null!;

    public SceneObject TouchScreen { get; private set; } = null!;

    public ArbeitResultMain Result { get; private set; } = null!;

    public ArbeitMain Main { get; private set; } = null!;

    public ArbeitMapMain Map { get; private set; } = null!;

    public ArbeitInGame InGame { get; private set; } = null!;

    // The managers are asked for on this object: those of a job screen that is being replaced are still about.
    private ArbeitDataManager Data => GetComponent<ArbeitDataManager>()!;

    /// <summary>
    /// May be null, which UnloadResource allows for; the setup steps count on onAwake having added
    /// it.
    /// </summary>
    private ArbeitSoundManager? Sound => GetComponent<ArbeitSoundManager>();

    public override AppScreen.ScreenType? Detour => HasPair ? null : AppScreen.ScreenType.Arbeit_Top;

    /// <summary>
    /// The pattern fits exactly two numbers. An empty array, one card or three fail before any card
    /// is looked up, and both cards must then be found with the player.
    /// </summary>
    private bool HasPair => m_sceneData.cardNums is [var left, var right]
        && SysUser.GetCardObject(left) is not null && SysUser.GetCardObject(right) is not null;

    /// <summary>
    /// The value types must stay int and long[], because FromNext tests for just these and falls
    /// back to its defaults on any other.
    /// </summary>
    public static void Open(int areaId, long[] cardNums) =>
        AppSceneManager.Next(AppScreen.ScreenType.Arbeit_Game, new(KeyAreaId, areaId), new(KeyCardUnitNoList, cardNums));

    /// <summary>Back to the choice of the pair, where the music goes on.</summary>
    public static void Leave() => AppSceneManager.Next(
        AppScreen.ScreenType.Arbeit_Top, [new(AppSceneArbeitUnitSel.SceneKey, (int)AppScreen.ScreenType.Arbeit_Game)]);

    public void download(string path, Action<string>? finish) =>
        AppResourceManager.Download(path, TagName, finish);

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        m_sceneData = new SceneData();
        // The tutorial sets area and pair itself, so arguments are ignored while it runs; this is
        // also why FromJump can pass null.
        if (ArbeitTutorialMain.IsTutorial)
        {
            (m_sceneData.areaId, m_sceneData.cardNums) = (ArbeitTutorialMain.AreaId, ArbeitTutorialMain.GetCardNums());
            return;
        }
        // Missing arguments, a missing key and a value of another type all end as area 0. The same
        // cases give an empty array below, with which HasPair is false and Detour names the top
        // screen.
        m_sceneData.areaId = args?.GetValueOrDefault(KeyAreaId) as int? ?? 0;
        m_sceneData.cardNums = args?.GetValueOrDefault(KeyCardUnitNoList) as long[] ?? [];
    }

    /// <summary>A tutorial that is taken up again brings its own pair, however it comes here.</summary>
    public override void FromJump(AppScreen.ScreenType screen) => FromNext(screen, null);

    public override IEnumerator DownloadResource()
    {
        yield return new DownloadWait().Add(Path.Paths, TagName);
        yield return SysString.LoadCategory([Category.D_ArbeitSpot]);
        // Must come before the next steps: the paths to download and the character ids for the
        // voices are both read from Data.
        Data.Create(m_sceneData);
        yield return Data.DownloadPaths(paths => SysDownload.Download(paths, TagName));
        // Started without a yield, as is the next one, so this routine itself doesn't wait for
        // either.
        SysDownload.Download(Sound!.DownloadPaths(Data.Chara.CharaIds), TagName);
        SysDownload.Download(SysSound.GetBasicBgm(), TagName);
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.BgOff();
        yield return SysString.LoadCategory(StringCategory);
        initUI();
        yield return null;
        // The map has to stand before initMain, which passes it to ArbeitMain, and both before
        // initInGame, which reads from each.
        yield return initMap();
        yield return initSound();
        initMain();
        yield return null;
        initInGame();
        // Set last, since OnBackKey reads Main, which is null until initMain has run.
        AppAndroidBackManager.SetDelegate(OnBackKey);
    }

    public override void UpdateStart() => Main.onStart();

    public override void UnloadResource()
    {
        StaticMenu.Instance?.BgOn();
        // The top screen lets the music go on, so it is stopped here only on the way to another
        // screen.
        if (AppSceneManager.NextScreen != AppScreen.ScreenType.Arbeit_Top)
            new ArbeitSoundManager.BGMData().StopBGM();
        if (Sound is { BGM: { } music } sound)
        {
            music.StopGameBGM();
            music.StopResult();
            sound.Remove();
        }
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
    }

    /// <summary>
    /// The Data and Sound properties look these components up on this object, so they have to be
    /// added before the first loading step.
    /// </summary>
    protected override void onAwake()
    {
        Object.AddComponent<ArbeitManager>();
        Object.AddComponent<ArbeitDataManager>();
        Object.AddComponent<ArbeitSoundManager>();
        Object.AddComponent<ArbeitFluxManager>();
        Object.AddComponent<TouchManager>();
    }

    /// <summary>
    /// The component must sit on the created object itself; the exclamation mark only quiets the
    /// compiler and checks nothing.
    /// </summary>
    private static T Create<T>(string path, App.UI ui) where T : class =>
        AppUIManager.CreateInstance(path, ui, TagName).GetComponent<T>()!;

    private void initUI()
    {
        BeltStart = Create<ArbeitBeltMain>(Path.MainStart, App.UI.Main);
        BeltFinish = Create<ArbeitBeltMain>(Path.MainFinish, App.UI.Main);
        Result = Create<ArbeitResultMain>(Path.MainResult, App.UI.Main);
        TouchScreen = AppUIManager.CreateInstance(Path.TouchScreen, App.UI.Front, TagName);
        TouchScreen.LocalPosition = new(0, BelowPay, 0);
        BeltStart.Active(false);
        BeltFinish.Active(false);
        Result.SetActive(false);
        TouchScreen.SetActive(false);
    }

    private IEnumerator initMap()
    {
        // CreateAreaMap below takes the width worked out here, so the size comes first.
        ArbeitDisplaySize.Instance.CalculateSize(AppUIManager.GetPanel(App.UI.Main)?.Object);
        Map = Create<ArbeitMapMain>(Path.Map, App.UI.D3D);
        yield return null;
        yield return Map.CreateAreaMap(Data.AreaId, Data.Spot.SpotList.Count, ArbeitDisplaySize.Instance.width, TagName);
        yield return Map.Charactor.Setting(Map, Data.Chara.CardIds, TagName);
    }

    private IEnumerator initSound()
    {
        yield return Sound!.Regist();
        // Music that is already playing runs on untouched. Otherwise the other music is stopped
        // and the cue sheets are added before the start.
        if (!Sound.BGM.IsPlayBGM())
        {
            AppBgmManager.PlayStop();
            AppCueSheetManager.addCueSheetList(SysSound.GetBasicBgm());
            Sound.BGM.PlayBGM();
        }
        yield return null;
    }

    private void initMain()
    {
        Main = Create<ArbeitMain>(Path.Main, App.UI.Main);
        Main.onAwake(Map);
    }

    private void initInGame() => InGame = new ArbeitInGame(Data.AreaId, Main.Ui.tapLink, Object, Map.LinkObj, TagName);

    private void OnBackKey()
    {
        // The key does nothing while a dialog forbids it, while Main doesn't allow it, or until
        // the tutorial is cleared.
        if (!AppAndroidBackManager.CanInDialog() || !Main.IsBackOk || !SysUser.TutorialClear)
            return;
        AppBasicCueSheet.ClosePlay();
        Leave();
    }
}
