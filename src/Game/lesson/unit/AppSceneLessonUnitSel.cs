/*
 * Takes a program and a lesson from the screen before, loads what the choice of a unit needs, and
 * hands the running of it to LessonUnitSelMain. FromNext has to come first, since Plan is built
 * from the two IDs it stores and Detour, DownloadResource and Init all read it. Init then creates
 * the screen that UpdateStart sets in motion. UnloadResource undoes what is still unsaved in the
 * units, brings the menu's background back and releases all that was loaded under TagName.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>Where every lesson begins: the player sees who teaches it, chooses a unit, and starts.</summary>
public sealed class AppSceneLessonUnitSel : AppScene<AppSceneLessonUnitSel>
{
    public const string TagName = "LessonUnitSel";
    public const string PathMain = "Prefab/UI/LessonUnitSel/LessonUnitSel.prefab";
    public const string PathPage = "Prefab/UI/LessonUnitSel/LessonUnitSel_Unit_Item.prefab";

    public static readonly Category[] Texts =
        [Category.LessonUnitSel, Category.D_Lesson, Category.LessonMain, Category.D_Mission, Category.Event];

    private const TutorialSubDef.ScreenType Help = TutorialSubDef.ScreenType.Acting_help;

    private readonly AppPreGBg m_appPreGBg = new();
    private readonly TutorialSubManager m_subTutorial = new(Help, TagName);
    /// <summary>
    /// Whether the help still has to be reported. DownloadResource asks for it, and the callback
    /// given in SubTutorialIn clears it.
    /// </summary>
    private bool m_isSub;
    private LessonUnitSelMain? lessonUnitSel;

    public int programId { get; private set; }

    public int lessonId { get; private set; }

    /// <summary>
    /// Built anew from the two IDs on each reading, so it can't lag behind them. Init keeps one in
    /// a local and shares it with the screen.
    /// </summary>
    private LessonPlan Plan => new(programId, lessonId);

    /// <summary>
    /// A program and lesson without a plan lead back to the choice of acts instead of opening this
    /// screen.
    /// </summary>
    public override AppScreen.ScreenType? Detour => Plan.Exists ? null : AppScreen.ScreenType.Acting_Main;

    public Sys.ProgramType GetProgramType() => Plan.Type;

    public bool UseSecondCharactor() => Plan.NamesSecond;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // A missing argument, or one that isn't an int, becomes 0.
        programId = args?.GetValueOrDefault("program_id") as int? ?? 0;
        lessonId = args?.GetValueOrDefault("lesson_id") as int? ?? 0;
    }

    public override IEnumerator DownloadResource()
    {
        yield return m_appPreGBg.DownloadPreBg(programId, TagName);
        m_appPreGBg.Want(AppPreGBg.BgType.Lesson, Plan.Company == LessonCompany.Troupe ? Plan.Spot?.spot_id : null);
        // Icon 0 is fetched along with the player's own cards because an empty place in a unit is
        // drawn with card ID 0.
        SysDownload.Download(
        [
            .. (SysUser.Instance.u_card ?? []).Select(card => SysPath.GetCardIcon(card.card_id)), SysPath.GetCardIcon(0),
            .. Plan.Partners().Select(partner => partner.Icon),
            "Prefab/UI/CardIcon/CardIcon.prefab", PathPage, "Prefab/UI/LessonUnitSel/LessonUnitSel_Unit_Item2.prefab", PathMain,
            LessonDialogs.PathMissions, "Prefab/UI/Dialog/DialogContS_Text.prefab",
        ], TagName);
        SysDownload.DialogMemberChange(TagName);
        SysDownload.DialogLPSPEXP(TagName);
        SysDownload.CreateDialogLessonPartner(programId, lessonId, TagName);
        SysDownload.Download(SysSound.GetBasicBgm(), TagName);
        m_isSub = SysRequestTutorial.IsSub(Help);
        m_subTutorial.DownloadResource();
        yield return null;
    }

    public override IEnumerator Init()
    {
        var plan = Plan;
        StaticMenu.Instance?.BgOff();
        plan.ShowBackground(m_appPreGBg, TagName);
        if (plan is { RunningOuting: { } outing, Spot: { } spot })
            AppSceneOutingMap.AddBackWithSpot(outing.event_id, spot.spot_id);
        StaticMenu.Instance?.AddBack(0);
        yield return SysString.LoadCategory(Texts);
        m_subTutorial.Init();
        lessonUnitSel = AppUIManager.CreateInstance(PathMain, App.UI.Main, TagName).GetComponent<LessonUnitSelMain>()!;
        // MainInit reads the plan for its title, cost and stage, so the plan goes in first. The
        // texts were loaded above for the same reason.
        lessonUnitSel.Plan = plan;
        lessonUnitSel.MainInit();
        AppSceneLesson.PlayMusic();
        yield return null;
    }

    public override void UpdateStart() => lessonUnitSel!.StartAnimation();

    public override void UnloadResource()
    {
        lessonUnitSel?.DropEdits(); // also on a way out that doesn't ask the screen
        StaticMenu.Instance?.BgOn();
        AppTagManager.ReleaseTags(TagName);
    }

    /// <summary>Only the first showing is reported.</summary>
    public void SubTutorialIn() => m_subTutorial.In(() => m_isSub = false, m_isSub);
}
