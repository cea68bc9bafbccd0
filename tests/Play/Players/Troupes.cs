using K7.Server;
using K7.Server.Deck;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for the troupe's screens.</summary>
internal static class Troupes
{
    private const int Extra = 71010;

    /// <summary>All cards of this kind are at their last level.</summary>
    public static void Ripe(Call call, int cardId)
    {
        var kind = Cards.Kind(call, cardId);
        foreach (var card in call.User.u_card!.Where(card => card.card_id == cardId))
            (card.card_level, card.card_exp) = CardGrowth.After(call.Rules.card, kind, card, uint.MaxValue);
    }

    /// <summary>So many extras, who are of the commonest rarity, join the troupe.</summary>
    public static void Extras(Call call, int count) => Cards.Add(call, Extra, count);

    /// <summary>So many extras wait in the storage.</summary>
    public static void Waiting(Call call, int count)
    {
        var troupe = call.User.u_card!;
        Extras(call, count);
        call.Hidden.card_storage = [.. call.Hidden.card_storage ?? [], .. call.User.u_card!.Except(troupe)];
        call.User.u_card = troupe;
    }

    /// <summary>The newest card becomes a second one of this kind.</summary>
    public static void Twin(Call call, int cardId) => call.User.u_card![^1].card_id = cardId;

    /// <summary>The units for acts are all like the first, which leaves one of a beginner's six actors without a place.</summary>
    public static void Understudied(Call call)
    {
        var first = call.User.u_deck_performance![0];
        foreach (var deck in call.User.u_deck_performance)
            DeckOperations.SetPerformance(
                call, deck.deck_no, first.card_no_1, first.card_no_2, first.card_no_3, first.card_no_4, first.card_no_5);
    }
}
