using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;

namespace K7.Engine.Ui;

/// <summary>
/// Moves the part that is shown of a figure's picture to a side, when something would be cut off there while there is room at the
/// other one: whoever plays the violin needs more of it than whoever folds their hands.
/// </summary>
public sealed class Framing : Component
{
    private Picture _picture = null!;
    private Texture? _measured;

    /// <summary>Of the part without a figure in it.</summary>
    private Vector2 _from, _to;

    protected override void Wake()
    {
        _picture = Object.GetComponent<Picture>()!;
        (_from, _to) = _picture.Part;
    }

    protected override void LateTick()
    {
        if (_picture.Texture is not { Filling: >= 0 } texture || texture == _measured)
            return;
        _measured = texture;
        var (left, right) = texture.Breadth(
            new Rect(0, (1 - _to.Y) * texture.Height, texture.Width, (_to.Y - _from.Y) * texture.Height));
        var (before, after) = (left / texture.Width - _from.X, _to.X - right / texture.Width);
        var aside = before * after < 0 ? new Vector2((before - after) / 2, 0) : default;
        _picture.SetPart(_from + aside, _to + aside);
    }
}
