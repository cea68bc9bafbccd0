namespace K7.Game;

/// <summary>Base of the dialogs that are still to come. Their window opens with a line that says so.</summary>
public abstract class AwaitedDialog : UIDialog;
