using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Moves its object, with a figure in it, away from the window's edge, or from what lies over the figure, until a hand that is
/// held out can be seen, with what it holds. How far it reaches differs from figure to figure, and only the picture tells.
/// </summary>
public sealed class ArmRoom : Component
{
    [Authored] private Picture _figure = null!;

    /// <summary>From where the object rests to that edge; below 0 one at the left.</summary>
    [Authored] private float _room;

    /// <summary>How much of the picture is seen, from above.</summary>
    [Authored] private float _seen = 1;

    /// <summary>It moves no further than this, so as not to leave the window at the other side.</summary>
    [Authored] private float _most = float.MaxValue;

    private Texture? _measured;

    /// <inheritdoc cref="_room"/>
    public float Room
    {
        get => _room;
        set => (_room, _measured) = (value, null);
    }

    protected override void LateTick()
    {
        if (_figure.Texture is not { Filling: >= 0 } picture || picture == _measured)
            return;
        _measured = picture;
        var (left, right) = picture.Breadth(new Rect(0, 0, picture.Width, picture.Height * _seen));
        var scale = _figure.Width / picture.Width * Object.LocalScale.X;
        var middle = picture.Width / 2f;
        var aside = _room < 0 ? MathF.Max(0, _room - (left - middle) * scale) : MathF.Min(0, _room - (right - middle) * scale);
        Object.LocalPosition = Object.LocalPosition with { X = Math.Clamp(aside, -_most, _most) };
    }
}
