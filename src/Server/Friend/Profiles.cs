using K7.Server.Players;
using K7.Server.Store;
using K7.Server.World;

namespace K7.Server.Friend;

using Favorite = FriendList.DeckFavorite.DeckFavoriteObject;
using Lent = FriendList.DeckPerformance.DeckPerformanceObject;

/// <summary>What a player is told of others, be they real or neighbours.</summary>
internal static class Profiles
{
    private const int Guests = 10, MostRealGuests = 7, RecentDays = 30;
    private const int IntimacyALevel = 4; // how close neighbours are to their cards

    public static bool IsReal(uint playerId) => playerId >= PlayerStore.FirstPlayerId;

    /// <summary>Null for a number that nobody has, and for the player's own.</summary>
    public static FriendListObject? Show(Call call, uint playerId)
    {
        var row = Neighbours.Find(call, playerId) is { } neighbour ? Of(call, neighbour)
            : playerId != call.User.player_id && Load(call, playerId) is { } player ? Of(call, player) : null;
        if (row is null)
            return null;

        var tie = call.Ties.To(playerId);
        var mine = tie is null ? null : call.Ties.Mine(tie);
        row.friend_in_date = tie is { AreFriends: true } ? ServerClock.Text(tie.Date) : null;
        row.add_friend_point = tie is { AreFriends: true } ? Mailbox.FlowerPoints : Mailbox.SupportPoints;
        row.flower_active_flag = mine?.FlowerDay == call.Today ? 1 : 0;
        row.new_flag = mine is { IsNew: true } ? 1 : 0;
        return row;
    }

    public static FriendListObject? Search(Call call, uint publicId) => Show(call,
        Array.Find(call.Rules.neighbours ?? [], neighbour => neighbour.public_id == publicId)?.player_id
        ?? Convert.ToUInt32(call.Server.Store.Read(database =>
            database.Value("SELECT player_id FROM player WHERE public_id = $1", publicId) ?? 0)));

    /// <summary>All whom the player has such a tie with.</summary>
    public static FriendListObject[] List(Call call, FriendKind kind) => Show(call, call.Ties.All(kind).Select(call.Ties.Other));

    /// <summary>
    /// Some whom the player has no tie with, and who could become friends: real players who were here lately, then neighbours.
    /// </summary>
    public static FriendListObject[] Suggest(Call call)
    {
        var neighbours = Array.FindAll(Neighbours.Strangers(call), neighbour => neighbour.days_away < RecentDays);
        call.Dice.Shuffle(neighbours);
        return Show(call, Visitors(call).Concat(neighbours.Select(neighbour => neighbour.player_id))
            .Where(id => HasRoom(call, id)).Take(Guests));
    }

    /// <summary>Whoever comes home can be suggested to others.</summary>
    public static void NoteVisit(Call call) =>
        call.Changes.Add(new("INSERT OR REPLACE INTO visit (player_id, date) VALUES ($1, $2)", call.User.player_id, call.Now.Ticks));

    /// <summary>Whether the other one can have one more friend.</summary>
    public static bool HasRoom(Call call, uint playerId) => Neighbours.Find(call, playerId) is { } neighbour
        ? neighbour.full_flag == 0
        : Ties.CountOf(call, playerId, FriendKind.Friend)
            < (call.World.Rank(Load(call, playerId)?.User.u_status?.player_rank ?? 0)?.friend_max ?? 0);

    private static FriendListObject[] Show(Call call, IEnumerable<uint> playerIds) =>
        [.. playerIds.Select(id => Show(call, id)).OfType<FriendListObject>()];

    private static PlayerState? Load(Call call, uint playerId) =>
        IsReal(playerId) && call.Server.Store.LoadPlayer(playerId) is { User.u_status: not null } player ? player : null;

    private static List<uint> Visitors(Call call) => call.Server.Store.Read(database =>
    {
        var found = new List<uint>();
        // A troupe that was left behind when its device took over another has nobody to say yes.
        using var row = database.Query("""
            SELECT player_id FROM visit WHERE date > $1 AND player_id IN (SELECT player_id FROM device) ORDER BY date DESC
            """, call.Now.AddDays(-RecentDays).Ticks);
        while (found.Count < MostRealGuests && row.Read())
        {
            var id = (uint)row.GetInt64(0);
            if (id != call.User.player_id && call.Ties.To(id) is null)
                found.Add(id);
        }
        return found;
    });

