namespace K7.Game;

/// <summary>A show's story in a list. The list's owner writes it.</summary>
public sealed class DialogSynopsisItemMain : Component
{
    [Authored] public Label titleUILabel = null!;
    [Authored] public Label textUILabel = null!;
}
