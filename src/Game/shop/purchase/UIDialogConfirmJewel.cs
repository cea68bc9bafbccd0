namespace K7.Game;

/// <summary>How many gems the player has: in all, paid for, and free.</summary>
public sealed class UIDialogConfirmJewel : UIDialog
{
    public void Refresh() => ui!.GetComponent<UIDialogConfirmJewelMain>()!.Show(
        SysUser.Instance.u_status?.diamond_purchase ?? 0, SysUser.Instance.u_status?.diamond_free ?? 0);
}
