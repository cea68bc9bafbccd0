namespace K7.Game;

/// <summary>Asks whether to skip the credits.</summary>
public sealed class StaffRollDialogManager
{
    private UIDialogSimple? m_skipDialog;

    /// <summary>Both actions run when the dialog has gone.</summary>
    public void CreateSkipDialog(string title, string text, string okLabel, string cancelLabel, Action ok, Action cancel) =>
        m_skipDialog = UIDialogManager.CreateSimple_Ne_Po(
            UIDialog.Icon.Caution, title, text, cancelLabel, _ => m_skipDialog!.Out(_ => cancel()), okLabel,
            _ => m_skipDialog!.Out(_ => ok()), App.UI.Front, AppSceneStaffRoll.TagName);

    public void SkipIn(Action? finish) => m_skipDialog?.In(_ => finish?.Invoke());
}
