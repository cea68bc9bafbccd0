using K7.Server.Accounts;
using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Deck;

using Battle = Api.Deck.Battle;
using Favorite = Api.Deck.Favorite;
using Lesson = Api.Deck.Lesson;
using Namechange = Api.Deck.Namechange;
using Performance = Api.Deck.Performance;

/// <summary>Saves decks and their names. Every answer carries all decks of the kind.</summary>
internal static class DeckOperations
{
    private const int LongestName = 12, MostBattleDecks = 5;
    private const int LessonType = 1, PerformanceType = 2, FavoriteType = 4;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Lesson.Request.Main, Lesson.Response.Main>(DeckLesson, AnswerLesson);
        handlers.Add<Performance.Request.Main, Performance.Response.Main>(DeckPerformance, AnswerPerformance);
        handlers.Add<Favorite.Request.Main, Favorite.Response.Main>(DeckFavorite, AnswerFavorite);
        handlers.Add<Battle.Request.Main, Battle.Response.Main>(DeckBattle, AnswerBattle);
        handlers.Add<Namechange.Request.Main, Namechange.Response.Main>(DeckNamechange, AnswerNamechange);
    }

    public static void SetPerformance(Call call, int deckNo, params long?[] places)
    {
        var deck = Find(call.User.u_deck_performance, row => row.deck_no == deckNo);
        var cards = Check(call, places);
        (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
            (cards[0], cards[1], cards[2], cards[3], cards[4]);
    }

    private static Lesson.Response.Main AnswerLesson(Call call, Lesson.Request.Main request)
    {
        var decks = call.User.u_deck_lesson ?? [];
        foreach (var wish in request.deck_lesson ?? [])
        {
            var deck = Find(decks, row => row.deck_no == wish.deck_no);
            var cards = Check(call, wish.card_no_1, wish.card_no_2, wish.card_no_3, wish.card_no_4, wish.card_no_5);
            // A lesson that is taken up again shows the deck, and is played with the cards that it began with.
            if (call.User.u_continue?.continue_main?.use_deck_no == deck.deck_no
                && call.Hidden.lesson?.cards?.SequenceEqual(cards.Select(cardNo => cardNo ?? 0)) == false)
                throw new Refusal(enStatusCode.Conflict, "The deck is in a lesson.");
            (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
                (cards[0], cards[1], cards[2], cards[3], cards[4]);
            if (wish.main_deck_flag != 1)
                continue;
            foreach (var other in decks)
                other.main_deck_flag = other == deck ? 1 : 0;
        }
        return new() { u_deck_lesson = decks };
    }

    private static Performance.Response.Main AnswerPerformance(Call call, Performance.Request.Main request)
    {
        foreach (var wish in request.deck_performance ?? [])
            SetPerformance(call, wish.deck_no, wish.card_no_1, wish.card_no_2, wish.card_no_3, wish.card_no_4, wish.card_no_5);
        return new() { u_deck_performance = call.User.u_deck_performance };
    }

    private static Favorite.Response.Main AnswerFavorite(Call call, Favorite.Request.Main request)
    {
        var decks = call.User.u_deck_favorite ?? [];
        foreach (var wish in request.deck_favorite ?? [])
        {
            var deck = Find(decks, row => row.deck_no == wish.deck_no);
            var cards = Check(call, wish.card_no_1, wish.card_no_2, wish.card_no_3, wish.card_no_4, wish.card_no_5,
                wish.card_no_6);
            deck.card_no_1 = cards[0] ?? throw new Refusal(enStatusCode.BadRequest, "The favourite deck needs a leader.");
            (deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6) =
                (cards[1], cards[2], cards[3], cards[4], cards[5]);
        }
        return new() { u_deck_favorite = decks };
    }

    private static Battle.Response.Main AnswerBattle(Call call, Battle.Request.Main request)
    {
        foreach (var wish in request.deck_battle ?? [])
        {
            if (wish.deck_no is < 1 or > MostBattleDecks)
                throw new Refusal(enStatusCode.BadRequest, "No such deck.");
            var cards = Check(call, wish.card_no_1, wish.card_no_2, wish.card_no_3, wish.card_no_4, wish.card_no_5);
            var deck = Rows.Open(ref call.User.u_deck_battle, row => row.deck_no, new() { deck_no = wish.deck_no });
            deck.main_deck_flag = wish.main_deck_flag;
            (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
                (cards[0], cards[1], cards[2], cards[3], cards[4]);
        }
        return new() { u_deck_battle = call.User.u_deck_battle ?? [] };
    }

    private static Namechange.Response.Main AnswerNamechange(Call call, Namechange.Request.Main request)
    {
        var user = call.User;
        var name = Words.Check(call, request.deck_name, LongestName);
        switch (request.deck_type)
        {
            case LessonType:
                Find(user.u_deck_lesson, row => row.deck_no == request.deck_no).deck_name = name;
                return new() { u_deck_lesson = user.u_deck_lesson };
            case PerformanceType:
                Find(user.u_deck_performance, row => row.deck_no == request.deck_no).deck_name = name;
                return new() { u_deck_performance = user.u_deck_performance };
            case FavoriteType:
                Find(user.u_deck_favorite, row => row.deck_no == request.deck_no).deck_name = name;
                return new() { u_deck_favorite = user.u_deck_favorite };
            default:
                throw new Refusal(enStatusCode.BadRequest, "No such kind of deck.");
        }
    }

    private static T Find<T>(T[]? decks, Predicate<T> isIt) =>
        Array.Find(decks ?? [], isIt) ?? throw new Refusal(enStatusCode.BadRequest, "No such deck.");

    // The slots, null where they are empty. Each card must be the player's own and can stand in a deck only once.
    private static long?[] Check(Call call, params long?[] slots)
    {
        for (var i = 0; i < slots.Length; i++)
        {
            if (slots[i] is not > 0)
                slots[i] = null;
            else if (Array.IndexOf(slots, slots[i]) < i)
                throw new Refusal(enStatusCode.BadRequest, "A card stands in the deck twice.");
            else
                Cards.FindActor(call, slots[i]!.Value);
        }
        return slots;
    }
}
