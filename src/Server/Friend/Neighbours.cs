using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Friend;

/// <summary>
/// The other players, whom the server plays. They take a few minutes to say yes to a request, now and then ask somebody
/// themselves, and give their friends flowers.
/// </summary>
internal static class Neighbours
{
    public const int FlowerPoints = 10, SupportPoints = 5;

    private const int Guests = 10, MostAsking = 5;
    private static readonly TimeSpan TimeToAnswer = TimeSpan.FromMinutes(5);

    public static Neighbour? Find(Call call, uint playerId) =>
        Array.Find(call.Rules.neighbours ?? [], neighbour => neighbour.player_id == playerId);

    public static FriendTie? TieTo(Call call, uint playerId) =>
        Array.Find(call.Hidden.friends ?? [], tie => tie.player_id == playerId);

    public static int Count(Call call, FriendKind kind) => (call.Hidden.friends ?? []).Count(tie => tie.kind == (int)kind);

    public static bool HasRoom(Call call) =>
        Count(call, FriendKind.Friend) < (call.World.Rank(call.Status.player_rank)?.friend_max ?? 0);

    public static void Befriend(Call call, FriendTie tie)
    {
        (tie.kind, tie.date, tie.new_flag) = ((int)FriendKind.Friend, ServerClock.Text(call.Now), 1);
        Missions.Count(call, Deed.Friend);
    }

    /// <summary>Lets those answer who have had the time to.</summary>
    public static void Answer(Call call)
    {
        foreach (FriendTie tie in call.Hidden.friends ?? [])
        {
            if (tie.kind != (int)FriendKind.Asked || ServerClock.Parse(tie.date) + TimeToAnswer > call.Now || !HasRoom(call))
                continue;
            Befriend(call, tie);
            Notices.Of(call).friend_flag = 1;
        }
    }

    /// <summary>What the others do each day.</summary>
    public static void BeginDay(Call call)
    {
        HiddenState hidden = call.Hidden;
        int friends = Count(call, FriendKind.Friend), supports = call.Dice.Next(friends + 1);
        hidden.friend_flower_count += friends;
        hidden.friend_support_count += supports;
        hidden.friend_point_gain += friends * FlowerPoints + supports * SupportPoints;

        Neighbour[] strangers = [.. (call.Rules.neighbours ?? []).Where(neighbour => TieTo(call, neighbour.player_id) is null)];
        if (strangers.Length == 0 || Count(call, FriendKind.Asking) >= MostAsking) return;
        uint asking = call.Dice.Pick(strangers).player_id;
        Rows.Open(ref hidden.friends, tie => tie.player_id,
            new() { player_id = asking, kind = (int)FriendKind.Asking, date = ServerClock.Text(call.Now), new_flag = 1 });
        Notices.Of(call).friend_accept_flag = 1;
    }

    /// <summary>All whom the player has such a tie with.</summary>
    public static FriendListObject[] List(Call call, FriendKind kind) => [.. from tie in call.Hidden.friends ?? []
                                                                              where tie.kind == (int)kind
                                                                              let neighbour = Find(call, tie.player_id)
                                                                              where neighbour is not null
                                                                              select Show(call, neighbour, tie)];

    /// <summary>Some whom the player has no tie with.</summary>
    public static FriendListObject[] Suggest(Call call)
    {
        Neighbour[] strangers = [.. (call.Rules.neighbours ?? []).Where(neighbour => TieTo(call, neighbour.player_id) is null)];
        call.Dice.Shuffle(strangers);
        return [.. strangers.Take(Guests).Select(neighbour => Show(call, neighbour, null))];
    }

    public static FriendListObject Show(Call call, Neighbour neighbour, FriendTie? tie) => new()
    {
        player_id = neighbour.player_id,
        public_id = neighbour.public_id,
        player_name = neighbour.player_name,
        self_introduction = neighbour.self_introduction,
        title_id = neighbour.title_id,
        title_id2 = neighbour.title_id2,
        title_id_list = neighbour.title_id2 is { } second ? [neighbour.title_id, second] : [neighbour.title_id],
        player_rank = neighbour.player_rank,
        last_access_date = ServerClock.Text(call.Now.AddHours(-(neighbour.player_id % 20) - 1)),
        friend_in_date = tie?.kind == (int)FriendKind.Friend ? tie.date : null,
        add_friend_point = tie?.kind == (int)FriendKind.Friend ? FlowerPoints : SupportPoints,
        flower_active_flag = tie?.flower_day == call.Today ? 1 : 0,
        new_flag = tie?.new_flag ?? 0,
        deck_favorite = Cards<FriendList.DeckFavorite.DeckFavoriteObject>(neighbour, neighbour.favorite_cards),
        deck_performance = Cards<FriendList.DeckPerformance.DeckPerformanceObject>(neighbour, neighbour.performance_cards),
    };

    private static T[] Cards<T>(Neighbour neighbour, int[]? cardIds) where T : GuestCard, new() =>
        [.. (cardIds ?? []).Select(cardId => new T { card_id = cardId, card_level = neighbour.card_level, star_level = 1 })];
}
