/*
 * Passes a main and a smaller text on to the UIDialogText2BlockMain of the dialog's content. Until
 * Init has found that component, reading gives null and writing does nothing.
 */
namespace K7.Game;

/// <summary>A dialog that says one thing, and another one in smaller print.</summary>
public sealed class UIDialogText2Block : UIDialog
{
    private UIDialogText2BlockMain? m_textBlockMain;

    public string? textMain
    {
        get => m_textBlockMain?.GetMainText();
        set => m_textBlockMain?.SetMainText(value);
    }

    public string? textSub
    {
        get => m_textBlockMain?.GetSubText();
        set => m_textBlockMain?.SetSubText(value);
    }

    public void Init(string? textMain, string? textSub)
    {
        // Must come before the texts, whose setters go through this field.
        m_textBlockMain = ui?.GetComponent<UIDialogText2BlockMain>();
        (this.textMain, this.textSub) = (textMain, textSub);
    }
}
