/*
 * Shows or hides one tab and switches its look between lit and unlit. SettingButton must come
 * before PushButton, which builds the sprite's name on the base that was set there.
 */
using TovarLib;

namespace K7.Game;

/// <summary>The tab of a part of the album of pictures.</summary>
public sealed class MenuIllustAlbumTabButton : Component
{
    private const int LitLetters = 2;

    [Authored] private Sprite baseSprite = null!;
    [Authored] private UILabelColorContainer m_letters = null!;
    private string m_spriteName = "Mn_TabB01";

    public void SettingButton(MenuIllustAlbumTab.Section section, bool enbaleFlag)
    {
        Object.SetActive(enbaleFlag);
        // Second (2) gives "Mn_TabB02", and PushButton makes that "Mn_TabB02_1" when lit. A hidden
        // tab keeps its former name.
        if (enbaleFlag && section is >= MenuIllustAlbumTab.Section.First and <= MenuIllustAlbumTab.Section.Other)
            m_spriteName = $"Mn_TabB{(int)section:00}";
    }

    public void PushButton(bool pushFlag)
    {
        baseSprite.SpriteName = m_spriteName + (pushFlag ? "_1" : "_0");
        m_letters.ApplyColorIndex = pushFlag ? LitLetters : 0;
    }
}
