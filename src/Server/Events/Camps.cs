using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>
/// The card that trains in a camp. Acts raise its level, clears its lead skill, its turns in lessons its training.
/// </summary>
internal static class Camps
{
    public static UEventTrainingCardObject? CardOf(Call call, MEventObject? camp) =>
        Array.Find(call.User.u_event_training_card ?? [], row => row.event_id == camp?.event_id);

    public static void Begin(Call call, MEventObject begun)
    {
        if (begun.training_card_id is not { } cardId)
            return;
        Rows.Open(ref call.User.u_event_training_card, row => row.event_id,
            new() { event_id = begun.event_id, card_id = cardId, card_level = 1, star_level = 1 });
    }

    /// <summary>
    /// Home tells of the card that a camp has brought by the player's row for it. While the next camp runs, that row is about
    /// another card; then the notice that the event has ended leads to the presents, among which the first one waits.
    /// </summary>
    public static void TellOfEndOnly(Call call)
    {
        if ((call.User.u_event_training_card ?? []).Any(row => call.Events.Runs(row.event_id)))
            Notices.Of(call).event_reward_receipt_flag = 0;
    }

    public static void Train(Call call, MEventObject? camp, long points = 0, int clears = 0, int cutIns = 0)
    {
        if (CardOf(call, camp) is not { } card)
            return;
        (var master, var id) = (call.Master, card.event_id);
        card.unit_get_point += points;
        card.performance_clear_count += clears;
        card.cutin_count += cutIns;
        card.card_level =
            master.m_event_card_level!.Last(row => row.event_id == id && row.point <= card.unit_get_point).card_level;
        card.star_level =
            master.m_event_card_star!.Last(row => row.event_id == id && row.count <= card.performance_clear_count).star_level;
        card.specialtraining =
            master.m_event_card_specialtraining!.Last(row => row.event_id == id && row.count <= card.cutin_count).specialtraining;
    }

    /// <summary>Lets the card of the running camp join. It trains on, and comes when the camp is over.</summary>
    public static void Join(Call call)
    {
        foreach (var card in call.User.u_event_training_card ?? [])
        {
            if (call.Events.Runs(card.event_id))
                card.get_flag = 1;
        }
    }

    /// <summary>
    /// The present only names the event, whose next run has a new card; so what this one has learned is kept apart.
    /// </summary>
    public static void Settle(Call call, MEventObject ended)
    {
        if (CardOf(call, ended) is not { get_flag: 1 } card)
            return;
        var grown = new UCardObject
        {
            card_id = card.card_id,
            card_level = card.card_level,
            card_exp = CardGrowth.TotalExp(call.Rules.card, Cards.Kind(call, card.card_id).rarity, card.card_level),
            star_level = card.star_level,
            star_exp = (card.star_level - 1) * LevelUp.StarExpALevel,
            specialtraining = card.specialtraining,
        };
        call.Hidden.camp_cards = [.. call.Hidden.camp_cards ?? [], new() { event_id = ended.event_id, card = grown }];
        Presents.Put(call, new() { type = (int)ItemType.TrainingCard, num = 1, option_id = ended.event_id },
            "Back from the camp");
        Notices.Of(call).event_reward_receipt_flag = 1;
    }

    /// <summary>Gives the player the card that came from a camp, and tells whether they never had one before.</summary>
    public static bool Take(Call call, int eventId)
    {
        var waiting = Array.FindLast(call.Hidden.camp_cards ?? [], row => row.event_id == eventId);
        var isNew = Cards.Add(call, EventRuns.Find(call, eventId)!.training_card_id!.Value, 1);
        if (waiting?.card is not { } grown)
            return isNew;
        (grown.card_no, grown.favorite_flag) = (call.User.u_card![^1].card_no, call.User.u_card[^1].favorite_flag);
        call.User.u_card[^1] = grown;
        call.Hidden.camp_cards = [.. call.Hidden.camp_cards!.Where(row => row != waiting)];
        return isNew;
    }
}
