/*
 * Runs a visit to an outing's map, from the choice of the event to the way out. FromNext or
 * FromBack hands the ids to setInitData, which fills the event data that the later steps read.
 * DownloadResource then sets up the paths and asks for the files, Init builds the map and its
 * panel and joins them in OutingMapMain, and UpdateStart starts what is due on arrival. Ways out
 * to a new lesson, a digest or the menu's screens pass through onEndScreen, and UnloadResource
 * gives back what the visit took under TagName.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The scene of an outing's map: four spots, each with a lesson, and an act where a crowd has gathered.</summary>
public sealed class AppSceneOutingMap : AppScene<AppSceneOutingMap>
{
    public const string TagName = "OutingMap";

    private const string KeyEventId = "event_id", KeySpotId = "spot_id";

    private static readonly Category[] Categories =
    [
        Category.Event, Category.Acting, Category.D_Lesson, Category.D_Program, Category.OutingSpotSel,
        Category.LessonUnitSel, // for the dialog of partners
    ];

    private OutingMapMain m_outingMapMain = null!;
    private AppSceneType.SceneType m_previousScene;

    /// <summary>
    /// Null when the caller names no spot; the spot collection then picks the one to select.
    /// </summary>
    public int? SpecifiedSpotId { get; private set; }

    public OutingMapEventData OutingMapEventData { get; private set; } = null!;

    /// <summary>
    /// Worked out once on arrival. The guide saves this event as accessed during the visit, so
    /// asking again later would give another answer, and the tutorial's files would be fetched but
    /// not unloaded.
    /// </summary>
    public bool IsTutorial { get; private set; }

    public int EventId => OutingMapEventData.EventId;

    public bool IsEventEnd => OutingMapEventData.IsEventEnd;

    /// <summary>
    /// Names the event screen while there is no event data, which is so when setInitData found no
    /// event that has both a program and a map.
    /// </summary>
    public override ScreenType? Detour => OutingMapEventData is null ? ScreenType.Acting_Event : null;

    public static void Next(int eventId, int? specifiedSpotId) =>
        AppSceneManager.Next(ScreenType.Acting_OutingMap, new(KeyEventId, eventId), new(KeySpotId, specifiedSpotId));

    /// <summary>Makes the way back from a later screen lead to this spot of the map.</summary>
    public static void AddBackWithSpot(int eventId, int spotId) =>
        StaticMenu.Instance?.AddBack(OutingMapUtil.GetEventSpotID(eventId, spotId), ScreenType.Acting_OutingMap);

    public override void FromNext(ScreenType screen, Dictionary<string, object?>? args)
    {
        if (args?.GetValueOrDefault(KeyEventId) is int eventId)
            setInitData(eventId, args.GetValueOrDefault(KeySpotId) as int?);
    }

    /// <summary>
    /// The menu keeps a single number for an entry, so event and spot are packed into it: event 12
    /// with spot 3 is stored as 1203 and split here into 12 and 3 again.
    /// </summary>
    public override void FromBack(int enumId) =>
        setInitData(OutingMapUtil.GetEventIdFrom(enumId), OutingMapUtil.GetSpotIdFrom(enumId));

    public override IEnumerator DownloadResource()
    {
        // Must come first, because the paths used below are built from the event's map id.
        OutingMapResourceManager.Instance.Init();
        OutingMapResourceManager.Instance.DownloadResource(TagName);
        AppResourceManager.AssetManager?.WantEarly(OutingMapResourceManager.Instance.PrefabPathData.Path_OutingSpotSel_Map);
        foreach (var place in OutingMapResourceManager.Instance.ImgPathData.Path_OutingSpot_OutingSpot)
            AppResourceManager.AssetManager?.WantEarly(place);
        if (IsTutorial)
            TutorialMainManager.DownloadResource();
        yield return null;
    }

    public override IEnumerator Init()
    {
        // The dialogs of an earlier visit are gone, however it ended.
        OutingMapDialogManager.deleteInstance();
        var paths = OutingMapResourceManager.Instance.PrefabPathData;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        StaticMenu.Instance?.BgOff();
        var map = AppUIManager.CreateInstance(paths.Path_OutingSpotSel_Map, App.UI.D3D, TagName);
        // The texts have to be there before OutingMapMain is made, since its constructor fills the
        // title bar from them.
        yield return SysString.LoadCategory(Categories);
        AppCueSheetManager.addCueSheetList(SysSound.GetOutingSe());
        var panel = AppUIManager.CreateInstance(paths.Path_OutingSpotSel, App.UI.Main, TagName);
        m_outingMapMain = new(map.GetComponent<OutingMapControl3D>()!, panel.GetComponent<OutingMapControlMain>()!);
        setStaticMenu();
        if (!IsTutorial)
            yield break;
        if (TutorialMainManager.Instance is null)
            TutorialMainManager.Create();
        TutorialMainManager.Init();
    }

    public override void UpdateStart() => m_outingMapMain.UpdateStart();

    public override void UnloadResource()
    {
        OutingMapResourceManager.deleteInstance();
        OutingMapDialogManager.deleteInstance();
        AppCueSheetManager.removeCueSheet(SysSound.GetOutingSe().cueSheetName);
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(Categories);
        if (IsTutorial)
            TutorialMainManager.UnloadResource();
    }

    /// <summary>Begins a spot's lesson, unless one is left unfinished.</summary>
    public void NextLessonTop(int program_id, int lesson_id)
    {
        // With lesson 2 of program 5 left unfinished, choosing that same lesson resumes it at
        // once, while choosing lesson 3 asks whether to drop the old one and begin, or to resume
        // the old one instead. With nothing left unfinished the lesson just begins.
        if (ActingUtil.ContinueObject is not { program_id: { } leftProgram, lesson_id: { } leftLesson })
            Begin();
        else if ((leftProgram, leftLesson) == (program_id, lesson_id))
            requestResume(program_id, lesson_id);
        else
            OutingMapDialogManager.Instance.InStopLessonDialog(
                leftProgram, leftLesson, Begin, () => requestResume(leftProgram, leftLesson), TagName);

        void Begin() => onEndScreen(() => nextLesson(program_id, lesson_id, isReturn: false));
    }

    public void NextDigestTop(int program_id, int outing_id, int spot_id) =>
        onEndScreen(() => AppSceneDigest.Next(program_id, outing_id, spot_id));

    private static void requestResume(int program_id, int lesson_id) => SysRequestLesson.Resume(
        program_id, lesson_id, DialogNetworkError.OrTop(() => nextLesson(program_id, lesson_id, isReturn: true)));

    /// <summary>
    /// A resumed lesson goes straight to the game screen, a new one to the lesson's top screen.
    /// </summary>
    private static void nextLesson(int program_id, int lesson_id, bool isReturn) => AppSceneManager.Next(
        isReturn ? ScreenType.Acting_Lesson_Game : ScreenType.Acting_Lesson_Top,
        new("program_id", program_id), new("lesson_id", lesson_id), new("lessonReturnFlag", isReturn));

    private void setInitData(int eventId, int? spotId)
    {
        // An event without a program or a map leaves the properties as they were, and Detour
        // relies on that to notice a failed start.
        if (SysMaster.GetEventObjectPassEventId(eventId) is not { program_id: not null, outing_map_id: not null } outing)
            return;
        SpecifiedSpotId = spotId;
        // Read now, while the current screen can still tell where the player came from;
        // setStaticMenu needs it later.
        m_previousScene = AppScreen.GetScene(AppSceneManager.CurrentScreen);
        OutingMapEventData = new(outing);
        // The guide speaks only in a running event newer than the last one saved, and only while
        // the player has no points in it. With 11 saved, event 12 passes; once 12 is saved, 12 <
        // 12 fails and the guide stays away.
        IsTutorial = !IsEventEnd && OutingMapUtil.LoadAccessedEvent() < eventId
            && SysUser.GetEventObject(eventId) is null or { event_point: 0 };
    }

    private void setStaticMenu()
    {
        if (StaticMenu.Instance is not { } menu)
            return;
        // Someone who arrives from outside the acting scenes has a history that does not lead
        // through this event, so it is replaced by one that goes back to the event's top screen.
        if (m_previousScene != AppSceneType.SceneType.Acting)
        {
            menu.ClearBack();
            menu.AddBack(EventId, ScreenType.Mypage_EventTop);
        }
        // The screens beyond the map replace this entry by one that names a spot.
        menu.AddBack(1);
        menu.SetPageTop(() => onEndScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Main)));
        menu.SetBeginDelegate(() => onEndScreen(menu.Finish));
    }

    private void onEndScreen(Action finishDel)
    {
        AppUICollider.UntilNextScreen(this);
        m_outingMapMain.OnEndScreen(finishDel);
    }
}
