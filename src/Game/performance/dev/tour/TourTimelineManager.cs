/*
 * Gathers the enabled directors in onAwake and plays them through one helper manager, which gets
 * nextPlayableDirector back as a callback so that the series starts over. A subclass supplies its
 * figures, and in a work scene calls BeginWork before it starts the series. Tick keeps the figures
 * up to date and shows the current director on the overlay, which exists only after BeginWork.
 */
namespace K7.Game;

/// <summary>Base of the two previews of a tour, which play their directors in series, again and again.</summary>
public abstract class TourTimelineManager<M> : TimelineBaseManager<M> where M : TourTimelineManager<M>
{
    public TimelineEmoIconScriptableObject? m_emoIconFile;
    public PlayableDirectorInfo[] m_playableDirectorInfos = [];

    /// <summary>Nothing for a preview without directors.</summary>
    protected PlayableDirectorHelperManager? m_playableDirectorHelperManager;

    private WorkOverlay? _overlay;

    protected abstract TimelineGameObject[] Figures { get; }

    public virtual void nextPlayableDirector() =>
        m_playableDirectorHelperManager?.Play(nextPlayableDirector, onApplicationOnPause);

    public virtual void onApplicationOnPause(bool isPaused)
    {
        if (isPaused)
            m_playableDirectorHelperManager?.Pause();
        else
            m_playableDirectorHelperManager?.Resume();
    }

    protected override void onAwake()
    {
        base.onAwake();
        // Leaves the manager null, and the calls to play, pause and resume then do nothing.
        if (m_playableDirectorInfos is [])
            return;
        m_playableDirectorHelperManager = PlayableDirectorHelperManager.CreateManager(Object, " ");
        foreach (var info in m_playableDirectorInfos)
            if (info is { isPlay: true, playableDirector: { } director })
                m_playableDirectorHelperManager.Add(director);
    }

    /// <summary>How a work scene begins: with its figures, their icons, and the counters.</summary>
    protected void BeginWork(string tagName, IEnumerable<TimelineGameObject> figures)
    {
        SetTagName(tagName);
        SetSdChrObject([.. figures.Select(figure => figure.gameObject)]);
        if (m_emoIconFile is not null)
            AddEmoIconData(m_emoIconFile);
        _overlay = WorkOverlay.Create(tagName);
    }

    protected override void Tick()
    {
        Array.ForEach(Figures, figure => figure.Refresh());
        // The length comes first and the position second: a director of 10 seconds that stands at
        // 2 seconds shows "300 / 60".
        if (m_playableDirectorHelperManager?.CurrentDirector is { } director)
            _overlay?.Show(
                $"{WorkOverlay.FrameOf(director.Duration)} / {WorkOverlay.FrameOf(director.VirtualTime)}", director.Object.Name);
    }

    protected override void onDestroy()
    {
        // The tag can be null, in which case there is nothing to release.
        if (m_tagName is not null)
            AppTagManager.ReleaseTags(m_tagName);
    }

    public sealed record PlayableDirectorInfo(PlayableDirectorHelper? playableDirector, bool isPlay = true, string comment = "");
}
