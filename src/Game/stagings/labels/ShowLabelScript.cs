namespace K7.Game;

/// <summary>Words on a sign or a prop.</summary>
public sealed class ShowLabelScript : Component
{
    [Authored] public Label? label;

    /// <summary>What gets the label's width and height.</summary>
    [Authored] public Widget? widget;
}
