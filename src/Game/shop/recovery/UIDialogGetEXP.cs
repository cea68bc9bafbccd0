/*
 * Lists the experience items the player holds, one row each, through the opening steps of its
 * base. Pressing a row hands the item to the shared manager with a count of one.
 */
namespace K7.Game;

/// <summary>The player's items that bring experience.</summary>
public sealed class UIDialogGetEXP : UIDialogRecoverBase
{
    private readonly RecoverRows _rows = new();

    protected override void init(Action? finishDel)
    {
        m_type = Sys.ItemEffectType.EXP;
        m_camera.OnStart(PathItem, 0, m_tagName, _rows.Fill, null);
    }

    protected override void resetScrollViewCamera()
    {
        _rows.Clear();
        foreach (var item in SysUser.GetEXPItemList() ?? [])
            _rows.Add(row => row.Init(item.item_id, UIDialogRecoverItem.DefaultItemCount));
        m_camera.OnFilter(_rows.Count, true);
    }

    /// <summary>
    /// Relies on the base having rebuilt the rows first.
    /// </summary>
    protected override void setBlank() => m_scrollView.EnableBlankText(_rows.Count == 0);
}
