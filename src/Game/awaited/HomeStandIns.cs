using K7.Engine.Graphics;

namespace K7.Game;

// These stand where the purchases and the rewards of events will be, with what the home screen needs of them:
// whoever brings a type of this name deletes its stand-in here.

public sealed class InAppPurchaseManager : MonoSingleton<InAppPurchaseManager>
{
    public enum ReceiptCheckType
    {
        None,
        Refresh,
        ReBoot,
    }

    public bool exceptionFlag { get; set; }

    public object? product { get; set; }

    public void ExceptionDialog(string tagName, Action? action) => action?.Invoke();

    public void VerifyCheckDialog(string tagName, Action? action, ReceiptCheckType type) => action?.Invoke();
}

public sealed class UIDialogEventPtRewardMain : Component
{
    [Authored] private Picture m_texture = null!;
    [Authored] private Label m_label = null!;

    public void SetupItem(Sys.ItemType itemType, int? optionId, string uiText, string tagName) =>
        (m_texture.Texture, m_label.Text) =
            (AppResourceManager.Load<Texture>(SysPath.GetIcon((int)itemType, optionId), tagName), uiText);
}
