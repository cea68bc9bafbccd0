namespace K7.Game;

/// <summary>What the screens of lessons and acts share: giving up a lesson left in progress, or going on with it.</summary>
public static class ActingUtil
{
    /// <summary>Gives up the lesson in progress. Only a lesson that the server has ended counts as ended.</summary>
    public static void RequestDestruction(Action success) => SysRequestLesson.Destruction(Then(success));

    public static void RequestResume(Action success)
    {
        var lesson = SysUser.Instance.u_continue?.continue_main;
        SysRequestLesson.Resume(lesson?.program_id ?? 0, lesson?.lesson_id ?? 0, Then(success));
    }

    private static Action<enStatusCode> Then(Action success) => status =>
    {
        if (status == enStatusCode.OK)
            success();
        else
            DialogNetworkError.OpenTop(status);
    };
}
