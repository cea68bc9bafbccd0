namespace K7.Game;

/// <summary>The title of a dialog, with or without an icon before it.</summary>
public sealed class UIDialogTitle : Component
{
    [Authored] public Label? label;
    [Authored] public Sprite? icon;

    public void SetText(string? text)
    {
        label?.Write(text);
        GetComponent<Table>()?.LayOut();
    }

    public void SetIcon(UIDialog.Icon iconType)
    {
        if (icon is not null)
            icon.SpriteName = UIDialogManagerBase.GetBeltIconName(iconType);
    }
}
