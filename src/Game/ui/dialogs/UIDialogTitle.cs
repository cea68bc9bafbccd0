namespace K7.Game;

/// <summary>The title of a dialog, with or without an icon before it.</summary>
public sealed class UIDialogTitle : Component
{
    [Authored] private Label? m_label;
    [Authored] private Sprite? m_icon;

    public void SetText(string? text)
    {
        m_label?.Write(text);
        // An icon says nothing by itself.
        m_icon?.Object.SetActive(!string.IsNullOrEmpty(text));
        GetComponent<Table>()?.LayOut();
    }

    public void SetIcon(UIDialog.Icon iconType)
    {
        if (m_icon is not null)
            m_icon.SpriteName = UIDialogManagerBase.GetBeltIconName(iconType);
    }
}
