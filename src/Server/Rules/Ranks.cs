using K7.Server.Players;
using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>The player's rank and what it opens.</summary>
internal static class Ranks
{
    /// <summary>
    /// The player's experience may be worth a higher rank than theirs: the world's ranks have changed, or a lesson was left before
    /// the turn that would have told it. Home tells of it, and of what the ranks in between bring.
    /// </summary>
    public static void CatchUp(Call call)
    {
        // The story counts from a rank that may have become cheaper since the player passed it.
        if (call.World.Rank(Stories.ExperienceRank) is { } threshold)
            call.Status.story_exp = Math.Max(call.Status.story_exp, call.Status.player_exp - threshold.exp);
        var before = call.Status.player_rank;
        var experience = checked(call.Status.player_exp + call.Hidden.waiting_exp);
        if (RankLadder.RankUps(call.Master.m_player_rank, before, experience) == 0)
            return;
        TellAtHome(call, before, AddExperience(call, 0));
    }

    /// <summary>Home tells of the new rank, unless it is told before, and of any that still waits to be told.</summary>
    public static void TellAtHome(Call call, int before, RankGain gain)
    {
        var notices = Notices.Of(call);
        if (notices.rank_replace_reward is { } waiting)
            Goods.Join(waiting, gain.Rewards);
        else
            (notices.rank_replace_old_rank, notices.rank_replace_reward) = (before, gain.Rewards);
    }

    /// <summary>
    /// A lesson's last turn has told of its new rank. One from a lesson that was ended early may have waited before, and still does.
    /// </summary>
    public static void BeTold(Call call, LessonRun? run)
    {
        if (run is { old_rank: > 0 and var rank } && rank == Notices.Of(call).rank_replace_old_rank)
            BeTold(call);
    }

    public static void BeTold(Call call)
    {
        var notices = Notices.Of(call);
        (notices.rank_replace_old_rank, notices.rank_replace_reward) = (0, null);
    }

    /// <summary>
    /// Adds experience while a new rank would interrupt. What would reach the next one waits until a rank can be told.
    /// </summary>
    public static void Approach(Call call, long experience)
    {
        var (hidden, status) = (call.Hidden, call.Status);
        var all = checked(hidden.waiting_exp + experience);
        var room = RankLadder.Step(call.Master.m_player_rank, status.player_rank) is var (_, next)
            ? Math.Max(0, next - 1 - status.player_exp) : all;
        var now = Math.Min(all, room);
        hidden.waiting_exp = all - now;
        Add(call, now);
    }

    /// <summary>
    /// Adds experience, with any that has waited. Each rank reached fills LP and SP, and may bring a reward and open stories,
    /// programs and work spots.
    /// </summary>
    public static RankGain AddExperience(Call call, long experience)
    {
        var gain = new RankGain();
        var status = call.Status;
        var friendsBefore = call.World.Rank(status.player_rank)?.friend_max ?? 0;
        Add(call, checked(call.Hidden.waiting_exp + experience));
        call.Hidden.waiting_exp = 0;
        var ranks = call.Master.m_player_rank;
        for (var left = RankLadder.RankUps(ranks, status.player_rank, status.player_exp); left > 0; left--)
        {
            status.player_rank++;
            gain.Up = true;
            var reward = Array.Find(call.Rules.rank_rewards ?? [],
                row => row.player_rank == 0 || row.player_rank == status.player_rank);
            gain.Add(Goods.Give(call, reward?.reward, "Rank reward"));
        }
        // Clients measure the highest rank's gauge from where that rank begins, so every lap starts there again.
        var lapped = RankLadder.Lapped(ranks, status.player_exp);
        status.player_exp -= lapped;
        gain.Looped = !gain.Up && lapped > 0;
        if (gain.Up || gain.Looped)
        {
            Stamina.AddLp(call, Math.Max(0, Stamina.LpMax(call) - status.lp));
            Stamina.AddSp(call, Math.Max(0, Stamina.SpMax - status.sp));
        }
        gain.OpenedStory = Stories.OpenReached(call);
        if (gain.OpenedStory)
            Notices.Of(call).story_open_flag = 1;
        if (!gain.Up)
            return gain;
        gain.OpenedProgram = Programs.Open(call);
        gain.OpenedSpot = Programs.OpenSpots(call);
        gain.OpenedFriends = call.World.Rank(status.player_rank)?.friend_max > friendsBefore;
        Titles.Check(call, Deed.Rank, status.player_rank);
        return gain;
    }

    private static void Add(Call call, long experience)
    {
        var status = call.Status;
        var before = status.player_exp;
        status.player_exp = checked(before + experience);
        // Of the experience that crosses the rank, only what lies beyond counts for the story.
        if (call.World.Rank(Stories.ExperienceRank) is { } threshold)
            status.story_exp += Math.Max(0, status.player_exp - Math.Max(before, threshold.exp));
    }
}
