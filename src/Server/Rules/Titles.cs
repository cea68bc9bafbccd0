using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>Titles, earned by doing things often enough or given as rewards.</summary>
internal static class Titles
{
    /// <param name="isTold">Whether the player has it from a window that says so. Home needn't, then.</param>
    public static void Earn(Call call, int titleId, bool isTold = false)
    {
        var title = new UTitleObject { title_id = titleId };
        if (Rows.Open(ref call.User.u_title, row => row.title_id, title) != title || isTold)
            return;
        var notices = Notices.Of(call);
        if (notices.last_get_title_id is { } earlier)
            call.Hidden.untold_titles = [.. call.Hidden.untold_titles ?? [], earlier];
        notices.last_get_title_id = titleId;
    }

    /// <summary>
    /// The player has seen the latest. Of several that came at once, the one before it is next, unless its reward is taken.
    /// </summary>
    public static void BeTold(Call call)
    {
        var untold = Array.FindAll(call.Hidden.untold_titles ?? [], id => !IsTaken(call, id));
        Notices.Of(call).last_get_title_id = untold.Length > 0 ? untold[^1] : null;
        call.Hidden.untold_titles = untold.Length > 1 ? untold[..^1] : null;
    }

    /// <summary>Whether the player has taken the title's reward, and so knows of it.</summary>
    public static bool IsTaken(Call call, int? titleId) =>
        Array.Exists(call.User.u_title ?? [], row => row.title_id == titleId && row.receipt_flag > 0);

    /// <summary>Whether the reward is nothing but a title that the player has.</summary>
    public static bool IsKnown(Call call, ItemEventInfoRootObject? reward) =>
        reward?.item_event_info is [{ type: (int)ItemType.Title } title]
        && Array.Exists(call.User.u_title ?? [], row => row.title_id == title.option_id);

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
