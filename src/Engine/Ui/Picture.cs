using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>A whole texture: a card, a background, what a camera drew. One that was released shows nothing.</summary>
public sealed class Picture : Widget
{
    [Authored] private Texture? _picture;
    [Authored] private Vector2 _uvFrom = Vector2.Zero;
    [Authored] private Vector2 _uvTo = Vector2.One;
    [Authored] private BlendMode _blend;
    [Authored] private Material? _material;

    /// <summary>
    /// While a new texture is on its way the one before stays, and no frame waits; only the first is waited for. For what
    /// changes as one scrolls.
    /// </summary>
    [Authored] private bool _isPatient;
    private Texture? _shown;

    // What there is to see of the part, in pixels of the texture, and when that was found out.
    private Rect _filled;
    private (Texture? Texture, int Filling, Vector2 From, Vector2 To) _trimmed;

    public Texture? Texture
    {
        get => _picture;
        set => _picture = value;
    }

    public Material? Material
    {
        get => _material;
        set => _material = value;
    }

    /// <inheritdoc cref="SetPart"/>
    internal (Vector2 From, Vector2 To) Part => (_uvFrom, _uvTo);

    /// <summary>The part shown, as shares of the texture from its bottom left corner.</summary>
    public void SetPart(Vector2 from, Vector2 to) => (_uvFrom, _uvTo) = (from, to);

    public override bool IsReady => _picture?.IsReady != false;

    public override void Fetch() => _picture?.Fetch();

    protected override void Shown() => Fetch();

    protected internal override void Draw(in DrawContext context)
    {
        if (_isPatient && _picture is { IsReady: false } && _shown is { IsDisposed: false })
            _picture.Fetch();
        else
            _shown = _picture;
        if (_shown is not { IsDisposed: false } texture)
            return;
        if (texture.Parts is { } parts)
            parts.Seen = (PixelOf(context, Corner), PixelOf(context, Corner + Size));
        var size = new Vector2(texture.Width, texture.Height);
        Vector2 from = Corner, to = Corner + Size;
        Vector2 uvFrom = new Vector2(_uvFrom.X, 1 - _uvFrom.Y) * size, uvTo = new Vector2(_uvTo.X, 1 - _uvTo.Y) * size;
        if (_material is null && uvFrom.X < uvTo.X && uvTo.Y < uvFrom.Y && texture.Filling is >= 0 and var filling)
        {
            // Empty margins cost as much as the picture, and most parts of a figure are more margin than part.
            if (_trimmed != (texture, filling, uvFrom, uvTo))
            {
                _trimmed = (texture, filling, uvFrom, uvTo);
                _filled = texture.Trim(new Rect(uvFrom.X, uvTo.Y, uvTo.X - uvFrom.X, uvFrom.Y - uvTo.Y));
            }
            if (_filled.Width <= 0)
                return;
            var (low, high) = (new Vector2(_filled.X, _filled.Bottom), new Vector2(_filled.Right, _filled.Y));
            var scale = (to - from) / (uvTo - uvFrom);
            (from, to) = (from + (low - uvFrom) * scale, to + (high - uvTo) * scale);
            (uvFrom, uvTo) = (low, high);
        }
        var world = Object.WorldMatrix;
        var quad = new QuadWriter(context.Canvas, texture, _material ?? Material.Plain(_blend), world, Tint);
        var pixel = 1 / (context.PixelScale * new Vector2(world.M11, world.M12).Length());
        // What has margins of its own fades out there. A card is full up to its edge.
        if (world.M12 != 0 && _material is null && from == Corner && to == Corner + Size && Math.Min(Size.X, Size.Y) > 2 * pixel)
            quad.AddSoft(from, to, uvFrom, uvTo, pixel);
        else
            quad.Add(from, to, uvFrom, uvTo);
    }

    private float PixelOf(in DrawContext context, Vector2 corner) =>
        context.Canvas.PixelOf(Vector3.Transform(new Vector3(corner, 0), Object.WorldMatrix)).X;
}
