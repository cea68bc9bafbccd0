using K7.Game;

namespace TovarLib;

/// <summary>
/// Fills the label beside it with one text as soon as that text's category is loaded, and switches itself off then: a screen
/// may still ask for the text, to fill in numbers. A template names the text once: <c>text=Cmn.Btn_Close</c>.
/// </summary>
public sealed class FixedStringTagForUILabel : Component
{
    [Authored] private TextName m_text;

    static FixedStringTagForUILabel() => TextValues.Add(TextName.Parse);

    public TextName Name
    {
        get => m_text;
        set => m_text = value;
    }

    public FixedStringAppCategory.ID Category => m_text.Category;

    public int EnumString => m_text.Id;

    public string? Text => FixedStringManager.Instance?.GetString(Category, EnumString);

    protected override void Wake()
    {
        // What the template shows in the meantime is for its author only.
        if (Enabled && GetComponent<Label>() is { } label)
            label.Text = "";
    }

    protected override void Tick()
    {
        if (FixedStringManager.Instance is not { } texts || !texts.IsLoaded(Category))
            return;
        if (GetComponent<Label>() is { } label && Text is { } text)
            label.Text = text;
        Enabled = false;
    }
}
