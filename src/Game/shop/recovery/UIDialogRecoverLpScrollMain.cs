using K7.Engine.Input;

namespace K7.Game;

/// <summary>The LP dialog's list, and the banner that leads to the shop.</summary>
public sealed class UIDialogRecoverLpScrollMain : UIDialogScrollView
{
    [Authored] private BoxCollider shopSetCol = null!;

    public void SetShopCol(Action click) => shopSetCol.Object.OnTap(click);
}
