using TovarLib;

namespace K7.Game;

/// <summary>A field of a form that shows what was entered, and opens the plate to type on when it is tapped.</summary>
public sealed class InputButton : MonoAutoHierarchy
{
    [Part] private Label m_label = null!;
    [Part] private UILabelColorContainer? m_color;
    private bool m_isOwn;

    public string Text
    {
        get => m_label.Text;
        set => m_label.Write(value);
    }

    /// <param name="create">Makes the plate, at the first tap, for what is to receive the text.</param>
    /// <param name="entered">Runs when the field has a new text.</param>
    public void Bind(Func<Action<string>, UIDialogUIInput> create, Action? entered = null)
    {
        UIDialogUIInput? plate = null;
        Object.OnTap(() =>
        {
            plate ??= create(text =>
            {
                Text = text;
                // A suggestion is pale until the player has made it their own.
                m_color?.ApplyColorIndex = 1;
                m_isOwn = true;
                entered?.Invoke();
            });
            plate.In(Text);
            // Whoever writes over a suggestion doesn't want to keep it.
            if (!m_isOwn)
                plate.UiInput.SelectAll();
        });
    }
}
