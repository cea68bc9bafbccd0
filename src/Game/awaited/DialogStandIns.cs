namespace K7.Game;

// These stand where the dialogs of events, lessons, menus and the tutorial will be, and say no more than that:
// whoever brings a type of this name deletes its stand-in here.

public sealed class UIDialogInputPt : AwaitedDialog
{
    public void Init(int eventId, string? tagName)
    {
    }
}
