/*
 * Shows one title screen's picture in the scroll list. It keeps no choice of its own: the list
 * gets the id and the item through onInit when the cell is filled, and through onClick at a tap.
 */
using K7.Engine.Graphics;
using static K7.Game.DialogContWTitleScreenScroll;

namespace K7.Game;

/// <summary>One title screen to choose.</summary>
public sealed class DialogContWTitleScreenItem : Component
{
    [Authored] private SceneObject m_selectFrame = null!;
    [Authored] private Picture m_texture = null!;

    public void OnAwake(int titleScreenId, DelegateTitleScreen onInit, DelegateTitleScreen onClick)
    {
        m_texture.Texture = AppResourceManager.Load<Texture>(SysPath.GetTitleScreen(titleScreenId), AppSceneMenu.TagName);
        onInit(titleScreenId, this);
        Object.OnSilentTap(() => onClick(titleScreenId, this));
    }

    public void SetSelectFrame(bool enable)
    {
        // The frame is hidden by a scale of zero and is never deactivated here. Activating it
        // covers a frame that starts out inactive.
        if (enable)
            m_selectFrame.SetActive(true);
        m_selectFrame.LocalScale = enable ? Vector3.One : Vector3.Zero;
    }
}
