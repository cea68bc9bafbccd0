using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>One look of a text. What it doesn't name stays as it is.</summary>
[Authored]
public sealed class UILabelColors
{
    public Color? Tint;
    public Color? Effect;
    public Color? GradientTop;
    public Color? GradientBottom;

    public void ApplyTo(Label label)
    {
        label.Color = Tint ?? label.Color;
        label.EffectColor = Effect ?? label.EffectColor;
        label.GradientTop = GradientTop ?? label.GradientTop;
        label.GradientBottom = GradientBottom ?? label.GradientBottom;
    }
}
