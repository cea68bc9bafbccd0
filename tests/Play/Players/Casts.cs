using K7.Server;
using K7.Server.Acts;
using K7.Server.Deck;

namespace K7.Play.Players;

/// <summary>Preparations for acts.</summary>
internal static class Casts
{
    /// <summary>All six units for acts hold five different members: the newest cards, with the very newest as the lead.</summary>
    public static void Units(Call call)
    {
        long?[] cards =
        [
            .. call.User.u_card!.OrderByDescending(card => card.card_no)
                .Where(card => call.World.Card(card.card_id)!.skill_star_id is not null)
                .DistinctBy(card => call.World.Card(card.card_id)!.chara_id).Take(5).Select(card => (long?)card.card_no),
        ];
        foreach (var deck in call.User.u_deck_performance!)
            DeckOperations.SetPerformance(call, deck.deck_no, cards);
    }

    /// <summary>The level of an act. At a high one a beginner's unit falls short.</summary>
    public static void Level(Call call, int programId, int number, int level) => Act.Find<Act>(call, programId, number).SetLevel(level);
}
