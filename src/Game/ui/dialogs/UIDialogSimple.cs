namespace K7.Game;

/// <summary>A dialog that says one thing.</summary>
public sealed class UIDialogSimple : UIDialog
{
    private Label? Label => ui?.GetComponent<UIDialogText>()?.label;

    /// <summary>Setting nothing keeps the text.</summary>
    public string? Text
    {
        get => Label?.Text;
        set
        {
            if (value is not null)
                Label?.Write(value);
        }
    }
}
