namespace K7.Server.Rules;

/// <summary>The cards a player owns, and what comes with them: characters, the album, backstage stories.</summary>
internal static class Cards
{
    private const int MostOfAMaterial = 999, FewestActors = 6;

    private const int Owned = 1; // in the album; others were only seen

    /// <summary>
    /// How many cards of a kind the player has room for. A present from a newer world may hold one that this world doesn't know.
    /// </summary>
    public static int Room(Call call, int cardId) => call.World.Card(cardId) is not { } card ? 0
        : IsStacked(call, card)
            ? MostOfAMaterial - (Array.Find(call.User.u_card_material ?? [], row => row.card_id == cardId)?.num ?? 0)
            : call.Status.card_max - (call.User.u_card?.Length ?? 0);

    /// <summary>Adds cards of one kind and tells whether the player never had one before.</summary>
    public static bool Add(Call call, int cardId, int num)
    {
        var card = Kind(call, cardId);
        var user = call.User;
        if (IsStacked(call, card))
            Rows.Open(ref user.u_card_material, row => row.card_id, new() { card_id = cardId }).num += num;
        else
        {
            // One bit of the option for each rarity locks what comes in.
            var locked = (user.u_option?.auto_card_lock_bit ?? 0) >> (card.rarity - 1) & 1;
            user.u_card = [.. user.u_card ?? [], .. Enumerable.Range(0, num).Select(_ => new UCardObject
            {
                card_no = ++call.Hidden.last_card_no, card_id = cardId, card_level = 1, star_level = 1, favorite_flag = locked,
            })];
        }
        return Meet(call, card);
    }

    public static MCardObject Kind(Call call, int cardId) =>
        call.World.Card(cardId) ?? throw new InvalidOperationException($"There is no card {cardId}.");

    public static CharaKind CharaOf(Call call, int cardId) =>
        (CharaKind)(call.World.Chara(Kind(call, cardId).chara_id)?.chara_type ?? 0);

    /// <summary>Some characters only exist to be fed to others or sold.</summary>
    public static bool IsMaterial(Call call, MCardObject card) => CharaOf(call, card.card_id) >= CharaKind.ExpOthers;

    /// <summary>Those that are fed to others are counted, not kept one by one.</summary>
    public static bool IsStacked(Call call, MCardObject card) =>
        CharaOf(call, card.card_id) is CharaKind.ExpOthers or CharaKind.SkillOthers;

    /// <summary>The player's card with this number, or a refusal.</summary>
    public static UCardObject Find(Call call, long cardNo) =>
        Array.Find(call.User.u_card ?? [], card => card.card_no == cardNo)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such card.");

    /// <summary>
    /// The same for a card that is to grow or to stand in a deck, which one that is only there to be sold can't.
    /// </summary>
    public static UCardObject FindActor(Call call, long cardNo) => Actor(call, Find(call, cardNo));

    public static UCardObject Actor(Call call, UCardObject card) =>
        IsMaterial(call, Kind(call, card.card_id)) ? throw new Refusal(enStatusCode.BadRequest, "That card is no actor.") : card;

