using K7.Api.User;
using K7.Server;
using K7.Server.Acts;
using K7.Server.Deck;
using K7.Server.Events;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for acts.</summary>
internal static class Casts
{
    /// <summary>All six units for acts hold five different members: the newest cards, with the very newest as the lead.</summary>
    public static void Units(Call call)
    {
        long?[] cards =
        [
            .. Actors(call).OrderByDescending(card => card.card_no)
                .DistinctBy(card => call.World.Card(card.card_id)!.chara_id).Take(5).Select(card => (long?)card.card_no),
        ];
        foreach (var deck in call.User.u_deck_performance!)
            DeckOperations.SetPerformance(call, deck.deck_no, cards);
    }

    /// <summary>
    /// Every card that an event favours or links, at all sorts of levels, skills and trainings. The first three units hold the
    /// five that it favours most, in three orders; the others are drawn by lot.
    /// </summary>
    public static void Company(Call call, int eventId)
    {
        Calendar.CatchUp(call);
        var (boostId, before) = (EventRuns.Find(call, eventId)!.event_boost_id, call.User.u_card!.Length);
        var favoured = call.Master.m_event_boost_card!.Where(row => row.event_boost_id == boostId)
            .DistinctBy(row => call.World.Card(row.card_id)!.bloom_group_id).OrderByDescending(row => row.bonus_event_point);
        foreach (var row in favoured)
            Basics.Card(call, row.card_id);
        foreach (var card in Actors(call))
            (card.card_level, card.star_level, card.specialtraining) =
                (1 + call.Dice.Next(30), 1 + call.Dice.Next(5), call.Dice.Next(4));
        foreach (var deck in call.User.u_deck_performance!)
        {
            var cards = deck.deck_no <= 3 ? call.User.u_card[before..(before + 5)] : Actors(call);
            call.Dice.Shuffle(cards);
            DeckOperations.SetPerformance(call, deck.deck_no, [.. cards.Take(5).Select(card => (long?)card.card_no)]);
        }
    }

    public static void Vacant(Call call, int deckNo) => DeckOperations.SetPerformance(call, deckNo, new long?[5]);

    /// <summary>The level of an act. At a high one a beginner's unit falls short.</summary>
    public static void Level(Call call, int programId, int number, int level) =>
        Act.Find<Act>(call, programId, number).SetLevel(level);

    private static UCardObject[] Actors(Call call) =>
        Array.FindAll(call.User.u_card!, card => call.World.Card(card.card_id)!.skill_star_id is not null);
}
