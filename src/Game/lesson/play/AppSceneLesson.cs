/*
 * Prepares a lesson, keeps its state and takes it down again. FromNext takes the ids, the unit and
 * the hash from the arguments and the stored answers; DownloadResource then fetches what that cast
 * and program need, and Init creates the parts and gathers the cast. The order matters, as the
 * plan, the unit's cards and the paths all follow from what FromNext has set. The nested classes
 * of LessonMain read this state through their Scene and write some of it, such as the place of the
 * touch prompt. UnloadResource releases everything held under the scene's tag.
 */
using System.Collections;
using System.Globalization;
using Category = K7.Game.FixedStringAppCategory.ID;
using Kind = K7.Game.Sys.ProgramType;

namespace K7.Game;

/// <summary>
/// A lesson under way, just begun or taken up again. The server decides every turn; this scene sets the stage and holds what
/// lasts for the whole lesson, and <see cref="LessonMain"/> plays it.
/// </summary>
public sealed class AppSceneLesson : AppScene<AppSceneLesson>
{
    /// <summary>
    /// Groups what the scene downloads, loads and creates, so that a single ReleaseTags call in
    /// UnloadResource can let go of it. Whatever is loaded under another tag has to be released
    /// separately.
    /// </summary>
    public const string TagName = "Lesson";
    public const string Templates = "Prefab/UI/LessonMain/";

    /// <summary>A page has a doodle when a draw from 1 to 99 stays below this.</summary>
    public const int SetActiveGraffitiCount = 35;

    /// <summary>How much lower than elsewhere a touch is asked for, below the feet of whoever stands in front.</summary>
    private const float BelowFeet = -34;

    private const string PathChr = "Prefab/3D/LessonMain/Lesson_Chr.prefab";
    private const string PathTouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";

    /// <summary>
    /// Init loads and UnloadResource unloads by this same array, which keeps the two in step when a
    /// category is added.
    /// </summary>
    private static readonly Category[] Texts =
    [
        Category.LessonMain, Category.D_Lesson, Category.D_Mission, Category.LessonUnitSel, Category.D_Rival,
        Category.D_RivalText, Category.D_Event, Category.Event,
    ];

    /// <summary>
    /// What is fetched whatever the program and cast. The cut-ins of all three forms are among it,
    /// though CreateParts makes only those that the plan's form calls for.
    /// </summary>
    private static readonly string[] Always =
    [
        LessonBg.PathPicture, LessonDialogs.PathGem, "Prefab/UI/CardIcon/CardIcon.prefab",
        Templates + "LessonMain.prefab", Templates + "LessonMain_Result.prefab", Templates + "LessonMain_TapArea.prefab",
        Templates + "LessonMain_EvCutin.prefab", Templates + "LessonMain_EtudeCutin.prefab",
        Templates + "LessonMain_OutingCutin.prefab", Templates + "LessonMain_Rival.prefab",
        Templates + "LessonMain_CampResult.prefab", "Prefab/3D/LessonMain/Lesson_Bg.prefab", PathChr, PathTouchScreen,
        "Prefab/Effect/LessonMain/Eff_Tension.prefab", Templates + "DialogContM_Menu.prefab",
        Templates + "DialogContL_Log_Item.prefab", LessonDialogs.PathMissions, LessonMainDataScriptableObject.Path,
        LessonGraffitiDataScriptableObject.Path, LessonMain.LessonFloor.PathFloor,
    ];

    private readonly AppPreGBg m_appPreGBg = new();

    /// <summary>
    /// Set by FromNext alone, together with lessonId. Plan, and all that is read through it,
    /// changes with these two.
    /// </summary>
    public int programId { get; private set; }

    public int lessonId { get; private set; }

    /// <summary>From a return into the lesson until its next turn, the answer to that return is what counts.</summary>
    public bool lessonReturnFlag { get; set; }

    /// <summary>The place of the unit among the player's, from 0.</summary>
    public int lessonUnitNumber { get; private set; }

    /// <summary>What the next request has to show; each answer brings another.</summary>
    public string? hash { get; set; } = "";

    /// <summary>What the unit rehearses, by the name of its stagings.</summary>
    public string Exercise { get; private set; } = "";

    /// <summary>The clear flags of the three missions before this lesson.</summary>
    public int[] missionClearFlags { get; private set; } = [];

