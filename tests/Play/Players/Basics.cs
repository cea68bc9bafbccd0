using K7.Api.Shared;
using K7.Play.Walking;
using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>
/// Preparations that walks of every subject use. They go through the server's own rules, so the player stays a possible one.
/// </summary>
internal static class Basics
{
    /// <summary>Plenty of gems, coins, friend points and of every item, and sixty more cards.</summary>
    public static void Rich(Call call)
    {
        Give(call, ItemType.FreeDiamond, 20_000);
        Give(call, ItemType.Coin, 5_000_000);
        Give(call, ItemType.FriendPoint, 50_000);
        foreach (var item in call.Master.m_item ?? [])
            if (item.item_id > 3) // the first three are the rows of the goods above
                Item(call, item.item_id, 99);
        Cards(call, 60);
    }

    /// <summary>The experience that this rank takes, with all that it opens.</summary>
    public static void Rank(Call call, int rank)
    {
        var row = call.World.Rank(rank) ?? throw new FormatException($"The highest rank is {call.World.TopRank}.");
        Ranks.AddExperience(call, Math.Max(0, row.exp - call.Status.player_exp));
    }

    /// <summary>So many unbloomed cards from all over the world, always the same ones, and room for fifty more.</summary>
    public static void Cards(Call call, int count)
    {
        var kinds = Array.FindAll(call.Master.m_card!, kind => kind.bloom == 0);
        call.Status.card_max = Math.Max(call.Status.card_max, (call.User.u_card?.Length ?? 0) + count + 50);
        for (var i = 0; i < count; i++)
            Card(call, kinds[i * 37 % kinds.Length].card_id);
    }

    public static void Card(Call call, int cardId, int count = 1) => Give(call, ItemType.Card, count, cardId);

    public static void Item(Call call, int itemId, int count = 1) => Give(call, ItemType.OthersItem, count, itemId);

    /// <summary>Any kind of goods, as in "give Coin 500" and "give Music 1 7".</summary>
    public static void Give(Call call, ItemType type, int count, int? id = null) => Goods.Hold(call, Good(type, count, id));

    /// <summary>The same into the present box.</summary>
    public static void Present(Call call, ItemType type, int count, int? id = null) =>
        Presents.Put(call, Good(type, count, id), "From a friend of the house");

    /// <summary>The main story's first episodes are read, whatever the rank.</summary>
    public static void Read(Call call, int episodes)
    {
        foreach (var episode in call.Master.m_story_episode!.Take(episodes))
            Stories.Open(call, episode.act_id, episode.episode_id);
        foreach (var episode in call.User.u_story_episode!.Take(episodes))
            episode.read_flag = 1;
    }

    /// <summary>Any member of the player's records, as in "set u_status.lp 0".</summary>
    public static void Set(Call call, string path, string value) => Values.Set(call.User, path, value);

    private static ItemEventInfoObject Good(ItemType type, int count, int? id) =>
        new() { type = (int)type, num = count, option_id = id };
}
