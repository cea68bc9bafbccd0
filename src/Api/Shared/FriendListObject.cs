namespace K7.Api.Shared;

/// <summary>Another player, as friend, applicant, guest or supporter.</summary>
public sealed class FriendListObject
{
    public uint player_id; // names the player in requests
    public uint public_id; // shown, and searched for
    public string? player_name;
    public string? self_introduction;
    public int title_id; // first title worn
    public int? title_id2; // second title worn
    public string? in_date; // unused
    public int player_rank;
    public string? last_access_date;
    public string? friend_in_date; // when the two became friends; null when they aren't
    public string? friend_request_passive_in_date; // unused
    public int? add_friend_point; // friend points that choosing this supporter earns
    public int flower_active_flag; // 0 while the player may still send a flower today
    public int new_flag; // other than 0 while new
    public FriendList.DeckFavorite.DeckFavoriteObject[]? deck_favorite; // the leader first, six cards at most
    public FriendList.DeckPerformance.DeckPerformanceObject[]? deck_performance; // three cards: comedy, action, serious
    public int[]? title_id_list; // all titles held
}

public static class FriendList
{
    public static class DeckFavorite
    {
        /// <summary>A card of another player's favourite unit.</summary>
        public sealed class DeckFavoriteObject : GuestCard;
    }

    public static class DeckPerformance
    {
        /// <summary>A card another player lends to performances.</summary>
        public sealed class DeckPerformanceObject : GuestCard;
    }
}
