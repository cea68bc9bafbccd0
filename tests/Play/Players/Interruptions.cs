using K7.Api.User;
using K7.Server;
using K7.Server.Players;

namespace K7.Play.Players;

/// <summary>Preparations for a story that comes in the middle of something else.</summary>
internal static class Interruptions
{
    /// <summary>In the middle of a lesson, one of whose short stories waits to be seen.</summary>
    public static void Interrupted(Call call, int program, int lesson, int episode)
    {
        call.Hidden.lesson =
            new LessonRun { program_id = program, lesson_id = lesson, episode_id = episode, cards = new long[5] };
        call.User.u_continue =
            new UContinueObject { continue_main = new() { program_id = program, lesson_id = lesson, use_deck_no = 1 } };
    }
}
