namespace K7.Server.Rules;

/// <summary>The present box, where things wait that the player has no room for or should find.</summary>
internal static class Presents
{
    /// <summary>How many the box holds, as its screen says.</summary>
    public const int Most = 500;

    private const int DaysToTake = 30;

    /// <param name="isKept">Whether it waits for ever, as what was bought with money does.</param>
    public static void Put(Call call, ItemEventInfoObject present, string message, bool isKept = false)
    {
        var limit = isKept || IsPrecious(present) ? null : ServerClock.Text(call.Now.AddDays(DaysToTake));
        // In a full box, more of the same joins what waits there, so that nothing is lost.
        if (call.User.u_box?.Length >= Most && present.type != (int)ItemType.TrainingCard
            && Array.FindLast(call.User.u_box, row => (row.type, row.option_id) == (present.type, present.option_id)) is { } same)
        {
            (same.num, same.limit_date) = (checked(same.num + present.num), same.limit_date is null ? null : limit);
            return;
        }
        var row = new UBoxObject
        {
            box_no = ++call.Hidden.last_box_no,
            type = present.type,
            num = present.num,
            option_id = present.option_id,
            message = message,
            new_flag = 1,
            in_date = ServerClock.Text(call.Now),
            limit_date = limit,
        };
        call.User.u_box = [.. call.User.u_box ?? [], row];
        Count(call);
    }

    /// <summary>Tells the home screen how many presents can still be taken.</summary>
    public static void Count(Call call) =>
        Notices.Of(call).box_count = (call.User.u_box ?? []).Count(present => !IsTooLate(call, present));

    public static bool IsTooLate(Call call, UBoxObject present) => ServerClock.Parse(present.limit_date) < call.Now;

    private static bool IsPrecious(ItemEventInfoObject present) =>
        (ItemType)present.type is ItemType.FreeDiamond or ItemType.Card or ItemType.TrainingCard or ItemType.Title;
}
