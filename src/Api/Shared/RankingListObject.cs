namespace K7.Api.Shared;

/// <summary>One player on a page of an event ranking.</summary>
public sealed class RankingListObject
{
    public uint player_id;
    public uint public_id;
    public string? player_name;
    public string? self_introduction;
    public int title_id; // first title worn
    public int? title_id2; // second title worn
    public string? in_date; // unused
    public int player_rank;
    public string? last_access_date; // unused
    public long event_point;
    public uint event_ranking; // the player's place in the ranking
    public RankingList.DeckFavorite.DeckFavoriteObject[]? deck_favorite; // the leader first
    public RankingList.DeckPerformance.DeckPerformanceObject[]? deck_performance; // unused
    public int[]? title_id_list; // unused
}

public static class RankingList
{
    public static class DeckFavorite
    {
        /// <summary>A card of a ranked player's favourite unit.</summary>
        public sealed class DeckFavoriteObject : GuestCard;
    }

    public static class DeckPerformance
    {
        /// <summary>A card a ranked player lends to performances.</summary>
        public sealed class DeckPerformanceObject : GuestCard;
    }
}
