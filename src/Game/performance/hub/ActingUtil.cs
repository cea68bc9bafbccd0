using static K7.Game.DialogNetworkError;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>What the screens of programs, lessons and acts share. Here: their requests, and the ways between them.</summary>
public static partial class ActingUtil
{
    public const string Key_program_id = "program_id";
    public const string Key_lesson_id = "lesson_id";
    public const string Key_theater_id = "theater_id";
    public const string Key_performance_id = "performance_id";
    public const string Key_etude_id = "etude_id";
    public const string Key_lessonReturnFlag = "lessonReturnFlag";

    /// <summary>The rookie mission after whose reward a player is no rookie any more.</summary>
    public const int TaskRookieClearId = 10;

    public static bool IsRookie => SysUser.GetTaskRookieObject(TaskRookieClearId) is not { receipt_flag: 1 };

    public static void RequestSelectProgram(int program_id, Action<int>? action) =>
        SysRequestActing.SelectProgram(program_id, OrTop(() => action?.Invoke(program_id)));

    /// <summary>Goes on with the unfinished lesson, if there is one.</summary>
    public static void RequestResume(Action? onSuccess)
    {
        if (ContinueObject is { program_id: { } program, lesson_id: { } lesson })
            SysRequestLesson.Resume(program, lesson, OrTop(onSuccess));
    }

    /// <summary>Gives up the unfinished lesson. Only a lesson that the server has ended counts as ended.</summary>
    public static void RequestDestruction(Action? onSuccess) => SysRequestLesson.Destruction(OrTop(onSuccess));

    public static void RequestNextTutorial(Action? onSuccess) =>
        SysRequestTutorial.SetMainTutorialID(SysUser.GetMainTutorialID() + 1, OrTop(onSuccess));

    public static void Next_Acting_Lesson_Top(int program_id, int lesson_id)
    {
        if (SysMaster.GetProgramLessonObjectList(program_id).Exists(lesson => lesson.lesson_id == lesson_id))
            AppSceneActing.CommonAddBack(program_id, lesson_id);
        AppSceneManager.Next(ScreenType.Acting_Lesson_Top, new(Key_program_id, program_id), new(Key_lesson_id, lesson_id));
    }

    public static void Next_Acting_Lesson_Game()
    {
        if (ContinueObject is { program_id: { } program, lesson_id: { } lesson })
            AppSceneManager.Next(ScreenType.Acting_Lesson_Game,
                new(Key_program_id, program), new(Key_lesson_id, lesson), new(Key_lessonReturnFlag, true));
    }

    /// <summary>The same as the action of a dialog's button.</summary>
    public static void Next_Acting_Lesson_Game(SceneObject? go) => Next_Acting_Lesson_Game();

    public static void Next_Acting_Performance_Top(int program_id) => AppSceneManager.Next(ScreenType.Acting_Performance_Top,
        new(Key_program_id, program_id), new(Key_theater_id, SysMaster.GetProgramTheaterObject_01(program_id)?.theater_id ?? 0));

    public static void Next_Acting_Digest_Top(int program_id, int performance_id) => AppSceneManager.Next(
        ScreenType.Acting_Digest_Top, new(Key_program_id, program_id), new(Key_performance_id, performance_id));

    public static void Next_Acting_Etude_Top(int program_id, int etude_id) =>
        AppSceneManager.Next(ScreenType.Acting_Digest_Top, new(Key_program_id, program_id), new(Key_etude_id, etude_id));

    public static void Next_Acting_MypageTop() => AppSceneManager.Next(ScreenType.Mypage_Top);

    public static void Next_RevivalEventSelect() => AppSceneManager.Next(ScreenType.Mypage_RevivalEventSelect);

    public static void Log(string log, string color = "", string title = "")
    {
    }
}
