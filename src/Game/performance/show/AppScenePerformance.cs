using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The scene of a show. The cast screen has fetched and paid for all of it; its end needs no request.</summary>
public sealed partial class AppScenePerformance : AppScene<AppScenePerformance>
{
    public const string TagName = "Performance";
    public const string Key_cardIdList = "cardIdList";

    /// <summary>
    /// How much higher than elsewhere a touch is asked for, so that the words stand on the curtain and not on the audience. After
    /// an event's show its points take that place.
    /// </summary>
    private const float AboveAudience = 86;

    public static readonly Category[] StringCategory = [Category.ShowMain, Category.Event, Category.D_EventPointName];

    /// <summary>Told when the window is minimised or comes back.</summary>
    public Action<bool>? onPause { get; set; }

    public PerformanceSceneData SceneData { get; private set; } = new(null);

    public PerformanceEvent Event { get; private set; } = null!;

    public PerformanceDataManager DataManager { get; private set; } = null!;

    public PerformanceResultMain Result { get; private set; } = null!;

    public TouchScreen TouchScreen { get; private set; } = null!;

    public PerformanceMain Main => DataManager.Load!.Main;

    /// <summary>A link names no cast, and has paid for no show.</summary>
    public override AppScreen.ScreenType? Detour => SceneData.cardIdList is null ? AppScreen.ScreenType.Acting_Main : null;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        SceneData = new(args);
        Event = new(SceneData);
    }

    public override IEnumerator DownloadResource()
    {
        Event.Download();
        DataManager = new(SceneData.theaterId, SceneData.cardIdList, Object, TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory(StringCategory);
        Event.Init();
        AppIdleTimerDisabled.On();
        StaticMenu.Instance?.BgOff();
        yield return DataManager.Load!.Setting();
        yield return Main.Create();
        Result = AppUIManager.CreateInstance(PerformanceData.PathResult, App.UI.Footer, TagName)
            .GetComponent<PerformanceResultMain>()!;
        Result.SetActive(false);
        TouchScreen = AppUIManager.CreateInstance(PerformanceData.PathTouchScreen, App.UI.Front, TagName)
            .GetComponent<TouchScreen>()!;
        if (!Event.IsEvent)
            TouchScreen.Object.LocalPosition = new(0, AboveAudience, 0);
        yield return null;

        // It stands at its first frame while the screen fades in.
        var timeline = PerformanceTimelineManager.Instance!;
        timeline.SetPerformanceTimeEvent(PerformanceTimeManager.Instance!.SetLength);
        timeline.Play(null, onApplicationPause);
        timeline.Pause();
    }

    public override void UpdateStart() => Main.onStart();

    public override void UnloadResource()
    {
        if (PerformanceTimelineManager.Instance is { } timeline)
        {
            timeline.SetFinishDelegate(null);
            timeline.Pause();
            timeline.EvaluateEndFrame();
        }
        AppIdleTimerDisabled.Off();
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
        Event?.Unload();
    }

    protected override void onAwake()
    {
        Object.AddComponent<TouchManager>();
        Object.AddComponent<PerformanceTimeManager>();
        Object.AddComponent<PerformanceTimelineManager>();
    }

    private void onApplicationPause(bool state) => onPause?.Invoke(state);

    /// <summary>What the cast screen knew, and the cast in the order of its slots.</summary>
    public sealed class PerformanceSceneData(Dictionary<string, object?>? args) : PerformanceUnitSelSceneData(args, usual: 0)
    {
        public readonly int[]? cardIdList = (args?.GetValueOrDefault(Key_cardIdList) as IEnumerable<int>)?.ToArray();
    }
}
