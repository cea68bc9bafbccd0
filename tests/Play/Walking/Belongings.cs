using System.Text.Json;
using K7.Api.User;

namespace K7.Play.Walking;

/// <summary>All that a player has got and done, a line for each. LP and SP come back with time, and aren't among it.</summary>
public static class Belongings
{
    private static readonly string[] Amounts =
    [
        "player_rank", "player_exp", "story_exp", "diamond_free", "diamond_purchase", "coin", "friend_point",
        "play_lesson_count", "play_performance_count", "play_theater_count", "play_work_count",
    ];

    private static readonly string[] Tables =
    [
        "u_card", "u_card_material", "u_card_intimacy", "u_item", "u_box", "u_box_history", "u_title", "u_music", "u_voice",
        "u_story_episode", "u_program_lesson", "u_task_rookie", "u_task_daily", "u_task_weekly", "u_scout_history",
    ];

    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public static string[] Of(UserObject player) =>
    [
        .. Amounts.Select(amount => $"{amount} {Values.Get(player.u_status, amount)}"),
        .. Tables.SelectMany(table => ((object[]?)Values.Get(player, table) ?? []).Select(row => $"{table} {Told(row)}"))
            .CountBy(line => line).Select(same => $"{same.Key} x{same.Value}"),
    ];

    /// <summary>Without when it came, and whether it was seen.</summary>
    private static string Told(object row) => string.Join(' ',
        from field in JsonSerializer.SerializeToElement(row, Fields).EnumerateObject()
        where !field.Name.EndsWith("date", StringComparison.Ordinal) && field.Name is not ("new_flag" or "box_no")
        select $"{field.Name}={field.Value}");
}
