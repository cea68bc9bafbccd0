using K7.Engine.Input;

namespace K7.Game;

/// <summary>The content of <see cref="UIDialogSupport"/>: its three buttons.</summary>
public sealed class UIDialogSupportItem : Component
{
    [Authored] public Grid grid = null!;
    [Authored] public BoxCollider btn01Col = null!;
    [Authored] public BoxCollider btn03Col = null!;
    [Authored] public BoxCollider btn04Col = null!;
}