    /// <summary>
    /// The ids of the doodles that have already started, filled by graffitiResorceDownload during
    /// Init.
    /// </summary>
    public List<int> GraffitiList { get; } = [];

    public List<partnerSpriteDecal> partnerSpriteDecalList { get; } = [];

    /// <summary>Slot 1 first.</summary>
    public List<unitChrSpriteDecal> unitChrSpriteDecalList { get; } = [];

    /// <summary>
    /// Throws while the list is empty, so it can be read only after GatherCast has run in Init.
    /// </summary>
    public int Lead => unitChrSpriteDecalList[0].cardID;

    public AppCueSheet? lessonSeCueSheet { get; private set; }

    public AppCueSheet? lessonResultCueSheet { get; private set; }

    public SceneObject lessonMain { get; set; } = null!;

    public SceneObject lessonResult { get; set; } = null!;

    public SceneObject tapArea { get; set; } = null!;

    public SceneObject lessonChr { get; set; } = null!;

    public SceneObject touchScreen { get; set; } = null!;

    /// <summary>
    /// This and the cut-ins below may be null: CreateParts fills the cut-ins by the form of the
    /// program, so whoever reads one has to know the form first.
    /// </summary>
    public SceneObject? lessonBg { get; set; }

    public SceneObject? lessonMainEvCutin { get; set; }

    public SceneObject? lessonMainEtudeCutin { get; set; }

    public SceneObject? lessonMainOutingCutin { get; set; }

    public SceneObject? lessonMainRival { get; set; }

    /// <summary>
    /// Built anew at each access, so it can't go stale when the ids change; keep it in a local
    /// where it is needed many times.
    /// </summary>
    public LessonPlan Plan => new(programId, lessonId);

    public MProgramLessonObject masterProgramLessonObject => Plan.Row;

    public UProgramLessonObject? userProgramLessonObject => Plan.Progress;

    public static Api.Lesson.Start.Response.Root? LessonStart => SysRequest.Store.LessonStart;

    public static Api.Lesson.Resume.Response.Root? LessonResume => SysRequest.Store.LessonResume;

    public static Api.Lesson.Step.Response.Root? LessonStep => SysRequest.Store.LessonStep;

    public static Api.Lesson.End.Response.Root? LessonEnd => SysRequest.Store.LessonEnd;

    /// <summary>Whether the event's act that the program leads to is still on.</summary>
    public bool PerformanceLimitedFlag => AppUser.Date < SysRequest.StringToDate(
        SysUser.GetEventProgramObject(programId) is { } act ? act.performance_limited_date
        : SysUser.GetEventEtudeProgramObject(programId) is { } etude ? etude.etude_limited_date
        : SysUser.GetEventOutingProgramObject(programId)?.outing_limited_date);

    /// <summary>
    /// Rests on the ids, so the answer means something only once FromNext has set them.
    /// </summary>
    public override AppScreen.ScreenType? Detour => Plan.Exists ? null : AppScreen.ScreenType.Acting_Main;

