/*
 * Takes rewarded videos from loading to reward on top of the VideoService component. Initialize
 * adds the service, and once that is ready, the handlers are connected and the first video is
 * loaded. ShowRewardedAd silences the music, and the handlers for failures, closing and rewards
 * restore it through GiveTheScreenBack and see to the next load. Callers listen through the
 * events, whose delegates are kept here so that the Reset methods can clear them.
 */
using System.Collections;
using K7.Game;

namespace Pelora.Common;

/// <summary>Keeps one rewarded video loaded, and the music silent while one is shown.</summary>
public static class ApplovinMaxController
{
    /// <summary>The one kind of video that the game shows.</summary>
    public const string AdUnitId = "0000000000000007";

    /// <summary>
    /// Caps the wait, not the number of tries: retries go on, at most 1 &lt;&lt; 6 = 64 seconds
    /// apart.
    /// </summary>
    private const int LongestRetry = 6;

    private static readonly PerGame<Action<string>?> Displayed = new();
    private static readonly PerGame<Action<string>?> Hidden = new();
    private static readonly PerGame<Action<string>?> Clicked = new();
    private static readonly PerGame<Action<string, int>?> DisplayFailed = new();
    private static readonly PerGame<Action<string, string>?> Rewarded = new();
    /// <summary>
    /// Counts the failed loads since the last good one. Zero also tells OnDisplayFailed that no
    /// retry is waiting.
    /// </summary>
    private static readonly PerGame<int> rewardedRetryAttempt = new();

    /// <summary>Whoever asks for a video has turned the connecting indicator on. That one level is given back here.</summary>
    private static readonly PerGame<bool> m_isConnecting = new();

    public static event Action<string>? OnRewardedAdDisplayedEvent
    {
        add => Displayed.Value += value;
        remove => Displayed.Value -= value;
    }

    public static event Action<string>? OnRewardedAdHiddenEvent { add => Hidden.Value += value; remove => Hidden.Value -= value; }

    public static event Action<string>? OnRewardedAdClickedEvent
    {
        add => Clicked.Value += value;
        remove => Clicked.Value -= value;
    }

    public static event Action<string, int>? OnRewardedAdFailedToDisplayEvent
    {
        add => DisplayFailed.Value += value;
        remove => DisplayFailed.Value -= value;
    }

    public static event Action<string, string>? OnRewardedAdReceivedRewardEvent
    {
        add => Rewarded.Value += value;
        remove => Rewarded.Value -= value;
    }

    public static bool isRewardedAdInitialized => VideoService.Instance is not null;

    public static void Initialize()
    {
        // A second call does nothing while the service exists, so the handlers aren't connected
        // twice. Without a scene manager nothing is set up either, and a later call can still do
        // it.
        if (isRewardedAdInitialized || AppSceneManager.Instance is not { } host)
            return;
        (rewardedRetryAttempt.Value, m_isConnecting.Value) = (0, false);
        var service = host.Object.AddComponent<VideoService>();
        // Connected before Initialize is called, and the handlers inside before the first load, so
        // that no answer can come too early to be heard.
        service.Initialized += () =>
        {
            service.Loaded += _ => rewardedRetryAttempt.Value = 0;
            service.LoadFailed += OnLoadFailed;
            service.Displayed += OnDisplayed;
            service.Clicked += OnClicked;
            service.DisplayFailed += OnDisplayFailed;
            service.Closed += OnHidden;
            service.Rewarded += OnRewarded;
            LoadRewardedAd(AdUnitId);
        };
        service.Initialize();
    }

    public static void LoadRewardedAd(string adUnitId) => VideoService.Instance?.Load(adUnitId);

    /// <summary>
    /// The id plays no part: the answer is that of the one service, and false while there is none.
    /// </summary>
    public static bool IsRewardedAdReady(string adUnitId) => VideoService.Instance is { IsReady: true };

