/*
 * Plays the chosen timelines in the order of the list, after handing the authored tables, figures
 * and link balloon to the base class. Begin first gives each chosen entry its two director
 * managers, one for the main timeline and one for those at its side, and then starts the routine.
 * The routine waits for the main timeline of an entry before it goes on to the next. Hold passes
 * pausing and resuming to whichever entry is current.
 */
using System.Collections;

namespace K7.Game;

/// <summary>For work on an outing's stagings: plays a list of timelines by itself, each with others at its side.</summary>
public sealed class OutingMainTimelineManager : TimelineBaseManager<OutingMainTimelineManager>
{
    public const string TagName = "OutingMainWork";

    [Authored] public TimelineEmoIconScriptableObject? m_emoIconFile;
    [Authored] public TimelineSoundScriptableObject? m_soundFile;
    [Authored] public TimelineVoiceScriptableObject? m_voiceFile;
    [Authored] public TimelineMessageInfoScriptableObject? m_messageInfoFile;
    [Authored] public TimelineMessageDataScriptableObject? m_messageDataFile;
    [Authored] public TimelineGameObject[] m_charactorObjs = [];
    [Authored] public TimelineGameObject m_linkBaloonObj = new();
    [Authored] public TimelineAssetInfo[] m_timelineAssetInfo = [];

    /// <summary>Nothing after the last one.</summary>
    public TimelineAssetInfo? CurrentTimelineAssetInfo { get; private set; }

    protected override void Begin()
    {
        // The managers have to exist before the routine starts, as an entry's Play uses both.
        // Choose the entries before this point, for one that isn't chosen here gets none.
        foreach (var entry in m_timelineAssetInfo.Where(entry => entry.isPlay))
            entry.OnInit(Object);
        Run(Play());
    }

    protected override void Tick()
    {
        foreach (var figure in m_charactorObjs)
            figure.Refresh();
        m_linkBaloonObj.Refresh();
    }

    private IEnumerator Play()
    {
        SetTagName(TagName);
        yield return null;
        SetSdChrObject(Array.ConvertAll(m_charactorObjs, figure => figure.gameObject));
        if (m_emoIconFile is not null)
            AddEmoIconData(m_emoIconFile);
        yield return null;
        if (m_soundFile is not null)
            AddSoundData(m_soundFile, new PerformanceTimelineCriSound());
        yield return null;
        if (m_voiceFile is not null)
            AddVoiceData([1, 2, 3, 4, 5, 6], m_voiceFile, new PerformanceTimelineCriVoice());
        yield return null;
        if (m_messageInfoFile is not null)
            AddMessageInfoData(m_messageInfoFile);
        if (m_messageDataFile is not null)
            AddMessageData(m_messageDataFile);
        SetLinkBalloon(m_linkBaloonObj.gameObject);
        // Unlike the managers' set-up, this asks isPlay again as the loop reaches each entry.
        foreach (var entry in m_timelineAssetInfo.Where(entry => entry.isPlay))
        {
            CurrentTimelineAssetInfo = entry;
            // The entry calls done when its main timeline finishes, and that ends the wait. Hold
            // goes along as the callback for pausing.
            yield return Wait.For(done => entry.Play(done, Hold));
        }
        // A call of Hold after the last entry then finds nothing to pause or resume.
        CurrentTimelineAssetInfo = null;
    }

    private void Hold(bool isAway)
    {
        // The entry is looked up at the time of the call, so it is the current one that stops,
        // even if an earlier one passed the callback.
        if (isAway)
            CurrentTimelineAssetInfo?.Pause();
        else
            CurrentTimelineAssetInfo?.Resume();
    }

    [Authored]
    public sealed class TimelineAssetInfo
    {
        public string comment = "";
        public bool isPlay = true;
        public PlayableDirectorHelper? mainPlayableDirector;
        public PlayableDirectorHelper[] subPlayableDirector = [];

        public PlayableDirectorHelperManager MainDirectorHelper { get; private set; } = null!;

        public PlayableDirectorHelperManager SubDirectorHelper { get; private set; } = null!;

        /// <summary>
        /// Seconds times the frame rate, with the fraction cut off: at a rate of 30, 2.51 seconds
        /// are 75.3 and give 75. Without a main director it is 0.
        /// </summary>
        public int CurrentMainDirectorAllFrame => (int)((mainPlayableDirector?.Duration ?? 0) * Sequence.FrameRate);

        /// <summary>
        /// Cut off in the same way, so a frame counts only once it has been reached in full: at a
        /// rate of 30, 0.99 seconds give 29.
        /// </summary>
        public int CurrentMainDirectorFrame => (int)((mainPlayableDirector?.Time ?? 0) * Sequence.FrameRate);

        /// <summary>
        /// Has to come before Play, Pause and Resume, which use both managers unchecked.
        /// </summary>
        public void OnInit(SceneObject owner)
        {
            // Two managers on the same owner keep the main timeline's finish apart from that of
            // the others.
            MainDirectorHelper = PlayableDirectorHelperManager.CreateManager(owner, "");
            SubDirectorHelper = PlayableDirectorHelperManager.CreateManager(owner, "");
            if (mainPlayableDirector is not null)
                MainDirectorHelper.Add(mainPlayableDirector);
            SubDirectorHelper.Add(subPlayableDirector);
        }

        public void Play(Action? onFinish, Action<bool>? applicationOnPause)
        {
            MainDirectorHelper.Play(onFinish, applicationOnPause);
            // These get no finish callback, so the main timeline alone decides when the entry is
            // over. One at its side that runs longer doesn't delay the next entry, and nothing
            // here stops it.
            SubDirectorHelper.Play(null, applicationOnPause);
        }

        public void Pause()
        {
            MainDirectorHelper.Pause();
            SubDirectorHelper.Pause();
        }

        public void Resume()
        {
            MainDirectorHelper.Resume();
            SubDirectorHelper.Resume();
        }
    }
}
