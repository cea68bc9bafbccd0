using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>The four spots of an outing. Each has a row from when the one before is cleared; the map then opens it.</summary>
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
        if (spot.spot_id < Last) Release(call, spot.event_id, spot.spot_id + 1);
    }

    /// <summary>Opens a spot that was released, and gives what that brings.</summary>
    public static ItemEventInfoRootObject Open(Call call, int eventId, int spotId)
    {
        UEventOutingSpotObject spot = Find(call, eventId, spotId)
            ?? throw new Refusal(enStatusCode.BadRequest, "The spot before isn't cleared.");
        if (spot.open_flag == 1) return new() { item_event_info = [] };
        spot.open_flag = 1;
        if (spotId == WithMoreLevels) EventPoints.RowOf(call, eventId).add_performance_level_flag = 1;
        return Goods.Give(call, call.Events.RuleOf(eventId).spot_rewards?.ElementAtOrDefault(spotId - 1), "New spot");
    }
}
