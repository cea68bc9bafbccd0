/*
 * Sets up the components that play shows and tours with hand-picked data, so that each scene runs
 * without the screens that normally lead to it. WorkShow puts the show into the running game and
 * hides what is there; the other scenes build a RehearsalStage through Stage and hang their player
 * on its root. Figures, Director and Load turn stage figures and resource paths into what the
 * players' fields take, with all resources held under the gallery's tag. Both tours go through
 * Tour, which fixes the order of setting up.
 */
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The scenes in which shows and tours are worked on.</summary>
public static class WorkScenes
{
    private const string Tag = Gallery.Tag;

    /// <summary>A show of the game with six chosen characters, and nothing paid.</summary>
    public static void WorkShow(Driver driver)
    {
        // The show hangs on the layer of the title, which must make room.
        var main = AppUIManager.GetPanel(App.UI.Main)!.Object;
        var show = AppUIManager.CreateInstance(App.UI.Footer, Tag).AddComponent<PerformanceTestMain>();
        // The spread copies the list of children as it is now, so what joins the layer later is
        // not hidden. Because the component sits on the show's own object, the hidden ones return
        // when the show is destroyed.
        show.Object.AddComponent<Understudy>().StandInFor([.. main.Children]);
        show.theaterId = 101;
        show.m_charactors = [.. new[] { 11, 12, 13, 21, 22, 1 }.Select(member => new PerformanceTestMain.Charactor
        {
            charactorId = member,
            variationNo = 1,
        })];
        // The pattern also fails while there is no manager yet, so this waits first for the
        // instance and then for its show to play.
        driver.WaitUntil(() => PerformanceTimelineManager.Instance is { isShowPlaying: true }, "the show", 60);
    }

    /// <summary>Timelines with their counters, at one speed or at four.</summary>
    public static void WorkTimelines(Driver driver)
    {
        var stage = Stage(driver, 3);
        stage.Root.Name = "All";
        // Of these two the table of the first show lists only one, and the stage check tells so.
        var props = stage.Root.AddComponent<PerformanceStageAllMain>().linkObj = new SceneObject("Props", stage.Root);
        // Both props move from their place on the stage to the object that linkObj points to; a
        // name that is not found ends the scene here with an exception.
        stage.Root.FindDeep("Umbrella")!.SetParent(props);
        stage.Root.FindDeep("Bouquet")!.SetParent(props);
        var work = stage.Root.AddComponent<PerformanceTimelineManagerWork>();
        work.m_testDirectorAll = Director(stage, RehearsalStage.Own + "SoldOut_All").playableDirector;
        // The directors stand in the order of the names, SoldOut_1 before SoldOut_2, and apart
        // from the one for the whole show.
        work.m_testDirectorList =
            [.. new[] { "SoldOut_1", "SoldOut_2" }.Select(name => Director(stage, RehearsalStage.Own + name).playableDirector)];
        (work.m_testCharactorObjs, work.m_testCharactorIds) = (Figures(stage), stage.Cast);
        (work.m_testLinkBalloonObj.path, work.m_testNarrationObj.path) = ("Link_Balloon", "ShowMain_Narration");
        work.m_testSoundFile = Load<TimelineSoundScriptableObject>(RehearsalStage.Own + "Sounds");
        work.m_testVoiceFile = Load<TimelineVoiceScriptableObject>(RehearsalStage.Own + "Voices");
        work.m_testMessageDataFile = Load<TimelineMessageDataScriptableObject>(RehearsalStage.Own + "Lines");
        work.m_testNarrationFile = Load<TimelineNarrationScriptableObject>(RehearsalStage.Own + "Narration");
        work.m_testShowLabelDataFile = Load<TimelineShowLabelDataScriptableObject>(RehearsalStage.Own + "Labels");
        // This file and the two other info and icon files come from the Shared folder, while the
        // sounds, voices, lines, narration and labels above are the rehearsal's own.
        work.m_testMessageInfoFile =
            Load<TimelineMessageInfoScriptableObject>(RehearsalStage.Shared + "MessageInfo/MessageInfo_001");
        work.m_testEmoIconFile = Load<TimelineEmoIconScriptableObject>(RehearsalStage.Shared + "EmoIcon/EmoIcon_001");
        work.m_testShowLabelInfoFile =
            Load<TimelineShowLabelInfoScriptableObject>(RehearsalStage.Shared + "ShowLabelInfo/ShowLabelInfo_001");
        work.m_checkMasterFile = Load<PerformanceDownloadScriptableObject>("ScriptableObject/Performance/Master/performance_001");
    }

