using K7.Api.Theater.Start;
using K7.Server.Events;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Acts;

/// <summary>Shows. One request pays for a show and gives all that it brings; nobody has to stay to the end.</summary>
internal static class TheaterOperations
{
    public static void AddTo(Handlers handlers) => handlers.Add<Request.Main, Response.Main>(TheaterStart, AnswerStart);

    private static Response.Main AnswerStart(Call call, Request.Main request)
    {
        var show = ShowOf(call, request);
        if (request.u_deck_theater is not [var deck])
            throw new Refusal(enStatusCode.BadRequest, "A show has one cast.");
        var cast = CastOf(call, deck);
        Goods.PayItem(call, show.ticket_item_id, show.ticket_consume_num);
        (deck.deck_no, deck.deck_name) = (1, "1");
        var answer = new Response.Main { u_deck_theater = call.User.u_deck_theater = [deck] };

        if (call.Hidden.shows_seen?.Contains(show.theater_id) != true)
        {
            call.Hidden.shows_seen = [.. call.Hidden.shows_seen ?? [], show.theater_id];
            answer.theater_first_clear = Goods.Give(call, call.Rules.acts.first_show, "First performance");
        }
        if (EventRuns.OfProgram(call, show.program_id) is { event_ed_flag: 0, Traits.HasShow: true } running)
        {
            // A card that plays several parts brings its bonus once.
            var bonus = EventPoints.Boosts(call, running, cast.Distinct()).Where(BoostCards.IsForActs)
                .Sum(row => row.bonus_event_point);
            answer.boost_event_point = bonus > 0 ? bonus : null;
            answer.event_point_achievement = EventPoints.Add(call, running, call.Rules.acts.show_points + bonus);
        }
        call.Status.play_theater_count++;
        Missions.Count(call, Deed.Theater);
        return answer;
    }

    private static MProgramTheaterObject ShowOf(Call call, Request.Main request)
    {
        var id = request.program_id;
        var isOpen = call.User.u_program?.Any(row => row.program_id == id) == true
            && call.Master.m_program?.Any(row => row.program_id == id && row.show_flag == 1) == true;
        return Array.Find(call.Master.m_program_theater ?? [],
            row => isOpen && (row.program_id, row.theater_id) == (id, request.theater_id))
            ?? throw new Refusal(enStatusCode.BadRequest, "No such show.");
    }

    /// <summary>Whoever has been in the troupe may play, in as many parts as need be: a new player has few.</summary>
    private static int[] CastOf(Call call, UDeckTheaterObject deck) => Array.ConvertAll(
        [deck.card_id_1, deck.card_id_2, deck.card_id_3, deck.card_id_4, deck.card_id_5, deck.card_id_6],
        (int? cardId) => Array.Find(call.User.u_card_album ?? [], row => row.card_id == cardId && row.get_type == 1)?.card_id
            ?? throw new Refusal(enStatusCode.BadRequest, "A part has nobody of the album."));
}
