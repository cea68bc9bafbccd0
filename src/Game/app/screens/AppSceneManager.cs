using System.Collections;
using K7.Engine.Graphics;
using TovarLib;

namespace K7.Game;

/// <summary>
/// Switches the screens. The new scene downloads what it needs while the old one still shows; then, behind the fade or the
/// standing header, the old one is released, the new one builds itself and starts. One step of this runs each frame.
/// </summary>
public sealed class AppSceneManager : MonoSingleton<AppSceneManager>
{
    public const string kBootScene = "boot";

    private const int HistoryLength = 7;

    /// <summary>For so long nobody minds a screen that stands still.</summary>
    private const float Patience = 0.5f;

    /// <summary>What lives beside this manager for the whole run, in the order in which it wakes.</summary>
    private static readonly Type[] Singletons =
    [
        typeof(AppUser), typeof(CardBloomManager), typeof(InAppPurchaseManager), typeof(UTNotificationsManager),
        typeof(FoxManager), typeof(GrowthPushManager), typeof(LobiManager), typeof(AppsFlyerManager),
        typeof(AppScreenCollider), typeof(AppUICollider), typeof(AppParticleTapManager),
        typeof(AppParticleDragManager), typeof(AppConnecting), typeof(AppLoading), typeof(AppDownloadProgress),
        typeof(DialogNetworkError), typeof(DialogResourceError),
    ];

    private readonly SceneData m_currentScene = new();
    private readonly SceneData m_nextScene = new();
    private readonly Procedure m_proc = new();
    private readonly List<AppScreen.ScreenType> m_screenList = [];
    private Routine? m_enumerator;
    private bool m_isFade;
    private bool m_fadesLater;
    private bool m_isJumpTop;
    private bool m_releaseStatic;
    private bool m_isLoading;
    private float m_wished;

    /// <summary>A screen with its scene; empty while <see cref="scene"/> is nothing.</summary>
    public sealed class SceneData
    {
        public SceneObject? gameObject;
        public IAppScene? scene;
        public AppScreen.ScreenType screen;
    }

    public static AppScreen.ScreenType CurrentScreen => Instance?.m_currentScene.screen ?? AppScreen.ScreenType.Free;

    public static AppScreen.ScreenType NextScreen => Instance?.m_nextScene.screen ?? AppScreen.ScreenType.Free;

    public static SceneObject? CurrentGameObject => Instance?.m_currentScene.gameObject.OrNone();

    /// <summary>From the wish for another screen until that one is started.</summary>
    public static bool IsChanging => Instance?.m_proc.Func is not null;

    /// <summary>The last screens that were asked for, oldest first.</summary>
    public static List<AppScreen.ScreenType>? ScreenList => Instance?.m_screenList;

    /// <summary>The scene that plays the opening movie, or the one that fetches it first.</summary>
    public static AppSceneType.SceneType MovieScene =>
        AppResourceManager.IsDownloaded(AppSceneMovie.MoviePath)
            ? AppSceneType.SceneType.Movie
            : AppSceneType.SceneType.DownloadMovie;

    /// <summary>The program has one engine scene for its whole run.</summary>
    public static bool IsBootScene => true;

    public static bool IsStaticString
    {
        get
        {
            foreach (var category in SysString.GetStaticCategory())
                if (FixedStringManager.Instance?.IsLoaded(category) != true)
                    return false;
            return true;
        }
    }

    private static PictureQueue Pictures => GameRun.Current.Platform.Pictures;

    public static void CreateStaticString()
    {
        foreach (var category in SysString.GetStaticCategory())
            FixedStringManager.Instance?.LoadCategoryAsync(category);
    }

    public static void Next(AppScreen.ScreenType screen) => Next(screen, null);

    public static void Next(AppScreen.ScreenType screen, params KeyValuePair<string, object?>[]? args)
    {
        AppResourceManager.AssetManager?.AbortNoUIAll();
        var values = args is { Length: > 0 } ? new Dictionary<string, object?>(args) : null;
        Instance?.Change(screen, scene => scene.FromNext(screen, values));
    }

    /// <summary>Goes to a screen that a banner or a page names. An unknown id is ignored: it comes from outside.</summary>
    public static void Jump(ulong screenId)
    {
        var screen = AppScreen.GetScreen(screenId);
        if (AppSceneType.HasClass(AppScreen.GetScene(screen)))
            Jump(screen);
        else
            App.LogWarning($"No screen has the id {screenId}.");
    }

    public static void Jump(AppScreen.ScreenType screen) => Instance?.Change(screen, scene => scene.FromJump(screen));

    public static void Back(AppScreen.ScreenType screen, int enumId) => Instance?.Change(screen, scene => scene.FromBack(enumId));

    /// <summary>Leaves whatever runs and starts the start-up chain again.</summary>
    public static void JumpTop() => Instance?.RestartFromTop();

    public void ScreenStart() => Next(AppScreen.ScreenType.DownloadShort_Top);

