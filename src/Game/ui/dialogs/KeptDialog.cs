namespace K7.Game;

/// <summary>
/// A dialog that is made when it is first needed and then kept, and made anew if it went with its tag. Its buttons are bound
/// once, so what differs from one use to the next goes through fields of its owner.
/// </summary>
public sealed class KeptDialog<T>(Func<T> make) where T : UIDialog
{
    private T? _dialog;

    public T Dialog => Made ?? (_dialog = make());

    /// <summary>The dialog if it is there. Asking makes none.</summary>
    public T? Made => Alive(_dialog) ? _dialog : null;

    /// <summary>From the start of its coming to the end of its going.</summary>
    public bool IsOpen => Made is { IsActive: true };

    public void In(Action? finished = null) => Dialog.In(_ => finished?.Invoke());

    /// <summary>Opens one whose content is a plain text, with these words.</summary>
    public void Say(string text)
    {
        Dialog.ui?.GetComponent<UIDialogText>()?.label?.Write(text);
        In();
    }

    /// <summary>Closes it and then goes on; at once if it isn't open.</summary>
    public void Out(Action? finished = null)
    {
        if (IsOpen)
            Dialog.Out(_ => finished?.Invoke());
        else
            finished?.Invoke();
    }
}