    public static void PlayMusic() => AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue4, true);

    public static string RivalPath(MProgramEtudeObject etude) => $"Img/Chr10/Chr10_{etude.boss_resource_string}.png";

    public Kind GetProgramType() => Plan.Type;

    public bool UseSecondCharactor() => Plan.NamesSecond;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Without arguments the ids, the flag and the hash stay as they were.
        if (args is null)
            return;
        // A missing entry and one that isn't an int both become 0.
        programId = args.GetValueOrDefault("program_id") as int? ?? 0;
        lessonId = args.GetValueOrDefault("lesson_id") as int? ?? 0;
        lessonReturnFlag = args.GetValueOrDefault("lessonReturnFlag") is true;
        // The first request has to show the hash of whichever answer led here, that of the return
        // or that of the start. The flag must therefore be set before this line.
        hash = lessonReturnFlag ? LessonResume?.body?.hash : LessonStart?.body?.hash;
        // The server counts units from 1 and the list of units from 0, so unit 3 becomes 2. With
        // no lesson to continue, the number stays unchanged.
        if (ActingUtil.ContinueObject?.use_deck_no is { } deck)
            lessonUnitNumber = deck - 1;
    }

    public override IEnumerator DownloadResource()
    {
        var partners = Plan.Partners();
        var cards = UnitCards().Select(card => SysMaster.GetCardObject(card.card_id)!).ToArray();
        // The pictures follow the cast: an icon and a figure for each partner, two pictures for
        // each card. The high picture is fetched only for characters whom Celebrant counts to the
        // troupe, and rivals only for etudes of this program.
        foreach (var path in (string[])
            [
                .. partners.SelectMany(partner => (string[])[partner.Icon, partner.Figure]),
                .. cards.Select(card => SysPath.GetCard20(card.card_id)),
                .. cards.Select(card => SysPath.GetSdChr(card.card_id)),
                .. partners.Where(partner => Celebrant.IsOfTroupe(partner.CharaId)).Select(partner => partner.High),
                .. cards.Where(card => Celebrant.IsOfTroupe(card.chara_id)).Select(card => SysPath.GetCardMarvel(card.card_id)),
                .. (SysMaster.Instance.m_program_etude ?? []).Where(etude => etude.program_id == programId).Select(RivalPath),
            ])
            download(path);
        foreach (var sheet in (SysSound.CueSheetInfo[])[SysSound.GetLessonSe(), SysSound.GeResultSe(), SysSound.GetRankUpSe()])
            SysDownload.Download(sheet, TagName);
        // Goes with the condition in Init: music is started there only on a return, and needs this
        // sheet then.
        if (lessonReturnFlag)
            SysDownload.Download(SysSound.GetBasicBgm(), TagName);
        foreach (var speaker in partners.Select(partner => partner.CharaId).Concat(cards.Select(card => card.chara_id)))
            SysDownload.Download(SysSound.GetInGameVoice(speaker), TagName);
        SysDownload.Download(Always, TagName);
        SysDownload.CreateRankUp(TagName);
        SysDownload.CreateDialogResult_Petit(TagName);
        // The stagings can't be named before the table of exercises has been read, so they are
        // queued from its callback. The assignment inside the argument also keeps the name for the
        // rest of the lesson.
        yield return DownloadWait.Read<LessonExercises>(LessonExercises.Path, TagName, exercises => SysDownload.Download(
            LessonMain.LessonFloor.Stagings(Exercise = exercises.Of(programId, lessonId)), TagName));
        // Here too the paths stand in a table that has to be read first.
        yield return DownloadWait.Read<FluxEmoIconScriptableObject>(AppSceneDigestMain.FeelingsPath, TagName,
            feelings => SysDownload.Download(feelings.Records.Select(feeling => feeling.filePath), TagName));
        yield return m_appPreGBg.DownloadPreBg(programId, TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.BgOff();
        // Comes before the parts are created, so that texts they look up are there already.
        yield return SysString.LoadCategory(Texts);
        Plan.ShowBackground(m_appPreGBg, TagName);
        CreateParts();
        if (lessonReturnFlag)
            PlayMusic();
        missionClearFlags = Plan.MissionFlags();
        lessonSeCueSheet = AppCueSheetManager.addCueSheetList(SysSound.GetLessonSe());
        lessonResultCueSheet = AppCueSheetManager.addCueSheetList(SysSound.GeResultSe());
        // Needs the table of lines that DownloadResource has fetched, and lessonUnitNumber from
        // FromNext.
        GatherCast();
        yield return graffitiResorceDownload();
        yield return null;
    }

    /// <summary>
    /// Undoes what entering has set up: the static menu's background, turned off in Init, comes
    /// back, and the texts go by the same list. The idle timer is set back here as well, since a
    /// lesson can be left while auto still holds it.
    /// </summary>
    public override void UnloadResource()
    {
        AppIdleTimerDisabled.Off();
        StaticMenu.Instance?.BgOn();
        AppTagManager.ReleaseTags(TagName);
        SysDownload.UnloadCreateRankUp();
        SysString.UnloadCategory(Texts);
    }

    /// <summary>The cards of the unit as they are now, that of slot 1 first.</summary>
    public UCardObject[] UnitCards() =>
        [.. SysUser.Instance.u_deck_lesson![lessonUnitNumber].GetCards().Select(card => SysUser.GetCardObject(card ?? 0)!)];

    private static void download(string path) => AppResourceManager.Download(path, TagName);

    private void CreateParts()
    {
        (lessonMain, lessonResult, tapArea) = (Create("LessonMain"), Create("LessonMain_Result"), Create("LessonMain_TapArea"));
        AppUIManager.CreateInstance(LessonMain.LessonFloor.PathFloor, App.UI.D3D, TagName);
        lessonChr = AppUIManager.CreateInstance(PathChr, App.UI.D3D, TagName);
        touchScreen = AppUIManager.CreateInstance(PathTouchScreen, App.UI.Fore, TagName);
        // LessonExits.LeaveAtTap moves it back to zero for the end of a turn that leads away.
        touchScreen.LocalPosition = new(0, BelowFeet, 0);
        // One form at most applies. An etude needs two parts, since its rival enters after the
        // cut-in; for any other form the nullable parts stay null.
        if (Plan.Traits.Acts == ActForm.Etude)
            (lessonMainEtudeCutin, lessonMainRival) = (Create("LessonMain_EtudeCutin"), Create("LessonMain_Rival"));
        else if (Plan.Traits.Acts == ActForm.Outing)
            lessonMainOutingCutin = Create("LessonMain_OutingCutin");
        else if (Plan.Traits.Acts == ActForm.Passing)
            lessonMainEvCutin = Create("LessonMain_EvCutin");

        static SceneObject Create(string name) => AppUIManager.CreateInstance(Templates + name, App.UI.Main, TagName);
    }

    private void GatherCast()
    {
        var lines = AppResourceManager.Load<LessonMainDataScriptableObject>(LessonMainDataScriptableObject.Path, TagName);
        // Closeness to partners comes from the progress in this lesson, and is 0 where there is
        // none yet; closeness to the unit's members comes from their cards below.
        foreach (var partner in Plan.Partners())
            partnerSpriteDecalList.Add(new(partner, lines) { crosenessValue = userProgramLessonObject?.learning ?? 0 });
        // Index counts from 0 and slots from 1, so the first card gets slot 1 and is the one that
        // Lead reads.
        foreach (var (i, card) in UnitCards().Index())
            unitChrSpriteDecalList.Add(new(i + 1, card, lines) { crosenessValue = SysUser.GetIntimacy(card.card_no) });
    }

    private IEnumerator graffitiResorceDownload()
    {
        var table = AppResourceManager.Load<LessonGraffitiDataScriptableObject>(LessonGraffitiDataScriptableObject.Path, TagName);
        // Without the table there is nothing to go through, and the lesson simply has no doodles.
        foreach (var doodle in table?.argDataList ?? [])
        {
            // A start that can't be read is skipped like one still to come; a start equal to the
            // present date counts. The invariant culture makes the result independent of the
            // device's language.
            if (!DateTime.TryParse(doodle.startTime, CultureInfo.InvariantCulture, out var from) || from > AppUser.Date)
                continue;
            download(LessonMain.getGraffitiPath(doodle.resourceID));
            GraffitiList.Add(doodle.resourceID);
        }
        // Waits for every download in progress, not just the doodles, so Init doesn't end while
        // one is still running.
        while (AppResourceManager.IsDownload)
            yield return null;
    }

    /// <summary>Somebody who teaches or joins in, and is not of the unit.</summary>
    public sealed class partnerSpriteDecal(LessonPlan.Partner partner, LessonMainDataScriptableObject? lines)
        : LessonCharacter(partner.Position, partner.CharaId, partner.Figure, lines)
    {
        public override string High { get; } = partner.High;
    }

    /// <summary>A member of the unit, with their card as it was on entering.</summary>
    public sealed class unitChrSpriteDecal(int slot, UCardObject card, LessonMainDataScriptableObject? lines)
        : LessonCharacter(slot, SysMaster.GetCardObject(card.card_id)!.chara_id, SysPath.GetCard20(card.card_id), lines)
    {
        public override string High { get; } = SysPath.GetCardMarvel(card.card_id);

        /// <summary>
        /// This and the values below are worked out once, when the member is created. A level
        /// gained in the lesson doesn't change them, so before and after can be compared with
        /// UnitCards, which reads the cards anew.
        /// </summary>
        public int cardID { get; } = card.card_id;

        public int ultimate { get; } = card.ultimate;

        public string chrByName { get; } = SysString.GetD_CardName(SysMaster.GetCardObject(card.card_id)!.card_name_id);

        public int chrLevel { get; } = card.card_level;

        public uint chrExp { get; } = card.card_exp;
    }
}
