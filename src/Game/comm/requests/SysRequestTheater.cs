/*
 * Sends the start of a theater performance through SysRequest.Request, with the cast as at most
 * one deck row.
 */
namespace K7.Game;

/// <summary>Theater performances.</summary>
public static class SysRequestTheater
{
    /// <param name="cardIdList">The six kinds of card in the cast; nothing or empty for none.</param>
    public static void Start(int programId, int theaterId, int[]? cardIdList, Action<enStatusCode>? responseDel)
    {
        SysRequest.Request(enApiType.TheaterStart, responseDel, new Api.Theater.Start.Request.Main
        {
            program_id = programId,
            theater_id = theaterId,
            u_deck_theater = cardIdList is null or [] ? null :
            [
                new UDeckTheaterObject
                {
                    // A cast of two, [11, 12], fills card_id_1 and card_id_2 and leaves the other
                    // four null; a seventh card would not be read.
                    deck_no = 1,
                    deck_name = "1",
                    card_id_1 = At(0),
                    card_id_2 = At(1),
                    card_id_3 = At(2),
                    card_id_4 = At(3),
                    card_id_5 = At(4),
                    card_id_6 = At(5),
                },
            ],
        });

        // Runs only once the list is known to hold a card, so Length is not read on null.
        int? At(int place) => place < cardIdList.Length ? cardIdList[place] : null;
    }
}
