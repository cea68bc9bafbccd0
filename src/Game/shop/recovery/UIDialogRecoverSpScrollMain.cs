/*
 * Fills the two tabs of the SP dialog and switches between them. Init ties each tab's camera to
 * its row list once, and ResetAll rebuilds both lists at each opening, tells the cameras the new
 * counts and picks the tab to start on. How many rows there are follows from the missing SP, the
 * items held and the authored limits.
 */
using K7.Engine.Input;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ItemTextId = K7.Game.FixedStringAppStringD_ItemText.ID;

namespace K7.Game;

/// <summary>The SP dialog's two lists, with a row for each number of items or gems that makes sense.</summary>
public sealed class UIDialogRecoverSpScrollMain : Component
{
    private const int Drop = 6, Tin = 7, SoftDrop = 36, SoftTin = 37;

    /// <summary>
    /// The largest number of single items or tins that one row offers.
    /// </summary>
    [Authored] private int MaxManjuNum = 5;
    [Authored] private int MaxManjuBoxNum = 1;
    [Authored] private ShopPage m_item = new();
    [Authored] private ShopPage m_diamond = new();
    [Authored] private BoxCollider m_shopBana = null!;

    private readonly RecoverRows m_itemDisplayList = new(), _gemRows = new();

    public void Init(string? tagName, Action toShop)
    {
        // The cameras keep these two lists, so later resets refill the same objects.
        m_item.m_camera.OnStart(UIDialogRecoverBase.PathItem, 0, tagName, m_itemDisplayList.Fill, null);
        m_diamond.m_camera.OnStart(UIDialogRecoverBase.PathItem, 0, tagName, _gemRows.Fill, null);
        m_item.OnTap(() => Select(m_item));
        m_diamond.OnTap(() => Select(m_diamond));
        m_shopBana.Object.OnTap(toShop);
    }

    public void ResetAll(int useSp)
    {
        // Both lists are rebuilt before the cameras get their counts; the other way round they
        // would show the numbers of the last opening.
        ResetNumberItemTab();
        ResetNumberDiamondTab(useSp);
        ResetScrollViewCamera();
        ResetDefaultTab();
    }

    /// <summary>How many points are missing; at the maximum all rows are shown, grey.</summary>
    private static int getDisplayNum(int sp) => sp < AppUser.SpMax ? AppUser.SpMax - sp : AppUser.SpMax;

    private static void initItem(UIDialogRecoverItem row, int id, int count) =>
        row.Init(id, count, ShopText.Of(DialogId.Di_Item_Number, SysString.GetItemName(id), count), Detail(id, count));

    private static void initDiamond(UIDialogRecoverItem row, int gems) => row.InitDiamond(gems, isLP: false);

    /// <summary>
    /// Null lets the row show the item's own detail, as a tin's points differ from its count.
    /// </summary>
    private static string? Detail(int itemId, int count) => UIDialogRecoverManager.IsTin(itemId) ? null
        : ShopText.Of(DialogId.Diamond_Text02, SysString.Sp, count)
        + SysString.GetItemText(itemId == Drop ? ItemTextId.ItemText006_01 : ItemTextId.ItemText036_01);

    private void ResetNumberItemTab()
    {
        m_itemDisplayList.Clear();
        var items = SysUser.GetSpItemList() ?? [];
        // This order is also the order of the rows.
        foreach (var id in (int[])[SoftDrop, SoftTin, Drop, Tin])
        {
            // With 3 of 5 SP two points are missing, so four single items held give rows for 1 and
            // 2, and tins are held to one row by the authored limit. An item that isn't held gives
            // none.
            var most = Math.Min(getDisplayNum(AppUser.Sp), UIDialogRecoverManager.IsTin(id) ? MaxManjuBoxNum : MaxManjuNum);
            var owned = items.Find(item => item.item_id == id)?.num ?? 0;
            foreach (var count in Enumerable.Range(1, Math.Min(owned, most)))
                m_itemDisplayList.Add(row => initItem(row, id, count));
        }
        // Added last, for its place depends on the rows already there.
        m_itemDisplayList.AddVideo(isLP: false);
    }

    /// <summary>
    /// With 2 of 5 SP and a need of 4, first is 2 and rows is 2, so 2 and 3 gems are offered:
    /// enough for the need, and enough to fill up. Without a need the same player sees 1 to 3.
    /// </summary>
    private void ResetNumberDiamondTab(int useSp)
    {
        // A need that has been met meanwhile is none.
        var (first, rows) = useSp > AppUser.Sp ? (useSp - AppUser.Sp, getDisplayNum(useSp - 1)) : (1, getDisplayNum(AppUser.Sp));
        _gemRows.Clear();
        foreach (var gems in Enumerable.Range(first, rows))
            _gemRows.Add(row => initDiamond(row, gems));
    }

    private void ResetScrollViewCamera()
    {
        m_item.m_camera.OnFilter(m_itemDisplayList.Count, true);
        m_diamond.m_camera.OnFilter(_gemRows.Count, true);
    }

    /// <summary>
    /// Opens on the items when the player has any SP items, else on the gems. A video alone doesn't
    /// count.
    /// </summary>
    private void ResetDefaultTab() => Select(SysUser.GetSpItemList() is { Count: > 0 } ? m_item : m_diamond);

    private void Select(ShopPage page)
    {
        m_item.Select(page == m_item);
        m_diamond.Select(page == m_diamond);
    }
}