    /// <summary>
    /// Makes the pieces that stand above all screens. The start-up chain makes them anew after new assets came.
    /// </summary>
    public void CreateSingletonAsset()
    {
        foreach (var piece in Object.GetComponentsInChildren<IResidentPiece>())
            if (piece.ResidentTag == AppTag.Singleton)
                piece.Create(AppTag.Singleton);
    }

    public void DeleteSingletonAsset()
    {
        foreach (var piece in Object.GetComponentsInChildren<IResidentPiece>())
            if (piece.ResidentTag == AppTag.Singleton)
                piece.Delete();
    }

    // Start ----------------------------------------------------------------------------------------------------------

    protected override void Begin()
    {
        foreach (var singleton in Singletons)
            Object.AddComponent(singleton);
        CreateStaticString();
        m_proc.FuncUpdate = loadStaticString;
    }

    protected override void Tick()
    {
        m_proc.Update();
        (Pictures.IsScreenCovered, Pictures.IsAwaited) = (m_isFade && m_isLoading, IsChanging);
    }

    private void loadStaticString()
    {
        if (!IsStaticString)
            return;
        m_proc.Func = null;
        AppUIManager.CreateInstance("Prefab/UI/Dialog/Fade", App.UI.System, AppTag.Static);
        AppScreenCollider.Instance?.Create(AppTag.Static);
        AppUICollider.Instance?.Create(AppTag.Static);
        CreateSingletonAsset();
        AppResourceManager.Setup();
        Next(AppScreen.ScreenType.DownloadShort_Top);
    }

    // A switch -------------------------------------------------------------------------------------------------------

    private void Change(AppScreen.ScreenType screen, Action<IAppScene> enter)
    {
        if (m_screenList.Count == HistoryLength)
            m_screenList.RemoveAt(0);
        m_screenList.Add(screen);
        var isOnTheWay = m_nextScene.scene is not null;
        // Home is there only once, so who is at home stays.
        if (!isOnTheWay && IsHome(screen) && IsHome(m_currentScene.screen))
            return;
        AppUICollider.On(this); // until the new screen starts
        if (isOnTheWay)
            return; // only the first wish counts

        m_nextScene.screen = screen;
        m_nextScene.gameObject = new SceneObject("", Object);
        m_nextScene.scene = AppSceneType.AddCompomentScene(m_nextScene.gameObject, AppScreen.GetScene(screen));
        if (m_nextScene.scene is null)
            return;
        enter(m_nextScene.scene);
        if (m_nextScene.scene.Detour is { } detour)
        {
            m_nextScene.gameObject.Destroy();
            m_nextScene.scene = null;
            AppUICollider.Off(this);
            Jump(detour);
            return;
        }
        EndLoading();
        m_wished = AppTime.realtimeSinceStartup;
        AppResourceManager.AssetManager?.BeginScreen();
        m_enumerator = new Routine(Fetch(m_nextScene.scene));

        m_isFade = !(HasHeader(screen) && HasHeader(m_currentScene.screen));
        if (screen == AppScreen.ScreenType.DownloadShort_Wait || m_currentScene.screen == AppScreen.ScreenType.DownloadShort_Wait)
            m_isFade = false;
        if (Alive(AppUIManager.Freemium))
            m_isFade = false; // the first screen goes on with the splash
        // A long download stays in sight for what the next screen fetches: there's something to look at, and behind the cover nothing.
        m_fadesLater = m_isFade && AppDownloadProgress.IsLong;
        if (m_isFade && !m_fadesLater)
            AppFade.FadeIn(null);
        else
            AppFade.FadeOff();
        m_proc.Func = changeProc;
    }

    private IEnumerator Fetch(IAppScene scene)
    {
        // Without a fade nothing hides a background that is late.
        if (!m_isFade)
            StaticMenu.Instance?.BgExpect(NextScreen);
        yield return scene.DownloadResource();
        if (NextScreen == AppScreen.ScreenType.DownloadShort_Top)
            yield break;
        while (AppResourceManager.IsDownload)
            yield return null;
        yield return AppResourceManager.AssetManager?.LoadEarly();
        if (!m_isFade)
            yield return ServePictures();
    }

    /// <summary>Waits for all pictures that have been asked for.</summary>
    private static IEnumerator ServePictures()
    {
        for (var ticket = Pictures.Ticket; !Pictures.HasServed(ticket);)
            yield return null;
    }

    private static bool IsHome(AppScreen.ScreenType screen) => AppScreen.GetScene(screen) == AppSceneType.SceneType.Mypage;

    private static bool HasHeader(AppScreen.ScreenType screen) => AppScreen.GetHeader(screen) != AppScreen.HeaderType.None;

