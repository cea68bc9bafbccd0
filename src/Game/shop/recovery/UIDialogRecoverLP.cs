/*
 * Builds the LP list and adds a banner that leads to the gem shop. A tap on the banner first runs
 * the closing callback, then waits on the manager and opens the shop.
 */
using System.Collections;

namespace K7.Game;

/// <summary>What refills LP: a video, the player's items, gems.</summary>
public sealed class UIDialogRecoverLP : UIDialogRecoverBase
{
    public const int DefaultDiamondUsage = 5;

    private readonly RecoverRows _rows = new();

    public void InBuyJewel() => Manager.InBuyJewel();

    protected override void init(Action? finishDel)
    {
        m_type = Sys.ItemEffectType.LP;
        // The camera keeps the Fill of this one list, so the rows are cleared and refilled, never
        // replaced.
        m_camera.OnStart(PathItem, 0, m_tagName, _rows.Fill, null);
        ((UIDialogRecoverLpScrollMain)m_scrollView).SetShopCol(() =>
        {
            finishDel?.Invoke();

            // The wait runs on the manager, for this dialog is hidden before it is over.
            AppUICollider.While(Manager.Run(ToShop()));
        });
    }

    protected override void resetScrollViewCamera()
    {
        _rows.Clear();
        foreach (var item in SysUser.GetLpItemList() ?? [])
            _rows.Add(row => row.Init(item.item_id, UIDialogRecoverItem.DefaultItemCount));
        _rows.Add(row => row.InitDiamond(DefaultDiamondUsage, isLP: true));
        // Comes after the other rows, because a used-up video is put at the current end.
        _rows.AddVideo(isLP: true);
        m_camera.OnFilter(_rows.Count, true);
    }

    /// <summary>
    /// The gem row is there at each opening, so the list can't be blank.
    /// </summary>
    protected override void setBlank() => m_scrollView.EnableBlankText(false);

    private IEnumerator ToShop()
    {
        yield return Wait.Seconds(0.5f);
        InBuyJewel();
    }
}
