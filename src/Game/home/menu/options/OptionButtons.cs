using TovarLib;

namespace K7.Game;

/// <summary>The buttons of one option, side by side. Those that are chosen are lit.</summary>
public sealed class OptionButtons : MonoAutoHierarchy
{
    [Part] private Sprite[] m_sprites = [];
    [Part] private UILabelColorContainer[] m_colors = [];

    public OptionButtons() => IsResting = true;

    /// <param name="pressed">Is told the button's place, from 0.</param>
    public void OnTap(Action<int> pressed)
    {
        foreach (var (place, sprite) in m_sprites.Index())
            sprite.Object.OnTap(() => pressed(place));
    }

    public void Show(Func<int, bool> isChosen)
    {
        for (var i = 0; i < m_sprites.Length; i++)
            (m_sprites[i].SpriteName, m_colors[i].ApplyColorIndex) = isChosen(i) ? ("SortSelBtn_1", 1) : ("SortSelBtn_0", 0);
    }
}
