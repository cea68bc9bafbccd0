using System.Collections;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>Where nothing shines through a picture, noted in blocks of two by two pixels.</summary>
internal sealed class Opacity
{
    private readonly int _width, _height;
    private readonly BitArray _blocks;

    public Opacity(SKBitmap picture)
    {
        (_width, _height) = ((picture.Width + 1) / 2, (picture.Height + 1) / 2);
        _blocks = new BitArray(_width * _height, true);
        var pixels = MemoryMarshal.Cast<byte, Color32>(picture.GetPixelSpan());
        for (var y = 0; y < picture.Height; y++)
        {
            var row = pixels.Slice(y * picture.Width, picture.Width);
            for (var x = 0; x < row.Length; x++)
                if (row[x].A < byte.MaxValue)
                    _blocks[y / 2 * _width + x / 2] = false;
        }
    }

    /// <summary>Whether all of this part is opaque, told in pixels.</summary>
    public bool IsFull(Rect part)
    {
        var right = Math.Min((int)MathF.Ceiling(part.Right / 2), _width);
        var bottom = Math.Min((int)MathF.Ceiling(part.Bottom / 2), _height);
        for (var y = Math.Max(0, (int)part.Y / 2); y < bottom; y++)
            for (var x = Math.Max(0, (int)part.X / 2); x < right; x++)
                if (!_blocks[y * _width + x])
                    return false;
        return true;
    }
}