    private void changeProc()
    {
        // The new screen's files may take their time, and the old one is covered or has gone out. Behind a cover there's nothing to
        // look at, so the sign's own patience is enough.
        var isPatient = !m_isFade && AppTime.realtimeSinceStartup - m_wished <= Patience;
        if (!isPatient && AppFade.IsDone && !AppDownloadProgress.IsOn)
            AppLoading.On(this);
        if (Step(ref m_enumerator))
            return;
        if (m_fadesLater)
        {
            m_fadesLater = false;
            AppFade.FadeIn(null);
        }
        if (!AppFade.IsDone || DialogNetworkError.IsActive || DialogResourceError.IsActive)
            return;
        if (m_nextScene.screen != AppScreen.ScreenType.DownloadShort_Top && !m_isJumpTop && AppResourceManager.IsDownload)
            return;
        Release();
        m_currentScene.gameObject = m_nextScene.gameObject;
        m_currentScene.scene = m_nextScene.scene;
        m_currentScene.screen = m_nextScene.screen;
        m_nextScene.gameObject = null;
        m_nextScene.scene = null;
        // Whoever was leaving the old screen has left it.
        AppUICollider.ForceOff();
        AppUICollider.On(this);

        var leadsToTop = m_currentScene.screen == AppScreen.ScreenType.DownloadShort_Top;
        if (m_isJumpTop && !leadsToTop)
        {
            m_proc.Func = null;
            RestartFromTop();
            return;
        }
        m_isJumpTop = false;
        AppLoading.On(this);
        m_isLoading = true;
        m_enumerator = new Routine(Build(m_currentScene.scene!));
        m_proc.FuncUpdate = initProc;
    }

    private static IEnumerator Build(IAppScene scene)
    {
        yield return scene.Init();
        GameRun.Current.Platform.MakeRoom();
        yield return ServePictures();
    }

    private void Release()
    {
        AppUIManager.Freemium.OrNone()?.Destroy();
        AppUIManager.Freemium = null;
        AppResourceManager.AssetManager?.AbortAll();
        AppTagManager.ReleaseTags(AppTag.Dynamic);
        m_currentScene.scene?.UnloadResource();
        m_currentScene.gameObject.OrNone()?.Destroy();
        m_currentScene.gameObject = null;
        m_currentScene.scene = null;
        // What stays on the screen looks at the one that is left and the one that comes.
        StaticMenu.Instance?.ChangeScene();
        EventStaticMenu.Instance?.ChangeScene();
        StaticDialog.UnloadDelegate();
        AppAndroidBackManager.OnChangeScene();
        if (m_releaseStatic)
        {
            m_releaseStatic = false;
            StaticMenu.UnloadResource();
            StaticDialog.UnloadResource();
            if (TutorialMainManager.Instance is not null)
                TutorialMainManager.UnloadResource();
            EventStaticMenu.UnloadResource();
            AppAndroidBackManager.OnJumpTop();
            ActingUtil.DeleteGlobalData();
        }
        GameRun.Current.Platform.Tidy();
    }

    private void initProc()
    {
        if (Step(ref m_enumerator))
            return;
        EndLoading();
        var screen = m_currentScene.screen;
        if (screen is AppScreen.ScreenType.DownloadShort_Top or AppScreen.ScreenType.DownloadShort_Wait)
        {
            AppFade.FadeOff();
        }
        else if (m_isFade)
        {
            AppFade.FadeOut(null);
            m_proc.FuncUpdate = updateStartProc;
            return;
        }
        StartScene();
    }

    private void updateStartProc()
    {
        if (AppFade.IsDone)
            StartScene();
    }

    private void StartScene()
    {
        m_proc.Func = null;
        AppUICollider.Off(this);
        m_currentScene.scene!.UpdateStart();
    }

    private void RestartFromTop()
    {
        m_isJumpTop = false;
        m_isLoading = false;
        AppLoading.Clear();
        m_releaseStatic = true;
        if (m_nextScene.scene is not null || m_proc.Func == loadStaticString)
        {
            // On its way to another screen: the release step carries the jump out.
            m_enumerator = null;
            m_isJumpTop = true;
            return;
        }
        if (m_currentScene.screen == AppScreen.ScreenType.DownloadShort_Top && m_proc.Func == initProc)
            return; // the start-up chain is about to begin
        // A screen that was still building itself or fading in is never started.
        m_enumerator = null;
        m_proc.Func = null;
        if (m_currentScene is { screen: AppScreen.ScreenType.DownloadShort_Top, scene: IRestartable chain })
        {
            AppResourceManager.AssetManager?.AbortAll();
            chain.JumpTop();
            return;
        }
        m_currentScene.scene?.UnloadResource();
        Next(AppScreen.ScreenType.DownloadShort_Top);
    }

    private void EndLoading()
    {
        m_isLoading = false;
        AppLoading.Off(this);
    }

    /// <summary>Takes one step of a routine. False when it has ended; the slot is empty then.</summary>
    private static bool Step(ref Routine? routine)
    {
        var running = routine;
        if (running is null)
            return false;
        running.Step();
        if (!running.IsDone)
            return true;
        if (routine == running)
            routine = null;
        return false;
    }
}
