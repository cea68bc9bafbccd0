using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>The cards a player owns, and what comes with them: characters, the album, backstage stories.</summary>
internal static class Cards
{
    private const int MostOfAMaterial = 9999;

    // Characters of these types only exist to be fed to others or sold. Their cards are counted, not kept one by one.
    private const int FirstMaterialType = 4;

    private const int MainCharacter = 1;

    /// <summary>Adds cards of one kind and tells how many found room.</summary>
    /// <param name="newFlag">1 when the player never had one.</param>
    public static int Add(Call call, int cardId, int num, out int newFlag)
    {
        MCardObject card = call.World.Card(cardId) ?? throw new InvalidOperationException($"There is no card {cardId}.");
        UserObject user = call.User;
        var entry = new UCardAlbumObject { card_id = cardId, new_flag = 1 };
        newFlag = Rows.Open(ref user.u_card_album, row => row.card_id, entry) is { get_type: 1 } ? 0 : 1;
        int kept;
        if (IsMaterial(call, card))
        {
            UCardMaterialObject stock = Rows.Open(ref user.u_card_material, row => row.card_id, new() { card_id = cardId });
            kept = Math.Clamp(MostOfAMaterial - stock.num, 0, num);
            stock.num += kept;
        }
        else
        {
            kept = Math.Clamp(call.Status.card_max - (user.u_card?.Length ?? 0), 0, num);
            // One bit of the option for each rarity locks what comes in.
            int locked = (user.u_option?.auto_card_lock_bit ?? 0) >> (card.rarity - 1) & 1;
            user.u_card = [.. user.u_card ?? [], .. Enumerable.Range(0, kept).Select(_ => new UCardObject
            {
                card_no = ++call.Hidden.last_card_no, card_id = cardId, card_level = 1, star_level = 1, favorite_flag = locked,
            })];
        }
        if (kept > 0) Meet(call, card);
        return kept;
    }

    public static bool IsMaterial(Call call, MCardObject card) => call.World.Chara(card.chara_id)?.chara_type >= FirstMaterialType;

    /// <summary>The player's card with this number, or a refusal.</summary>
    public static UCardObject Owned(Call call, long cardNo) =>
        Array.Find(call.User.u_card ?? [], card => card.card_no == cardNo) ?? throw new Refusal(enStatusCode.BadRequest, "No such card.");

    /// <summary>Takes material cards out of the player's stock.</summary>
    public static void TakeMaterial(Call call, int cardId, long num)
    {
        UCardMaterialObject? stock = Array.Find(call.User.u_card_material ?? [], row => row.card_id == cardId);
        if (num < 0 || num > (stock?.num ?? 0)) throw new Refusal(enStatusCode.NotEnoughItem);
        if (stock is not null) stock.num -= (int)num;
    }

    /// <summary>Whether a card stands in a deck, where it can neither be sold nor fed to others.</summary>
    public static bool IsInDeck(Call call, long cardNo)
    {
        UserObject user = call.User;
        return (user.u_deck_lesson ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5))
            || (user.u_deck_performance ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5))
            || (user.u_deck_battle ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5))
            || (user.u_deck_favorite ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6))
            || (user.u_deck_workspot ?? []).Any(deck => Has(deck.card_no_1, deck.card_no_2));

        bool Has(params ReadOnlySpan<long?> slots) => slots.Contains(cardNo);
    }

    // What the first card of its kind opens.
    private static void Meet(Call call, MCardObject card)
    {
        UserObject user = call.User;
        Rows.Open(ref user.u_card_album, row => row.card_id, new() { card_id = card.card_id }).get_type = 1;
        if (call.World.Chara(card.chara_id) is { chara_type: MainCharacter })
            Rows.Open(ref user.u_chara, row => row.chara_id, new UCharaObject { chara_id = card.chara_id });
        Stories.OpenBackstage(call, card);
    }
}
