namespace K7.Server.Rules;

/// <summary>The steps of the main tutorial that clients take without telling the server, which it sees by what they do.</summary>
internal static class Tutorial
{
    public const int AtScout = 6, Scouted = 7, InLesson = 13, LessonOver = 14, AtWork = 17, WorkOver = 18, End = 20;

    /// <summary>The step after the main story's first act's episodes, by episode.</summary>
    private static readonly int[] AfterEpisode = [0, 0, 4, 5, 6, 9, 10, 11];

    /// <summary>
    /// Notes a step, unless the player is further or through. Replies never show it: clients count on by themselves.
    /// </summary>
    public static void Reach(Call call, int step)
    {
        if (call.User.main_tutorial_clear_flag == 0) call.User.main_tutorial_id = Math.Max(call.User.main_tutorial_id, step);
    }

    public static void ReadEpisode(Call call, int actId, int episodeId)
    {
        if (actId == 1 && episodeId > 1 && episodeId < AfterEpisode.Length) Reach(call, AfterEpisode[episodeId]);
    }
}
