/*
 * Sends the changes a player makes to cards, card storage and decks. Most methods only fill a
 * request body and let the status go straight to the caller's callback. DeckNameChange does more:
 * it holds on to the decks from before the request, and once the reply is in the store it lets
 * KeepCards write the player's unsaved choices over the new decks, before the caller hears of the
 * result.
 */
namespace K7.Game;

/// <summary>The player's cards.</summary>
public static class SysRequestMember
{
    /// <summary>
    /// The deck types are the numbers that DeckNameChange receives and sends as deck_type. Type 3
    /// has no case there: its rename would go out, but no cards would be carried over.
    /// </summary>
    private const int LessonDeck = 1;
    private const int PerformanceDeck = 2;
    private const int FavoriteDeck = 4;
    private const int UltimateItem = 59; // the item that the ultimate evolution uses up

    /// <summary>
    /// The number itself is sent as move_type, so the members can be renamed but not renumbered.
    /// </summary>
    public enum MoveType
    {
        PutAway = 1,
        TakeOut = 2,
    }

    /// <summary>
    /// The array is handed on without a copy, where CardSell and CardSelfTraining copy their lists.
    /// </summary>
    public static void CardBloom(long baseCardNo, long[] materialCardList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardBloom, responseDel, new Api.Card.Bloom.Request.Main
        {
            base_card_no = baseCardNo,
            material_card_list = materialCardList,
        });

    /// <summary>
    /// The caller picks only the card; the item is always UltimateItem.
    /// </summary>
    public static void CardEvolutionUltimate(long baseCardNo, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardEvolutionultimate, responseDel, new Api.Card.Evolutionultimate.Request.Main
        {
            base_card_no = baseCardNo,
            item_id = UltimateItem,
        });

    /// <summary>Feeds cards to a card.</summary>
    public static void CardSelfTraining(
        long baseCardNum,
        List<long> materialCardList,
        List<Api.Card.Selftraining.Request.MaterialCardMaterialList.MaterialCardMaterialListObject> materialCardMaterialList,
        Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardSelftraining, responseDel, new Api.Card.Selftraining.Request.Main
        {
            base_card_no = baseCardNum,
            material_card_list = [.. materialCardList],
            material_card_material_list = [.. materialCardMaterialList],
        });

    /// <summary>
    /// Both lists are copied into the body. A null list throws before anything is sent, so pass an
    /// empty one when no cards come from that side.
    /// </summary>
    public static void CardSell(List<long> sellCardList, List<long> sellCardStorageList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardSell, responseDel, new Api.Card.Sell.Request.Main
        {
            sell_card_list = [.. sellCardList],
            sell_card_storage_list = [.. sellCardStorageList],
        });

    /// <summary>
    /// Here the card goes out as card_no, not as base_card_no like in the other training and
    /// evolution calls.
    /// </summary>
    public static void CardSpecialTraining(long baseCardNum, int paramUpCount, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardSpecialtraining, responseDel, new Api.Card.Specialtraining.Request.Main
        {
            card_no = baseCardNum,
            count = paramUpCount,
        });

    public static void CardStorageMove(MoveType moveType, List<long> cardNumList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardstorageMove, responseDel, new Api.Cardstorage.Move.Request.Main
        {
            move_type = (int)moveType,
            move_card_list = [.. cardNumList],
        });

    /// <summary>Asks for the stored cards. The list comes only when its hash is another one.</summary>
    public static void CardStorageList(string? hash, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardstorageList, responseDel, new Api.Cardstorage.List.Request.Main { hash = hash });

    /// <summary>
    /// Renames a deck. The reply brings all decks as the server knows them; cards that the player has put elsewhere
    /// since, without saving, stay where he put them, and so does his choice of the main deck.
    /// </summary>
    public static void DeckNameChange(int deckType, int deckNo, string deckName, Action<enStatusCode>? responseDel)
    {
        // Must be read before the request goes out: the callback reads the store again and by then
        // finds the decks of the reply. The user data has to be loaded already, since a null here
        // throws.
        var before = SysRequest.Store.userData;
        var (lessons, performances, favorites) = (before.u_deck_lesson, before.u_deck_performance, before.u_deck_favorite);
        SysRequest.Request(
            enApiType.DeckNamechange,
            status =>
            {
                // Read afresh, because the object held in before need not be the one that the
                // reply filled.
                var user = SysRequest.Store.userData;
                // A failed rename turns the type into 0, which matches no case, so the decks stay
                // untouched. For example, type 2 with OK reaches PerformanceDeck, while type 2
                // with another status reaches nothing.
                switch (status == enStatusCode.OK ? deckType : 0)
                {
                    case LessonDeck:
                        KeepCards(lessons, user.u_deck_lesson, deck => deck.deck_no);
                        break;
                    case PerformanceDeck:
                        KeepCards(performances, user.u_deck_performance, deck => deck.deck_no);
                        break;
                    case FavoriteDeck:
                        KeepCards(favorites, user.u_deck_favorite, deck => deck.deck_no);
                        break;
                }
                // Comes after the switch so that the caller already sees the kept cards, and runs
                // on failure too.
                responseDel?.Invoke(status);
            },
            new Api.Deck.Namechange.Request.Main { deck_type = deckType, deck_no = deckNo, deck_name = deckName });
    }

    /// <summary>
    /// Copies the player's choices from the edited decks into the decks of the reply, changing the
    /// latter in place. T has no constraint, so the caller supplies the way to the deck number and
    /// the fields are found by reflection.
    /// </summary>
    private static void KeepCards<T>(T[]? edited, T[]? decks, Func<T, int> numberOf)
    {
        // Pairs decks by number and skips those found on one side only: edited 1, 2, 3 against 1,
        // 2, 4 touches just 1 and 2. A null array counts as empty. Only public fields named
        // card_no_ plus an ending, or main_deck_flag, are copied; all others, the new name among
        // them, stay as the reply has them. Renaming such a field in a deck class would silently
        // end the copying.
        foreach (var (from, to) in (edited ?? []).Join(decks ?? [], numberOf, numberOf, (from, to) => (from, to)))
            foreach (var slot in typeof(T).GetFields())
                if (slot.Name.StartsWith("card_no_", StringComparison.Ordinal)
                    || slot.Name == nameof(UDeckLessonObject.main_deck_flag))
                    slot.SetValue(to, slot.GetValue(from));
    }
}