    public static void ShowRewardedAd(string adUnitId)
    {
        // Has to be set before Show, because GiveTheScreenBack does nothing while it is false.
        m_isConnecting.Value = true;
        if (!IsRewardedAdReady(adUnitId))
            LoadRewardedAd(adUnitId);
        VideoService.Instance?.Show(adUnitId);
        AppBgmManager.ChangeVolume(0);
    }

    public static void MaxSetUserID(string userId) => VideoService.Instance?.UserId = userId;

    /// <summary>
    /// Removes the listeners of all callers, not just those of the one who calls.
    /// </summary>
    public static void ResetOnRewardedAdEvent()
    {
        Displayed.Value = null;
        Hidden.Value = null;
        Clicked.Value = null;
        DisplayFailed.Value = null;
        Rewarded.Value = null;
    }

    public static void ResetOnRewardedAdReceivedRewardEvent() => Rewarded.Value = null;

    public static void ResetOnRewardedAdHiddenEvent(string adUnitId) => Hidden.Value = null;

    private static void OnLoadFailed(string adUnitId, int errorCode)
    {
        // Loads also fail in the background, when nobody is waiting for a video. The flag is false
        // then, and the indicator and the volume are left alone.
        GiveTheScreenBack();
        AppErrorReportManager.Write($"Applovin広告の読み込みに失敗しました. error code: {errorCode}", false);
        // The count goes up before it is used: the first failure waits 1 << 1 = 2 seconds, the
        // next ones 4, 8, 16 and 32, and from the sixth on it is 64. A loaded video sets the count
        // back to 0.
        VideoService.Instance!.Run(LoadLater(adUnitId, 1 << Math.Min(++rewardedRetryAttempt.Value, LongestRetry)));
    }

    private static IEnumerator LoadLater(string adUnitId, float seconds)
    {
        yield return Wait.Seconds(seconds);
        LoadRewardedAd(adUnitId);
    }

    private static void OnDisplayed(string adUnitId)
    {
        Displayed.Value?.Invoke(adUnitId);
        App.Log($"OnRewardedAdDisplayedEventLocal : {adUnitId}");
    }

    private static void OnClicked(string adUnitId)
    {
        Clicked.Value?.Invoke(adUnitId);
        App.Log($"OnRewardedAdClickedEventLocal : {adUnitId}");
    }

    private static void OnDisplayFailed(string adUnitId, int errorCode)
    {
        GiveTheScreenBack();
        AppErrorReportManager.Write($"Applovin広告で、ビデオの再生に失敗しました. error code: {errorCode}", false);
        // After a failed load the next try is on its way already.
        if (rewardedRetryAttempt.Value == 0)
            LoadRewardedAd(adUnitId);
        DisplayFailed.Value?.Invoke(adUnitId, errorCode);
    }

    private static void OnHidden(string adUnitId)
    {
        GiveTheScreenBack();
        LoadRewardedAd(adUnitId);
        // Listeners come last, after the music is back and the next load has been asked for, so an
        // exception from one of them can't prevent either.
        Hidden.Value?.Invoke(adUnitId);
    }

    private static void OnRewarded(string adUnitId, string reward)
    {
        GiveTheScreenBack();
        LoadRewardedAd(adUnitId);
        Rewarded.Value?.Invoke(adUnitId, reward);
        App.Log($"OnRewardedAdReceivedRewardEventLocal : {adUnitId} : {reward}");
    }

    private static void GiveTheScreenBack()
    {
        // One video can bring both a reward and a close. The first of them turns the indicator
        // off, and the second returns here, so a level that someone else has turned on since then
        // stays.
        if (!m_isConnecting.Value)
            return;
        m_isConnecting.Value = false;
        AppConnecting.Off();
        // The volume comes from the player's option, not from what it was before the video.
        AppBgmManager.ChangeVolume(SysOption.GetOptionVolumeBgm());
    }
}
