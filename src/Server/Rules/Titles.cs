using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>Titles, earned by doing things often enough or given as rewards.</summary>
internal static class Titles
{
    /// <param name="isTold">Whether the player has it from a window that says so. Home needn't, then.</param>
    public static void Earn(Call call, int titleId, bool isTold = false)
    {
        var title = new UTitleObject { title_id = titleId };
        if (Rows.Open(ref call.User.u_title, row => row.title_id, title) == title && !isTold)
            Notices.Of(call).last_get_title_id = titleId;
    }

    /// <summary>Gives the titles that a number of deeds earns.</summary>
    public static void Check(Call call, Deed deed, int count)
    {
        foreach (var rule in call.Rules.titles ?? [])
        {
            if (rule.deed == (int)deed && count >= rule.count)
                Earn(call, rule.title_id);
        }
    }
}
