namespace K7.Game;

/// <summary>The content of the plain list of gems.</summary>
public sealed class UIDialogBuyMain : Component
{
    [Authored] public UIScrollViewCamera uiScrollViewCamera = null!;
}
