/*
 * Switches a tab between its lit and its usual look, setting the sprite and the letters' colour
 * index together so that the two agree.
 */
using TovarLib;

namespace K7.Game;

/// <summary>One of the profile's tabs.</summary>
public sealed class MenuProfileTabButton : Component
{
    private const int UsualLetters = 0, LitLetters = 2;

    [Authored] private Sprite m_sprite = null!;
    [Authored] private UILabelColorContainer m_letters = null!;

    public void selectButton(bool enable) => (m_sprite.SpriteName, m_letters.ApplyColorIndex) = enable
        ? (UIDialogManagerBase.SPRITE_NAME_TAB_BTN_ON, LitLetters)
        : (UIDialogManagerBase.SPRITE_NAME_TAB_BTN_OFF, UsualLetters);
}
