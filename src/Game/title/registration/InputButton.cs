using TovarLib;

namespace K7.Game;

/// <summary>A field of a form that shows what was entered, and opens the plate to type on when it is tapped.</summary>
public sealed class InputButton : MonoAutoHierarchy
{
    [Part] private Label m_label = null!;
    [Part] private UILabelColorContainer? m_color;
    private Action<string> m_open = _ => { };
    private EagerKeys? m_keys;
    private bool m_isOwn;

    public string Text
    {
        get => m_label.Text;
        set => m_label.Write(value);
    }

    /// <summary>Whether the player has written something here.</summary>
    public bool IsWritten => m_isOwn && Text != "";

    /// <param name="create">Makes the plate, at the first tap, for what is to receive the text.</param>
    /// <param name="entered">Runs when the field has a new text.</param>
    public void Bind(Func<Action<string>, UIDialogUIInput> create, Action? entered = null)
    {
        UIDialogUIInput? plate = null;
        m_open = text => (plate ??= create(text =>
        {
            Text = text;
            // A suggestion is pale until the player has made it their own.
            m_color?.ApplyColorIndex = 1;
            m_isOwn = true;
            entered?.Invoke();
        })).In(text);
        Object.OnTap(() =>
        {
            m_open(Text);
            // Whoever writes over a suggestion doesn't want to keep it.
            if (!m_isOwn)
                plate!.UiInput.SelectAll();
        });
    }

    /// <summary>Until something is written here, it takes what is typed without a tap, where nothing else has the keys.</summary>
    /// <param name="previous">The field whose turn comes before.</param>
    public void Listen(InputButton? previous = null)
    {
        m_keys = new(text => m_open(text));
        m_procedure.Func = () => m_keys.Update(!IsWritten && previous is not { IsWritten: false });
    }

    protected override void Hidden() => m_keys?.End();
}
