namespace K7.Game;

/// <summary>
/// Stands in for the service that shows rewarded videos: it has one short film, on a <see cref="VideoPanel"/>. Like a real
/// service it answers on a later frame, never inside the call.
/// </summary>
public sealed class VideoService : MonoSingleton<VideoService>
{
    public const int NoFill = 204;
    public const int NotReady = -24;

    private const string TagName = "Video";
    private const string PathPanel = "Prefab/UI/Title/VideoPanel.prefab";

    private readonly Queue<Action> m_answers = [];

    public event Action? Initialized;

    public event Action<string>? Loaded, Displayed, Clicked, Closed;

    public event Action<string, int>? LoadFailed, DisplayFailed;

    public event Action<string, string>? Rewarded;

    /// <summary>Off to try out what happens when there is no video to be had.</summary>
    public bool HasVideos { get; set; } = true;

    public bool IsReady { get; private set; }

    public bool IsShowing { get; private set; }

    public string UserId { get; set; } = "";

    public void Initialize() => m_answers.Enqueue(() => Initialized?.Invoke());

    public void Load(string adUnitId) => m_answers.Enqueue(() =>
    {
        IsReady = HasVideos;
        if (IsReady)
            Loaded?.Invoke(adUnitId);
        else
            LoadFailed?.Invoke(adUnitId, NoFill);
    });

    public void Show(string adUnitId) => m_answers.Enqueue(() =>
    {
        if (!IsReady || IsShowing)
        {
            DisplayFailed?.Invoke(adUnitId, NotReady);
            return;
        }
        (IsReady, IsShowing) = (false, true);
        var panel = AppUIManager.CreateInstance(PathPanel, App.UI.WebView, TagName).GetComponent<VideoPanel>()!;
        panel.Play(() => Clicked?.Invoke(adUnitId), isWatched =>
        {
            AppTagManager.ReleaseTags(TagName);
            IsShowing = false;
            if (isWatched)
                Rewarded?.Invoke(adUnitId, "1 reward");
            Closed?.Invoke(adUnitId);
        });
        Displayed?.Invoke(adUnitId);
    });

    protected override void Tick()
    {
        // What an answer asks for in turn waits for the next frame.
        for (var left = m_answers.Count; left > 0; left--)
            m_answers.Dequeue()();
    }
}
