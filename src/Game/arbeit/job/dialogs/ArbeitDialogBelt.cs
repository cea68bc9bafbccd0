/*
 * Set only stores the text and returns the belt for chaining, while In creates the window once and
 * plays it with the latest text.
 */
namespace K7.Game;

/// <summary>A few words across the screen.</summary>
public sealed class ArbeitDialogBelt(string tagName)
{
    private UIDialogBelt? m_beltWindow;
    private string m_text = "";

    public ArbeitDialogBelt Set(string text)
    {
        m_text = text;
        return this;
    }

    public void In(Action? finish) =>
        (m_beltWindow ??= UIDialogManager.CreateBelt(App.UI.Front, tagName)).In(m_text, _ => finish?.Invoke());
}
