using System.Numerics;
using K7.Engine.Graphics;

namespace K7.Engine.Text;

/// <summary>How a text is set. All measures are units of the game's screen.</summary>
public sealed record TextFormat
{
    /// <summary>The face's weight: 400 regular, 500 medium, 700 bold. The nearest one there is gets used.</summary>
    public int Weight { get; init; } = 500;

    /// <summary>The type's size.</summary>
    public float Size { get; init; } = 18;

    public TextAlign Align { get; init; }

    /// <summary>The box; 0 leaves a side free.</summary>
    public float Width { get; init; }
    public float Height { get; init; }

    public TextOverflow Overflow { get; init; }

    /// <summary>0 for any number.</summary>
    public int MaxLines { get; init; }

    /// <summary>Added between letters and between lines.</summary>
    public float LetterSpacing { get; init; }
    public float LineSpacing { get; init; }

    /// <summary>Whether [RRGGBB], [RRGGBBAA] and [-] colour the text. Off for what a player types.</summary>
    public bool Markup { get; init; } = true;

    public TextEffect Effect { get; init; }
    public Color EffectColor { get; init; } = Color.Black;

    /// <summary>The outline's width around the letters.</summary>
    public float EffectSize { get; init; } = 2;

    /// <summary>Where the shadow falls, y up.</summary>
    public Vector2 ShadowOffset { get; init; } = new(0, -2);

    /// <summary>Both colour each line from top to bottom, on top of the tint.</summary>
    public Color? GradientTop { get; init; }
    public Color? GradientBottom { get; init; }
}
