namespace K7.Game;

/// <summary>The player's way from rank to rank, and on through the story.</summary>
public static partial class SysUser
{
    /// <summary>The experience missing for the next rank.</summary>
    public static long NeedEXP => RankStep is var (_, to) ? Math.Max(0, to - PlayerExp) : 0;

    /// <summary>How far the player is on the way to the next rank, from 0 to 1.</summary>
    public static float ExpFillAmount => RankStep is var (from, to) ? Fill(PlayerExp, from, to) : 0;

    private static long PlayerExp => Instance.u_status?.player_exp ?? 0;

    private static (long From, long To)? RankStep => RankLadder.Step(Master.m_player_rank, AppUser.Rank);

    /// <summary>How many ranks the player would rise with so much more experience.</summary>
    public static int GetRankUpNum(int getEXP) =>
        RankStep is null ? 0 : RankLadder.RankUps(Master.m_player_rank, AppUser.Rank, PlayerExp + getEXP);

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
