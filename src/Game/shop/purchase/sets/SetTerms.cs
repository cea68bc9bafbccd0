/*
 * Writes the terms of one set into labels that a list row and the details dialog both use through
 * Show. Terms that don't apply are hidden by Tell instead of being left blank. The end date comes
 * from EndOf, which weighs the offer's own end against a limit counted from the player's
 * registration.
 */
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>What a set's row and its details both say: what it is, its price, and for whom, how often and how long.</summary>
public sealed class SetTerms : Component
{
    [Authored] private Picture imgItem = null!;
    [Authored] private Label labelName = null!;
    [Authored] private Label labelAbout = null!;
    [Authored] private Label labelPrice = null!;
    [Authored] private Label labelLeft = null!;
    [Authored] private Label availableUntil = null!;
    [Authored] private Label forUnder = null!;
    [Authored] private SceneObject popInfo = null!;

    /// <summary>When the offer ends for this player; nothing when that is more than a year away.</summary>
    public static DateTime? EndOf(ProductsObject set, DateTime registered, DateTime now)
    {
        var end = SysRequest.StringToDate(set.ed_date);
        // Hours of 0, or no certification, mean no personal limit. Registered on 1 May at 10:00
        // with 72 hours, the player's offer ends on 4 May at 10:00, even if the set itself runs
        // until 31 May.
        if (set.certification is { player_time_inside: not 0 and var hours } && registered.AddHours(hours) < end)
            end = registered.AddHours(hours);
        return end <= now.AddYears(1) ? end : null;
    }

    public void Show(ProductsObject set)
    {
        var isSale = set.sale_flag == 1;
        FetchedPicture.Show(imgItem, SysPath.GetItem(set.box_img ?? ""), UIDialogBuyManager.TagName);
        labelName.Write(SysString.LabelColor_Black + set.box_name);
        labelAbout.Write(set.body);
        labelPrice.Text = (isSale ? SysString.LabelColor_Warning : SysString.LabelColor_Black) + labelPrice.With(set.price);
        popInfo.SetActive(isSale);
        // Shown only for a set that can be bought, has a limit and carries a remaining count.
        Tell(labelLeft, set is { enable: 1, limit_max: not 0, left: { } left } ? $"{left} Left" : null);
        Tell(availableUntil, EndOf(set, SysRequest.StringToDate(SysUser.Instance.in_date), AppUser.Date) is { } end
            ? $"Available until: {Comm.Utils.ToLocalString(end, "MM/dd HH:mm")}" : null);
        Tell(forUnder, set.certification is { rank_inside: not 0 and var rank } ? $"For users Rank {rank} & under" : null);
    }

    /// <summary>
    /// A null text hides the label's object; any other text shows it again, which matters when a
    /// row is reused for another set.
    /// </summary>
    private static void Tell(Label label, string? text)
    {
        label.Write(text);
        label.Object.SetActive(text is not null);
    }
}
