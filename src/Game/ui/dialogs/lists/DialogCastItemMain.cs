namespace K7.Game;

/// <summary>A line of a show's cast. The list's owner writes it.</summary>
public sealed class DialogCastItemMain : Component
{
    [Authored] public Label nameUILabel = null!;
    [Authored] public Label textUILabel = null!;
}
