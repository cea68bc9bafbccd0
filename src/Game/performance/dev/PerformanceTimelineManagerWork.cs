/*
 * Lets an author try out a show's timelines from settings on the component, without the game's own
 * loading. Begin finds the named objects, registers the tables that were set, checks the stage,
 * gathers the directors and then starts to play. Tick looks up lost objects again and writes the
 * counters to the overlay, whose button switches the speed.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Plays the timelines and tables that an author sets on it, with frame counters and a speed button.</summary>
public sealed class PerformanceTimelineManagerWork : PerformanceTimelineManager
{
    public const string TagName = "PerformanceWork";

    public float m_speedUp = 4;
    public PlayableDirector? m_testDirectorAll;
    public PlayableDirector?[] m_testDirectorList = [];
    public TimelineSoundScriptableObject? m_testSoundFile;
    public TimelineVoiceScriptableObject? m_testVoiceFile;
    public TimelineMessageInfoScriptableObject? m_testMessageInfoFile;
    public TimelineMessageDataScriptableObject? m_testMessageDataFile;
    public TimelineEmoIconScriptableObject? m_testEmoIconFile;
    public TimelineNarrationScriptableObject? m_testNarrationFile;
    public TimelineShowLabelInfoScriptableObject? m_testShowLabelInfoFile;
    public TimelineShowLabelDataScriptableObject? m_testShowLabelDataFile;
    public PerformanceDownloadScriptableObject? m_checkMasterFile;
    /// <summary>
    /// Goes to AddVoiceData together with the voice table, so it matters only when m_testVoiceFile
    /// is set.
    /// </summary>
    public int[] m_testCharactorIds = [];
    public TimelineGameObject[] m_testCharactorObjs = [];
    public Texture?[]? m_testCharactorTexture;
    public TimelineGameObject m_testLinkBalloonObj = new();
    public TimelineGameObject m_testNarrationObj = new();

    private WorkOverlay? _overlay;
    private float m_speed = 1;

    protected override void Begin()
    {
        SetTagName(TagName);
        // Comes before AddTables, which passes on each gameObject as it is then; one known only by
        // its path would still be null.
        FindObjects();
        AddTables();
        // Without a stage in the scene the check returns null, and no parents are set.
        if (StageCheck.Run(m_checkMasterFile) is { } props)
            SetParentObjs(props);
        if (m_testDirectorAll is not null)
            SetPlayableDirectorHelper(m_testDirectorAll.Object.GetOrAddComponent<PlayableDirectorHelper>());
        // Empty slots drop out, so a list of A, nothing, B is added as two directors, and B is the
        // second part.
        m_directorList.Add([.. m_testDirectorList.OfType<PlayableDirector>()]);

        _overlay = WorkOverlay.Create(TagName);
        _overlay.SpeedButton.SetActive(true);
        _overlay.SpeedButton.SetDelegate(_ =>
        {
            // Switches between 1 and m_speedUp. With m_speedUp at 4, the first press sets 4 and
            // the label "4x", the next goes back to 1.
            m_directorContrl.SetSpeed(m_speed = m_speed == 1 ? m_speedUp : 1);
            _overlay.SpeedButton.SetLabel($"{m_speed}x");
        });
        Play(null, null);
    }

    protected override void Tick()
    {
        FindObjects();
        // Frames count 30 to the second, so 2.5 seconds show as frame 75. Without a current
        // director the second line shows 0.
        _overlay?.Show($"Frame {WorkOverlay.FrameOf(m_directorContrl.VirtualTime)}",
            $"In the part {WorkOverlay.FrameOf(m_directorList.CurrentDirector?.VirtualTime)}",
            $"Part {m_directorList.CurrentIndex}");
    }

    /// <summary>
    /// Releases the tag under which Begin created the overlay.
    /// </summary>
    protected override void onDestroy() => AppTagManager.ReleaseTags(TagName);

    private void FindObjects()
    {
        Array.ForEach(m_testCharactorObjs, figure => figure.Refresh());
        m_testLinkBalloonObj.Refresh();
        m_testNarrationObj.Refresh();
    }

    private void AddTables()
    {
        SetSdChrObject(Array.ConvertAll(m_testCharactorObjs, figure => figure.gameObject), m_testCharactorTexture);
        Given(m_testNarrationObj.gameObject, SetNarrationObj);
        Given(m_testSoundFile, table => AddSoundData(table, new PerformanceTimelineCriSound()));
        Given(m_testVoiceFile, table => AddVoiceData(m_testCharactorIds, table, new PerformanceTimelineCriVoice()));
        Given(m_testMessageInfoFile, AddMessageInfoData);
        Given(m_testMessageDataFile, AddMessageData);
        Given(m_testLinkBalloonObj.gameObject, SetLinkBalloon);
        Given(m_testEmoIconFile, AddEmoIconData);
        Given(m_testNarrationFile, AddNarrationData);
        Given(m_testShowLabelInfoFile, AddShowLabelInfoData);
        Given(m_testShowLabelDataFile, AddShowLabelData);

        // Skips a setting that the author left empty, so a scene needs only the tables it is meant
        // to try.
        static void Given<T>(T? setting, Action<T> use) where T : class
        {
            if (setting is not null)
                use(setting);
        }
    }
}
