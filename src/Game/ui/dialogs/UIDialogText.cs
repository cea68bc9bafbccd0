namespace K7.Game;

/// <summary>Content that is one text.</summary>
public sealed class UIDialogText : Component
{
    [Authored] private Label? m_label;

    public Label? label => m_label;
}
