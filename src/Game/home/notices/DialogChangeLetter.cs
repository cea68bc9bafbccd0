/*
 * Fills the content that MypageDialogManager opens for exchanged letters: the old and the new
 * icon, and a label with the old item's name and the number.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Content that shows letters which have run out beside those given for them.</summary>
public sealed class DialogChangeLetter : Component
{
    [Authored] private Picture m_item01 = null!;
    [Authored] private Picture m_item02 = null!;
    [Authored] private Label m_label = null!;

    public void Initialize(int itemId, int changeItemId, uint num)
    {
        m_item01.Texture = PictureOf(itemId);
        m_item02.Texture = PictureOf(changeItemId);
        m_label.Fill(SysString.GetItemName(itemId), num);
    }

    /// <summary>
    /// The icon's path is built from the item id, and it is loaded under the home scene's tag.
    /// </summary>
    private static Texture? PictureOf(int itemId) =>
        AppResourceManager.Load<Texture>(SysString.Format(AppSceneMypage.SCOUTLETTER_ICON_PATH, itemId), AppSceneMypage.TagName);
}
