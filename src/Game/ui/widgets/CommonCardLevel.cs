using System.Globalization;

namespace K7.Game;

/// <summary>A card's level, with a mark when it can rise no further.</summary>
public sealed class CommonCardLevel : MonoAutoHierarchy
{
    [Part("*Num*")] private Label? m_label_num;
    [Part("*Max*")] private Sprite? m_sprite_max;

    public void SetLabel(int level_num) => SetLabel(level_num.ToString(CultureInfo.InvariantCulture));

    public void SetLabel(string? text) => m_label_num?.Write(text);

    public void EnableMax(bool enable)
    {
        if (m_sprite_max is not null)
            m_sprite_max.Enabled = enable;
    }
}
