/*
 * Shows the gem history as two scrolling lists, of which one is visible. Init sets up both lists
 * once, without rows; Reset takes the latest server answer, sets the row counts and opens the
 * bought tab. The row callbacks read m_body by index, so it must be replaced before the counts
 * change.
 */
using ShopId = K7.Game.FixedStringAppStringShop.ID;

namespace K7.Game;

/// <summary>The history of the player's gems: those that were bought on one tab, those that were spent on the other.</summary>
public sealed class ShopBopJewel : Component
{
    [Authored] private ShopPage tabGet = new();
    [Authored] private ShopPage tabUse = new();
    [Authored] private Label m_blankText = null!;

    private Api.Shop.Support.Response.Main m_body = new();

    public void Init()
    {
        tabGet.OnTap(() => Select(tabGet));
        tabUse.OnTap(() => Select(tabUse));
        // Both lists start with 0 rows, since their lengths are known only when Reset reads the
        // answer.
        tabGet.m_camera.OnStart(AppSceneShop.PathJewelBopItem01, 0, AppSceneShop.TagName, ShowBought, null);
        tabUse.m_camera.OnStart(AppSceneShop.PathJewelBopItem02, 0, AppSceneShop.TagName, ShowSpent, null);
        m_blankText.Write(SysString.GetShop(ShopId.Sp_BlankText02));
    }

    public void Reset()
    {
        // Without an answer an empty body stands in, so both counts become 0 and the blank text
        // appears.
        m_body = SysRequest.Store.ShopSupport?.body ?? new();
        tabGet.m_camera.OnFilter(CountOf(tabGet), true);
        tabUse.m_camera.OnFilter(CountOf(tabUse), true);
        Select(tabGet);
    }

    /// <summary>
    /// A missing array counts as 0, so no row is asked for and the row callbacks can index without
    /// a null check.
    /// </summary>
    private int CountOf(ShopPage page) => (page == tabGet ? m_body.get_list?.Length : m_body.consume_list?.Length) ?? 0;

    private void Select(ShopPage page)
    {
        tabGet.Select(page == tabGet);
        tabUse.Select(page == tabUse);
        m_blankText.Object.SetActive(CountOf(page) == 0);
    }

    private void ShowBought(int index, SceneObject row)
    {
        var (entry, line) = (m_body.get_list![index], row.GetComponent<ShopBopJewelItem>()!);
        line.Show(entry.in_date, entry.price == 0 ? SysString.GetShop(ShopId.Sp_Log_Free) : line.Money(entry.price), entry.num);
    }

    private void ShowSpent(int index, SceneObject row)
    {
        var entry = m_body.consume_list![index];
        // With option_name_id, that shop text is the format and the message id is looked up among
        // the scout texts to fill it; without it, the message id is itself a shop text.
        var reason = entry.option_name_id is { } format
            ? SysString.Format(SysString.GetShop(format), SysString.GetD_Scout(entry.consume_message_id))
            : SysString.GetShop(entry.consume_message_id);
        row.GetComponent<ShopBopJewelItem>()!.Show(entry.in_date, reason, entry.num);
    }
}