    /// <summary>A short show as a chain of sequences.</summary>
    public static void WorkSequences(Driver driver)
    {
        var stage = Stage(driver, 3);
        var work = stage.Root.AddComponent<PerformanceFluxManager>();
        stage.FillSequenceHub(work);
        // The hub, the sequence for the whole and the list of the single ones are all handed over
        // before Play, which starts the chain.
        work.SetFluxSeqAll(stage.CreateSequence("Chain_All"));
        work.TestRegistFSequenceList(
            [stage.CreateSequence("Chain_1").Object, stage.CreateSequence("Chain_2").Object], null, null, 0);
        // The choice is made at each press, not when the button is created, so one button pauses
        // and resumes in turn. The cast gives the two method names a common type to choose
        // between.
        stage.Button("Pause", () => (work.IsPaused ? work.Resume : (Action)work.Pause)());
        stage.Button("Speed", () => work.SpeedChange());
        work.Play(null);
    }

    /// <summary>
    /// A tour with six figures. Of the master data, the first list names the timelines and the
    /// second the icon files; the figures and the sound file are set in the callback, before the
    /// player wakes.
    /// </summary>
    public static void WorkTour(Driver driver)
    {
        var stage = Stage(driver, 6);
        var files = TourMainMasterDataSet.Load(1, Tag)!.tourMainDataList;
        Tour<TourMainTimelineManagerWork, TourMainTimelineManager>(stage, files[0].dataList, files[1].dataList, work =>
            (work.m_charactorObjs, work.m_soundFile) =
                (Figures(stage), Load<TimelineSoundScriptableObject>(RehearsalStage.Own + "Sounds")));
    }

    /// <summary>
    /// The same for the casting of a tour, which has a single figure: the player takes one object
    /// here, not an array, hence the first of Figures.
    /// </summary>
    public static void WorkTourCasting(Driver driver)
    {
        var stage = Stage(driver, 1);
        var files = TourUnitSelMasterDataSet.Load(Tag)!.tourUnitSelDataList;
        Tour<TourUnitSelTimelineManagerWork, TourUnitSelTimelineManager>(
            stage, files[0].dataList, files[1].dataList, work => work.m_charactorObj = Figures(stage)[0]);
    }

    /// <summary>A tour's player reads its directors when it wakes, so it is set up asleep.</summary>
    private static void Tour<T, M>(
        RehearsalStage stage, List<PerformanceDownloadScriptableData> timelines, List<PerformanceDownloadScriptableData> icons,
        Action<T> cast)
        where T : M, new()
        where M : TourTimelineManager<M>
    {
        var holder = new SceneObject("Tour", stage.Root);
        // This has to come before AddComponent. On an active object the player would wake at once
        // and find no directors.
        holder.SetActive(false);
        var work = holder.AddComponent<T>();
        work.m_playableDirectorInfos = [.. timelines.Select(file =>
            new TourTimelineManager<M>.PlayableDirectorInfo(Director(stage, file.resourcePath)))];
        // Only the first icon file is used, and an empty list would throw here.
        work.m_emoIconFile = Load<TimelineEmoIconScriptableObject>(icons[0].resourcePath);
        // The caller's own fields are filled while the player still sleeps, so they too are there
        // when the next line wakes it.
        cast(work);
        holder.SetActive(true);
    }

    private static RehearsalStage Stage(Driver driver, int figures)
    {
        var stage = new RehearsalStage(driver, figures);
        // Zip stops at the shorter of the two, so a figure for which there is no sheet keeps the
        // texture it has.
        foreach (var (figure, sheet) in stage.Figures.Zip(stage.Sheets(1)))
            figure.GetComponent<CharactorSdScript>()!.SetTexture(sheet);
        return stage;
    }

    /// <summary>
    /// Wraps the figures in the order of the stage, so that index i here is the same figure as in
    /// stage.Figures.
    /// </summary>
    private static TimelineGameObject[] Figures(RehearsalStage stage) =>
        Array.ConvertAll(stage.Figures, figure => new TimelineGameObject { gameObject = figure });

    private static PlayableDirectorHelper Director(RehearsalStage stage, string path) =>
        PlayableDirectorHelperManager.Create(path, stage.Root, Tag);

    /// <summary>
    /// The result may be null, and the scenes store it in the player's field without a check.
    /// </summary>
    private static T? Load<T>(string path) where T : class, new() => AppResourceManager.Load<T>(path, Tag);

    /// <summary>Keeps others hidden as long as it lives.</summary>
    private sealed class Understudy : Component
    {
        private List<SceneObject> _hidden = [];

        public void StandInFor(List<SceneObject> others)
        {
            // Only those that are active now are remembered, so what was hidden before stays
            // hidden afterwards.
            _hidden = others.FindAll(other => other.ActiveSelf);
            _hidden.ForEach(other => other.SetActive(false));
        }

        /// <summary>
        /// Some of the others may have been destroyed in the meantime; they are left out.
        /// </summary>
        protected override void Destroyed() => _hidden.FindAll(other => other.IsAlive).ForEach(other => other.SetActive(true));
    }
}
