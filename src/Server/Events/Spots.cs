using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>The four spots of an outing. The map opens each when the one before is cleared; only then has it a row.</summary>
internal static class Spots
{
    private const int Last = 4, WithMoreLevels = 3;

    public static UEventOutingSpotObject? Find(Call call, int eventId, int spotId) =>
        Array.Find(call.User.u_event_outing_spot ?? [], row => row.event_id == eventId && row.spot_id == spotId);

    public static UEventOutingSpotObject Release(Call call, int eventId, int spotId) => Rows.Open(
        ref call.User.u_event_outing_spot, row => (row.event_id, row.spot_id), new() { event_id = eventId, spot_id = spotId });

    /// <summary>Whether lessons and acts can be played there. After the end the whole map is free.</summary>
    public static bool IsOpen(Call call, MEventObject outing, int spotId) =>
        outing.event_ed_flag == 1 ? spotId is >= 1 and <= Last : Find(call, outing.event_id, spotId) is { open_flag: 1 };

    public static MProgramLessonSpotObject? OfLesson(Call call, int programId, int lessonId) =>
        Array.Find(call.Master.m_program_lesson_spot ?? [], row => row.program_id == programId && row.lesson_id == lessonId);

    public static void Clear(Call call, UEventOutingSpotObject spot)
    {
        spot.clear_flag = 1;
        if (spot.spot_id == WithMoreLevels)
            EventPoints.RowOf(call, spot.event_id).add_performance_level_flag = 1;
    }

    /// <summary>Sends what the next spot would have brought, had the player looked at the map once more before the end.</summary>
    public static void Settle(Call call, int eventId)
    {
        for (var spotId = 2; spotId <= Last; spotId++)
        {
            if (Find(call, eventId, spotId - 1) is { clear_flag: 1 } && Find(call, eventId, spotId) is not { open_flag: 1 })
                Goods.Send(call, RewardFor(call, eventId, spotId), "A new place");
        }
    }

    /// <summary>Opens a spot, and gives what that brings the first time.</summary>
    public static ItemEventInfoRootObject Open(Call call, int eventId, int spotId)
    {
        if (spotId is < 1 or > Last || spotId > 1 && Find(call, eventId, spotId - 1) is not { clear_flag: 1 })
            throw new Refusal(enStatusCode.BadRequest, "The spot before isn't cleared.");
        var spot = Release(call, eventId, spotId);
        if (spot.open_flag == 1)
            return new() { item_event_info = [] };
        spot.open_flag = 1;
        return Goods.Give(call, RewardFor(call, eventId, spotId), "A new place");
    }

    private static ItemEventInfoRootObject? RewardFor(Call call, int eventId, int spotId) =>
        call.Events.RuleOf(eventId).spot_rewards?.ElementAtOrDefault(spotId - 1);
}
