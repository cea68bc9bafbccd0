using System.Collections;
using System.Globalization;
using HelpType = K7.Game.TutorialSubDef.ScreenType;
using ScreenType = K7.Game.AppScreen.ScreenType;
using Step = K7.Game.TutorialMainDef.ID;
using TabType = K7.Game.ActingUtil.TabType;

namespace K7.Game;

/// <summary>The scene in which a program is chosen, and then what to do in it: a lesson, an act, an etude or the show.</summary>
public sealed partial class AppSceneActing : AppScene<AppSceneActing>
{
    public const string TagName = "Acting";
    public const string Path_FlyerDefault = "Img/Flyer01/Flyer01_000.png";
    public const string Path_Flyer = "Img/Flyer01/Flyer01_{0:000}.png";
    public const string Path_Flyer_Outing = "Img/Flyer01/Flyer01_Outing.png";
    public const string Path_Flyer_Revival = "Img/Flyer01/Flyer01_Revival.png";
    public const string Format_SpotReleaseRate = "{0}/{1}";
    public const HelpType SubTutorialInMainTutorial = HelpType.Main_Tutorial_Acting_TOP;
    public const HelpType SubTutorialTop = HelpType.Acting_Top;
    public const HelpType SubTutorialWeek = HelpType.Acting_Week;

    private ActingMain m_actingMain = null!;
    private TutorialSubManager? m_subTutorialInMain;
    private TutorialSubManager? m_subTutorialTop;
    private TutorialSubManager? m_subTutorialWeek;
    private int? m_default_program_id;
    private int m_default_lesson_id;
    private TabType m_default_tabType;

    public static DateTime Date => AppUser.Date;

    public static string FlyerOf(int program_id) => SysMaster.GetProgramObject(program_id) is null
        ? Path_FlyerDefault
        : ProgramLook.Of(program_id).Flyer ?? string.Format(CultureInfo.InvariantCulture, Path_Flyer, program_id);

    /// <summary>Lets what is shown go out, and then goes on.</summary>
    public static void EndScreen(Action? finishDel) => Instance?.m_actingMain.EndScreen(finishDel);

    public static void Next_LessonUnitSel(int program_id, int lesson_id) =>
        EndScreen(() => ActingUtil.Next_Acting_Lesson_Top(program_id, lesson_id));

    public static void Next_Mission_Rookie() => EndScreen(() => AppSceneManager.Next(ScreenType.Mypage_Mission_Rookie));

    /// <summary>Makes the way back from a later screen lead to this program, and to this lesson in its list.</summary>
    public static void CommonAddBack(int program_id, int? lesson_id = null) =>
        StaticMenu.Instance?.AddBack(ActingUtil.Packing_ids(program_id, lesson_id), ScreenType.Acting_Main);

    public static void AddBack(int program_id) => CommonAddBack(program_id);

    public override void FromNext(ScreenType screen, Dictionary<string, object?>? args)
    {
        StaticMenu.Instance?.ChangeTicket(CommonHeaderManager.TicketType.Normal);
        m_default_tabType = ActingUtil.GetTabType(screen);
        if (TutorialStep is Step.Acting_Navi_After or Step.Acting_Navi_Growth)
        {
            OpenOn(ActingUtil.TutorialProgramId, ActingUtil.TutorialLessonId);
        }
        else if (args is null or { Count: 0 })
        {
            if (SysUser.TutorialClear && !ActingUtil.IsEventClosed && !AppUser.IsReview)
                m_default_tabType = TabType.Event;
        }
        else if (args.GetValueOrDefault(ActingUtil.Key_program_id) is int program_id)
        {
            OpenOn(program_id, 0);
            if (ActingUtil.IsProgram(program_id))
                ActingUtil.SetHeaderTicket(program_id);
            else
                m_default_program_id = null;
        }
    }

    public override void FromJump(ScreenType screen)
    {
        m_default_tabType = ActingUtil.GetTabType(screen);
        // A tutorial that was broken off here comes back by a jump, and goes on in the mode select.
        if (TutorialStep is Step.Acting_Navi_After or Step.Acting_Navi_Growth)
            OpenOn(ActingUtil.TutorialProgramId, ActingUtil.TutorialLessonId);
    }

    public override void FromBack(int enumId)
    {
        var (program_id, lesson_id) = ActingUtil.UnPacking_ids(enumId);
        OpenOn(program_id, lesson_id);
    }

    public override IEnumerator DownloadResource()
    {
        m_subTutorialInMain = HelpIf(TutorialStep == Step.Acting_Navi_After, SubTutorialInMainTutorial);
        m_subTutorialTop = HelpIf(SysRequestTutorial.IsSub(SubTutorialTop), SubTutorialTop);
        m_subTutorialWeek = HelpIf(SysRequestTutorial.IsSub(SubTutorialWeek), SubTutorialWeek);
        SysDownload.Download(
            [.. SysPath.Prefab.UI.Acting.Paths, Path_FlyerDefault, Path_Flyer_Outing, Path_Flyer_Revival], TagName);
        SysDownload.CreateDialogStopLesson(TagName);
        foreach (var program in SysUser.Instance.u_program ?? [])
            SysDownload.Download(FlyerOf(program.program_id), TagName);
        AppBgmManager.MusicDownload();
        yield break;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.ClearBack();
        m_subTutorialInMain?.Init();
        m_subTutorialTop?.Init();
        m_subTutorialWeek?.Init();
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        yield return SysString.LoadCategory(SysString.Category_AppSceneActing);

        var screen = AppUIManager.CreateInstance(SysPath.Prefab.UI.Acting.Path_Acting, App.UI.Main, TagName);
        if (ActingDialogManager.Instance is null)
            screen.AddComponent<ActingDialogManager>();
        m_actingMain = screen.GetComponent<ActingMain>()!;
        m_actingMain.OnAwake();
        yield return null;
    }

    public override void UpdateStart() =>
        m_actingMain.OnStart(m_default_program_id, m_default_lesson_id, m_default_tabType);

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(SysString.Category_AppSceneActing);
    }

    private static TutorialSubManager? HelpIf(bool isDue, HelpType type)
    {
        var help = isDue ? new TutorialSubManager(type, TagName) : null;
        help?.DownloadResource();
        return help;
    }

    /// <summary>A program that the player doesn't have, or that has closed, leaves it at the list.</summary>
    private void OpenOn(int program_id, int lesson_id)
    {
        if (SysUser.GetProgramObject(program_id) is null
            || SysMaster.GetProgramObject(program_id) is not { show_flag: not 0 } program)
            return;
        (m_default_program_id, m_default_lesson_id) = (program_id, lesson_id);
        m_default_tabType = ActingUtil.GetTabType(program.program_type);
    }
}
