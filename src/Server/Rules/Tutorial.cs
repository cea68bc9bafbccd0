namespace K7.Server.Rules;

/// <summary>The steps of the main tutorial that clients take without telling the server, which it sees by what they do.</summary>
internal static class Tutorial
{
    public const int Prologue = 2, AtScout = 6, Scouted = 7, InLesson = 13, LessonOver = 14, HeardOfPrograms = 15, AtWork = 17,
        WorkOver = 18, HeardOfHome = 19, End = 20;

    /// <summary>The first program's lesson that is there for the tutorial alone.</summary>
    public const int Lesson = 100;

    private const int DaysUntilReview = 30;

    /// <summary>The bits of the helps that home and the programs show to who has none from the guide.</summary>
    private const long HomeHelp = 1 << 1, ProgramsHelp = 1 << 3;

    /// <summary>The step after the main story's first act's episodes, by episode.</summary>
    private static readonly int[] AfterEpisode = [0, 0, 4, 5, 6, 9, 10, 11];

    /// <summary>
    /// Notes a step, unless the player is further or through. Replies never show it: clients count on by themselves.
    /// </summary>
    public static void Reach(Call call, int step)
    {
        if (call.User.main_tutorial_clear_flag == 0)
            call.User.main_tutorial_id = Math.Max(call.User.main_tutorial_id, step);
    }

    public static bool IsAt(Call call, int step) => call.User.main_tutorial_clear_flag == 0 && call.User.main_tutorial_id == step;

    /// <summary>The guide's own help stands for the screen's, which would say the same again.</summary>
    public static void NoteHelp(Call call, int step) => call.User.scene_tutorial_id |= step switch
    {
        HeardOfPrograms => ProgramsHelp,
        HeardOfHome => HomeHelp,
        _ => 0,
    };

    /// <summary>Ends the tutorial, with its present the first time.</summary>
    public static void Finish(Call call)
    {
        if (call.User.main_tutorial_clear_flag == 1)
            return;
        call.User.main_tutorial_clear_flag = 1;
        Goods.Send(call, call.Rules.new_player?.tutorial_gifts, "A gift for the opening");
    }

    /// <summary>
    /// Has the guide show those around again who stayed away for long. To be asked before the day's visit is noted.
    /// </summary>
    public static void OfferReview(Call call)
    {
        var lastVisit = call.Hidden.login_day;
        if (call.User.main_tutorial_clear_flag == 1 && lastVisit > 0
            && lastVisit <= Call.DayNumber(call.Now.AddDays(-DaysUntilReview)))
            Notices.Of(call).review_tutorial_flag = 1;
    }

    public static void ReadEpisode(Call call, int actId, int episodeId)
    {
        if (actId == 1 && episodeId > 1 && episodeId < AfterEpisode.Length)
            Reach(call, AfterEpisode[episodeId]);
    }
}
