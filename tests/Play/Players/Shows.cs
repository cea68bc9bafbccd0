using K7.Api.Shared;
using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for shows.</summary>
internal static class Shows
{
    /// <summary>All who played a show first have joined the troupe.</summary>
    public static void Originals(Call call, int theaterId) => Goods.Give(call, new()
    {
        item_event_info =
        [
            .. call.Master.m_program_theater!.First(show => show.theater_id == theaterId).cast_formal_card_ids!
                .DistinctBy(row => row.position)
                .Select(row => new ItemEventInfoObject { type = (int)ItemType.Card, option_id = row.card_id, num = 1 }),
        ],
    }, "The original cast");
}
