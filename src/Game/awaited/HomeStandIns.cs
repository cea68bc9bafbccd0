using K7.Engine.Graphics;

namespace K7.Game;

// These stand where the rewards of events will be, with what the home screen needs of them:
// whoever brings a type of this name deletes its stand-in here.

public sealed class UIDialogEventPtRewardMain : Component
{
    [Authored] private Picture m_texture = null!;
    [Authored] private Label m_label = null!;

    public void SetupItem(Sys.ItemType itemType, int? optionId, string uiText, string tagName) =>
        (m_texture.Texture, m_label.Text) =
            (AppResourceManager.Load<Texture>(SysPath.GetIcon((int)itemType, optionId), tagName), uiText);
}
