namespace K7.Game;

/// <summary>The player's way from rank to rank, and on through the story.</summary>
public static partial class SysUser
{
    /// <summary>The experience missing for the next rank.</summary>
    public static long NeedEXP => RankStep is var (_, to) ? Math.Max(0, to - PlayerExp) : 0;

    /// <summary>How far the player is on the way to the next rank, from 0 to 1.</summary>
    public static float ExpFillAmount => RankStep is var (from, to) ? Fill(PlayerExp, from, to) : 0;

    private static long PlayerExp => Instance.u_status?.player_exp ?? 0;

    /// <summary>
    /// The experience at which the player's rank begins and ends. The highest rank is taken to be as long as the one before it.
    /// </summary>
    private static (long From, long To)? RankStep
    {
        get
        {
            if (SysMaster.GetPlayerRankObject(AppUser.Rank) is not { } rank)
                return null;
            if (SysMaster.GetPlayerRankObject(rank.player_rank + 1) is { } next)
                return (rank.exp, next.exp);
            return SysMaster.GetPlayerRankObject(rank.player_rank - 1) is { } last
                ? (rank.exp, rank.exp + rank.exp - last.exp)
                : null;
        }
    }

    /// <summary>How many ranks the player would rise with so much more experience.</summary>
    public static int GetRankUpNum(int getEXP)
    {
        var ranks = 0;
        if (RankStep is not null)
            while (SysMaster.GetPlayerRankObject(AppUser.Rank + ranks + 1) is { } next && PlayerExp + getEXP >= next.exp)
                ranks++;
        return ranks;
    }

    /// <summary>The story experience missing for the next episode, once the rank no longer opens them.</summary>
    public static long GetNeedExp_2ndStory()
    {
        if (AppUser.Rank < Sys.MaxRankFor1stStory || Instance.u_story_episode is not [.., var latest])
            return 0;
        return SysMaster.GetNextStoryEpisodeObject(latest.act_id, latest.episode_id) is { } next
            ? Math.Max(0, next.story_open_value - (Instance.u_status?.story_exp ?? 0))
            : 0;
    }
}
