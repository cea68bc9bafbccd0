using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Events;

using Favorite = RankingList.DeckFavorite.DeckFavoriteObject;
using Ranking = Api.Mypage.Eventranking;

/// <summary>An event's ranking, page by page: the field of rivals, with the player among them.</summary>
internal static class RankingOperations
{
    private const int PageSize = 20;

    // Until the player has a place, one more rival has the last, so that the first is always the best in a thousand.
    private const int Places = Field.Rivals + 1;

    // Above the neighbours' numbers and below those of real players
    private const uint FirstRivalId = 5000;

    // Has no divisor in common with the number of places, so stepping by it comes to each of them once.
    private const int Stride = 697;

    public static void AddTo(Handlers handlers) =>
        handlers.Add<Ranking.Request.Main, Ranking.Response.Main>(MypageEventranking, AnswerPage);

    private static Ranking.Response.Main AnswerPage(Call call, Ranking.Request.Main request)
    {
        if (EventRuns.Find(call, request.event_id) is not { } shown || !shown.Traits.IsRanked)
            throw new Refusal(enStatusCode.BadRequest, "No such ranking.");
        if (!call.Events.IsOpen(shown.event_id))
            throw new Refusal(enStatusCode.Closed);
        var run = call.Events.RunOf(shown.event_id);
        var field = new Field(call, shown, run);
        var points = EventPoints.Of(call, shown.event_id);
        var own = points > 0 ? field.PlaceOf(points) : 0;
        var page = request.page_no == 0 ? PageOf(Math.Max(1, own)) : (int)Math.Min(request.page_no, PageOf(Places));
        return new()
        {
            page_no = (uint)page,
            self_ranking = (uint)own,
            participants = Places,
            ranking_border_info = field.Borders(),
            ranking_list =
                [.. Enumerable.Range((page - 1) * PageSize + 1, PageSize).Where(place => place <= Places).Select(Row)],
        };

        RankingListObject Row(int place)
        {
            var amongRivals = own > 0 && place > own ? place - 1 : place;
            var row = place == own
                ? Own(call) : Rival(call, (amongRivals * Stride + run.Slot * 31 + shown.event_id) % Places);
            (row.event_ranking, row.event_point) = ((uint)place, place == own ? points : field.PointsAt(amongRivals));
            return row;
        }
    }

    private static int PageOf(int place) => (place - 1) / PageSize + 1;

    private static RankingListObject Own(Call call)
    {
        var user = call.User;
        var leaderNo = user.u_deck_favorite?.FirstOrDefault()?.card_no_1;
        var leader = Array.Find(user.u_card ?? [], card => card.card_no == leaderNo) ?? user.u_card?.FirstOrDefault();
        return new()
        {
            player_id = user.player_id,
            public_id = user.public_id,
            player_name = user.player_name,
            self_introduction = user.self_introduction,
            title_id = user.title_id,
            title_id2 = user.title_id2,
            player_rank = call.Status.player_rank,
            deck_favorite = leader is null ? [] : [new Favorite { card_id = leader.card_id, ultimate = leader.ultimate }],
        };
    }

    /// <summary>The first rivals are the neighbours. The others are each put together from three of them.</summary>
    private static RankingListObject Rival(Call call, int number)
    {
        var all = call.Rules.neighbours ?? [];
        if (all.Length == 0)
            return new() { player_id = FirstRivalId + (uint)number, deck_favorite = [] };
        var round = number / all.Length;
        Neighbour named = Other(22), worded = Other(7), dressed = Other(11);
        var cards = dressed.favorite_cards ?? [];
        return new()
        {
            player_id = round == 0 ? named.player_id : FirstRivalId + (uint)number,
            public_id = round == 0 ? named.public_id : 0,
            player_name = round == 0 ? named.player_name : $"{named.player_name} {(char)('A' + (number + round) % 26)}.",
            self_introduction = worded.self_introduction,
            title_id = dressed.title_id,
            title_id2 = dressed.title_id2,
            player_rank = dressed.player_rank + round % 7,
            deck_favorite = cards.Length == 0 ? []
                : [new Favorite { card_id = cards[round % cards.Length], ultimate = round == 0 ? dressed.ultimate_flag : 0 }],
        };

        Neighbour Other(int step) => all[(number + round * step) % all.Length];
    }
}