    /// <summary>
    /// After cards have left the troupe: enough actors must be left, and battle decks do without those who are gone.
    /// </summary>
    public static void CloseRanks(Call call)
    {
        var left = call.User.u_card ?? [];
        if (left.Count(card => !IsMaterial(call, Kind(call, card.card_id))) < FewestActors)
            throw new Refusal(enStatusCode.Conflict, "Too few actors would be left.");
        foreach (var deck in call.User.u_deck_battle ?? [])
            (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
                (Kept(deck.card_no_1), Kept(deck.card_no_2), Kept(deck.card_no_3), Kept(deck.card_no_4), Kept(deck.card_no_5));

        long? Kept(long? cardNo) => Array.Exists(left, card => card.card_no == cardNo) ? cardNo : null;
    }

    /// <summary>
    /// Takes cards away from the player for good, unless one of them is protected: locked, in a deck, or the one to keep.
    /// </summary>
    public static UCardObject[] Consume(Call call, long keep, long[]? cardNos) =>
        Consume(call, keep, cardNos, ref call.User.u_card);

    public static UCardObject[] Consume(Call call, long keep, long[]? cardNos, ref UCardObject[]? owned)
    {
        var wanted = cardNos ?? [];
        UCardObject[] cards = [.. (owned ?? []).Where(card => wanted.Contains(card.card_no))];
        if (cards.Length != wanted.Length || wanted.Contains(keep))
            throw new Refusal(enStatusCode.BadRequest, "No such cards.");
        if (cards.Any(card => card.favorite_flag == 1 || IsInDeck(call, card.card_no)))
            throw new Refusal(enStatusCode.Conflict, "A card is protected.");
        if (cards.Length > 0)
            owned = [.. owned!.Except(cards)];
        return cards;
    }

    /// <summary>Takes material cards out of the player's stock.</summary>
    public static void TakeMaterial(Call call, int cardId, long num)
    {
        var stock = Array.Find(call.User.u_card_material ?? [], row => row.card_id == cardId);
        if (num < 0 || num > (stock?.num ?? 0))
            throw new Refusal(enStatusCode.NotEnoughItem);
        if (stock is not null && (stock.num -= (int)num) == 0)
            call.User.u_card_material = [.. call.User.u_card_material!.Where(row => row != stock)];
    }

    public static int IntimacyWith(Call call, int cardId)
    {
        var group = Kind(call, cardId).bloom_group_id;
        return Array.Find(call.User.u_card_intimacy ?? [], row => row.bloom_group_id == group)?.intimacy ?? 0;
    }

    public static int RoomForIntimacy(Call call, int cardId) => Math.Max(0,
        CardGrowth.IntimacyMax(call.Rules.card, Kind(call, cardId).rarity) - IntimacyWith(call, cardId));

    /// <summary>Raises the intimacy that all cards of a bloom group share, which may open backstage stories.</summary>
    public static void AddIntimacy(Call call, MCardObject card, int points)
    {
        var most = CardGrowth.IntimacyMax(call.Rules.card, card.rarity);
        UCardIntimacyObject row = Rows.Open(ref call.User.u_card_intimacy, row => row.bloom_group_id,
            new() { bloom_group_id = card.bloom_group_id });
        row.intimacy = Math.Clamp(row.intimacy + points, row.intimacy, Math.Max(row.intimacy, most));
        foreach (var entry in call.User.u_card_album ?? [])
        {
            if (entry.get_type == Owned && Kind(call, entry.card_id) is var kind && kind.bloom_group_id == card.bloom_group_id)
                Stories.OpenBackstage(call, kind);
        }
    }

    /// <summary>
    /// Whether a card stands in a deck, where it can neither be sold nor fed to others. Battle decks don't count.
    /// </summary>
    public static bool IsInDeck(Call call, long cardNo)
    {
        var user = call.User;
        return (user.u_deck_lesson ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5))
            || (user.u_deck_performance ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5))
            || (user.u_deck_favorite ?? []).Any(deck =>
                Has(deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6))
            || (user.u_deck_workspot ?? []).Any(deck => Has(deck.card_no_1, deck.card_no_2));

        bool Has(params ReadOnlySpan<long?> slots) => slots.Contains(cardNo);
    }

    public static IEnumerable<MCardObject> EverOwned(Call call) => (call.User.u_card_album ?? [])
        .Where(entry => entry.get_type == Owned).Select(entry => call.World.Card(entry.card_id)).OfType<MCardObject>();

    /// <summary>Notes a card in the album and opens what its first one opens. Tells whether it was the first.</summary>
    public static bool Meet(Call call, MCardObject card)
    {
        var user = call.User;
        var entry = Rows.Open(ref user.u_card_album, row => row.card_id,
            new() { card_id = card.card_id, new_flag = 1 });
        if (entry.get_type == Owned)
            return false;
        entry.get_type = Owned;
        if (CharaOf(call, card.card_id) == CharaKind.Main)
            Rows.Open(ref user.u_chara, row => row.chara_id, new UCharaObject { chara_id = card.chara_id });
        Stories.OpenBackstage(call, card);
        return true;
    }
}
