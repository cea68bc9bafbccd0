/*
 * Starts shows through a Director and follows the tickets, the cast and the reward for the first
 * clear. Both tests set out from day 1 with the valid request that OneInAllParts builds. One
 * repeats it until the tickets are gone, and the other spoils one thing at a time and then shows
 * that the refusals used up nothing.
 */
namespace K7.Server.Tests;

using Start = Api.Theater.Start;

/// <summary>What the start of a show takes, gives and refuses.</summary>
public class ShowTests
{
    private const int Ticket = 13;

    [Fact]
    public async Task AShowTakesItsTicketsKeepsItsCastAndRewardsOnce()
    {
        await using var director = await Director.OnDay(1);
        var request = OneInAllParts(director);
        var first = await director.Do<Start.Response.Main>(request);
        Assert.Equal(20, Assert.Single(first.theater_first_clear!.item_event_info!).num);
        Assert.Equal(request.u_deck_theater![0].card_id_6, Assert.Single(first.u_deck_theater!).card_id_6);
        // Two tickets are left after the first show. The second show still succeeds, without the
        // first-clear reward, and the third is refused with 474.
        Assert.Equal(2, Tickets(director));
        Assert.Null(first.event_point_achievement);

        Assert.Null((await director.Do<Start.Response.Main>(request)).theater_first_clear);
        Assert.Equal(474, await director.Client.Status(request));
    }

    [Fact]
    public async Task AShowThatCanNotBeCostsNothing()
    {
        await using var director = await Director.OnDay(1);
        // This is a card the world knows but the player's album lacks.
        var stranger = director.Master.m_card!
            .First(card => director.User.u_card_album!.All(row => row.card_id != card.card_id)).card_id;
        Action<Start.Request.Main>[] faults =
        [
            request => request.theater_id = 2,
            request => (request.program_id, request.theater_id) = (4, 4),
            request => request.u_deck_theater = null,
            request => request.u_deck_theater![0].card_id_3 = null,
            request => request.u_deck_theater![0].card_id_6 = stranger,
        ];
        foreach (var spoil in faults)
        {
            // Each fault gets a fresh request, because spoiling changes the object and faults
            // would otherwise add up.
            var request = OneInAllParts(director);
            spoil(request);
            Assert.Equal(400, await director.Client.Status(request));
        }
        Assert.NotNull((await director.Do<Start.Response.Main>(OneInAllParts(director))).theater_first_clear);
        // The count is the same as after a single show in the test above, so the five refusals
        // took no tickets.
        Assert.Equal(2, Tickets(director));
    }

    private static long Tickets(Director director) => director.User.u_item!.Single(row => row.item_id == Ticket).num;

    /// <summary>
    /// One card in all six parts is a valid cast, so tests needn't own six different ones.
    /// </summary>
    private static Start.Request.Main OneInAllParts(Director director)
    {
        var cast = new UDeckTheaterObject { deck_no = 1 };
        cast.card_id_1 = cast.card_id_2 = cast.card_id_3 = cast.card_id_4 = cast.card_id_5 = cast.card_id_6 =
            director.User.u_card![0].card_id;
        return new() { program_id = 1, theater_id = 1, u_deck_theater = [cast] };
    }
}
