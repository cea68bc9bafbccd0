using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for lessons.</summary>
internal static class Pupils
{
    /// <summary>A lesson is mastered so far, and was cleared so often.</summary>
    public static void Learned(Call call, int program, int lesson, int mastery, int clears = 0)
    {
        var progress = Programs.LessonOf(call, program, lesson);
        (progress.learning, progress.clear_count) = (mastery, (uint)clears);
    }

    /// <summary>A lesson is cleared and mastered, with so many of its three missions.</summary>
    public static void Crowned(Call call, int program, int lesson, int missions)
    {
        var progress = Programs.LessonOf(call, program, lesson);
        (progress.learning, progress.clear_count, progress.lesson_clear_flag) = (100, 1, 1);
        (progress.mission1_clear_flag, progress.mission2_clear_flag, progress.mission3_clear_flag) =
            (missions >= 1 ? 1 : 0, missions >= 2 ? 1 : 0, missions >= 3 ? 1 : 0);
    }

    /// <summary>A unit for lessons has nobody in its last slot.</summary>
    public static void Gap(Call call, int unit) => call.User.u_deck_lesson![unit - 1].card_no_5 = null;
}
