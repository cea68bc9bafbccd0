/*
 * Makes a hidden balloon for each icon but None up front, then Show swaps which one is visible.
 */
using EmoIcon = K7.Game.CardDetailSdChrDataSet.EmoIcon;

namespace K7.Game;

/// <summary>The balloons that a small figure can have over its head, one at a time. All are made once.</summary>
internal sealed class SdEmotions
{
    private readonly Dictionary<EmoIcon, EmoIconScript> m_icons = [];
    private EmoIconScript? m_shown;

    public SdEmotions(SceneObject parent, string tagName)
    {
        foreach (var icon in Enum.GetValues<EmoIcon>())
        {
            if (icon == EmoIcon.None)
                continue;
            // The enum member's name is part of the path, so a new icon needs a prefab of the same
            // name.
            var balloon = AppUIManager.CreateInstance($"Prefab/3D/ShowMain/EmoIcon/{icon}.prefab", parent, tagName);
            balloon.SetActive(false);
            m_icons.Add(icon, balloon.GetOrAddComponent<EmoIconScript>());
        }
    }

    public void Show(EmoIcon icon)
    {
        m_shown?.Object.SetActive(false);
        // None has no entry, so the lookup gives null and nothing is shown; Hide relies on this.
        m_shown = m_icons.GetValueOrDefault(icon);
        m_shown?.Object.SetActive(true);
        // The number is padded to two digits: EmoIcon04 plays Emo04_In.
        m_shown?.ctrlFukiBaseAnimator?.Play($"Emo{(int)icon:00}_In");
    }

    public void Hide() => Show(EmoIcon.None);
}