    private static FriendListObject Of(Call call, Neighbour neighbour)
    {
        var favorites = Cards<Favorite>(neighbour.favorite_cards);
        var lent = Cards<Lent>(neighbour.performance_cards);
        var leaderId = neighbour.favorite_cards?.FirstOrDefault();
        foreach (var card in favorites.Concat<GuestCard>(lent).Where(card => card.card_id == leaderId))
            card.ultimate = neighbour.ultimate_flag;
        return new()
        {
            player_id = neighbour.player_id,
            public_id = neighbour.public_id,
            player_name = neighbour.player_name,
            self_introduction = neighbour.self_introduction,
            title_id = neighbour.title_id,
            title_id2 = neighbour.title_id2,
            title_id_list = neighbour.titles ?? [neighbour.title_id],
            player_rank = neighbour.player_rank,
            last_access_date = ServerClock.Text(LastSeen(call, neighbour)),
            deck_favorite = favorites,
            deck_performance = lent,
        };

        T[] Cards<T>(int[]? cardIds) where T : GuestCard, new() =>
        [
            .. (cardIds ?? []).Select(cardId => call.World.Card(cardId)!).Select(kind => new T
            {
                card_id = kind.card_id,
                card_level = Math.Min(neighbour.card_level, CardGrowth.MaxLevel(call.Rules.card, kind, 0)),
                star_level = Math.Max(1, Math.Min(neighbour.star_level, call.World.Skills.LeadMax(kind.skill_star_id))),
                specialtraining = neighbour.specialtraining,
                intimacy = Math.Min(IntimacyALevel * neighbour.card_level, CardGrowth.IntimacyMax(call.Rules.card, kind.rarity)),
            }),
        ];
    }

    /// <summary>Whoever has asked the player was here to do so, and so was whoever has said yes.</summary>
    private static DateTime LastSeen(Call call, Neighbour neighbour)
    {
        var usual = call.Now.AddDays(-neighbour.days_away).AddHours(-(neighbour.player_id % 20) - 1);
        var tie = call.Ties.To(neighbour.player_id);
        var came = tie?.Asker.PlayerId == neighbour.player_id ? tie.AskedOn : tie is { AreFriends: true } ? tie.Date : usual;
        return came > usual ? came : usual;
    }

    private static FriendListObject Of(Call call, PlayerState player)
    {
        var user = player.User;
        var deck = user.u_deck_favorite?.FirstOrDefault() ?? new();
        long?[] places = [deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6];
        return new()
        {
            player_id = user.player_id,
            public_id = user.public_id,
            player_name = user.player_name,
            self_introduction = user.self_introduction,
            title_id = user.title_id,
            title_id2 = user.title_id2,
            title_id_list = [.. (user.u_title ?? []).Select(title => title.title_id)],
            player_rank = user.u_status!.player_rank,
            last_access_date = ServerClock.Text(new DateTime(player.Hidden.status_time * TimeSpan.TicksPerSecond)),
            deck_favorite = [.. places.Select(Owned).OfType<UCardObject>().Select(As<Favorite>)],
            deck_performance = [.. Enumerable.Range(1, 3).Select(Lead).OfType<UCardObject>().Select(As<Lent>)],
        };

        UCardObject? Owned(long? cardNo) => Array.Find(user.u_card ?? [], card => card.card_no == cardNo);

        // The first three performance decks stand for the three attributes.
        UCardObject? Lead(int attribute) =>
            Owned(Array.Find(user.u_deck_performance ?? [], row => row.deck_no == attribute)?.card_no_1)
            ?? user.u_card?.MaxBy(card => Values(card).Of(attribute));

        CardValues Values(UCardObject card) =>
            CardGrowth.Values(call.Rules.card, call.World.Card(card.card_id)!, card.card_level, card.specialtraining);

        T As<T>(UCardObject card) where T : GuestCard, new() => new()
        {
            card_id = card.card_id,
            card_level = card.card_level,
            star_level = card.star_level,
            specialtraining = card.specialtraining,
            ultimate = card.ultimate,
            intimacy = Array.Find(user.u_card_intimacy ?? [],
                row => row.bloom_group_id == call.World.Card(card.card_id)?.bloom_group_id)?.intimacy ?? 0,
        };
    }
}
