using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Lays its object, a shadow, below the feet of a whole figure beside it. How far down these reach differs from figure to figure,
/// and only the picture tells.
/// </summary>
public sealed class FootShadow : Component
{
    private const float FootHeight = 0.05f, Margin = 44, Rise = 12;

    [Authored] private Picture _figure = null!;

    private Texture? _measured;

    protected override void LateTick()
    {
        if (_figure.Texture is not { Filling: >= 0 } picture || picture == _measured)
            return;
        _measured = picture;
        var ground = picture.Trim(new Rect(0, 0, picture.Width, picture.Height)).Bottom;
        var feet = picture.Trim(new Rect(0, ground - picture.Height * FootHeight, picture.Width, picture.Height * FootHeight));
        var scale = _figure.Width / picture.Width;
        Object.GetComponent<Widget>()!.Width = feet.Width * scale + Margin;
        Object.LocalPosition = _figure.Object.LocalPosition + new Vector3(
            _figure.Corner.X + (feet.X + feet.Width / 2) * scale, _figure.Corner.Y + (picture.Height - ground) * scale + Rise, 0);
    }
}
