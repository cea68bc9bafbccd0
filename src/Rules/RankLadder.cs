namespace K7.Rules;

/// <summary>The player's way from rank to rank. The ranks ascend without a gap.</summary>
public static class RankLadder
{
    /// <summary>
    /// The experience at which a rank begins and ends. The highest rank is taken to be as long as the one before it.
    /// </summary>
    public static (long From, long To)? Step(ReadOnlySpan<MPlayerRankObject> ranks, int rank)
    {
        if (Find(ranks, rank) is not { exp: var from })
            return null;
        if (Find(ranks, rank + 1) is { } next)
            return (from, next.exp);
        return Find(ranks, rank - 1) is { } last ? (from, from + from - last.exp) : null;
    }

    /// <summary>How many ranks a player rises who has so much experience in all.</summary>
    public static int RankUps(ReadOnlySpan<MPlayerRankObject> ranks, int rank, long exp)
    {
        var risen = 0;
        while (Find(ranks, rank + risen + 1) is { } next && exp >= next.exp)
            risen++;
        return risen;
    }

    /// <summary>The experience in the whole lengths of the highest rank that a player has gone.</summary>
    public static long Lapped(ReadOnlySpan<MPlayerRankObject> ranks, long exp) =>
        ranks is [.., var top] && exp >= top.exp && Step(ranks, top.player_rank) is var (from, to) && to > from
            ? (exp - from) / (to - from) * (to - from)
            : 0;

    private static MPlayerRankObject? Find(ReadOnlySpan<MPlayerRankObject> ranks, int rank)
    {
        foreach (var row in ranks)
            if (row.player_rank == rank)
                return row;
        return null;
    }
}
