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

    /// <summary>A unit for lessons has nobody in its last slot.</summary>
    public static void Gap(Call call, int unit) => call.User.u_deck_lesson![unit - 1].card_no_5 = null;
}
