using K7.Engine.Text;

namespace K7.Game;

/// <summary>Carries the font of the game on the template that names it.</summary>
public sealed class UIFont : Component
{
    [Authored] private Font? m_font;

    public Font? Font => m_font;
}
