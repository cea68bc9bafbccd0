using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>The player's rank and what it opens.</summary>
internal static class Ranks
{
    /// <summary>
    /// Adds experience. Each rank reached fills LP and SP, brings a reward and may open stories, programs and work spots.
    /// </summary>
    public static RankGain AddExperience(Call call, long experience)
    {
        var gain = new RankGain();
        UStatusObject status = call.Status;
        int friendsBefore = call.World.Rank(status.player_rank)?.friend_max ?? 0;
        long before = status.player_exp;
        status.player_exp = checked(before + experience);
        status.story_exp += experience;
        while (call.World.Rank(status.player_rank + 1) is { } next && status.player_exp >= next.exp)
        {
            status.player_rank++;
            gain.Up = true;
            RankReward? reward = Array.Find(call.Rules.rank_rewards ?? [],
                row => row.player_rank == 0 || row.player_rank == status.player_rank);
            Goods.Join(gain.Rewards, Goods.Give(call, reward?.reward, "Rank up"));
        }
        if (!gain.Up) gain.Looped = HasLooped(call, before);
        if (gain.Up || gain.Looped)
        {
            Stamina.AddLp(call, Math.Max(0, Stamina.LpMax(call) - status.lp));
            Stamina.AddSp(call, Math.Max(0, Stamina.SpMax - status.sp));
        }
        gain.OpenedStory = Stories.OpenNext(call);
        if (!gain.Up) return gain;
        gain.OpenedProgram = Programs.Open(call);
        gain.OpenedSpot = Programs.OpenSpots(call);
        gain.OpenedFriends = call.World.Rank(status.player_rank)?.friend_max > friendsBefore;
        if (gain.OpenedStory) Notices.Of(call).story_open_flag = 1;
        Titles.Check(call, Deed.Rank, status.player_rank);
        return gain;
    }

    // Beyond the highest rank every step is as long as the last one between two ranks.
    private static bool HasLooped(Call call, long before)
    {
        int top = call.World.TopRank;
        if (call.Status.player_rank < top || call.World.Rank(top) is not { } last || call.World.Rank(top - 1) is not { } previous)
            return false;
        long step = Math.Max(1, last.exp - previous.exp);
        return (call.Status.player_exp - last.exp) / step > (before - last.exp) / step;
    }
}
