using System.Collections;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// Where nothing shines through a picture, noted in blocks of two by two pixels, and where there is anything at all, in blocks
/// of four by four.
/// </summary>
internal sealed class Opacity
{
    private const int Block = 4;

    private readonly int _width, _height, _columns, _rows;
    private readonly BitArray _blocks, _filled;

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

        (_columns, _rows) = ((picture.Width + Block - 1) / Block, (picture.Height + Block - 1) / Block);
        _filled = new BitArray(_columns * _rows);
        for (var y = 0; y < picture.Height; y++)
        {
            var row = pixels.Slice(y * picture.Width, picture.Width);
            for (var column = 0; column < _columns; column++)
                if (MemoryMarshal.AsBytes(row[(column * Block)..Math.Min((column + 1) * Block, row.Length)]).ContainsAnyExcept((byte)0))
                    _filled[y / Block * _columns + column] = true;
        }
    }

    /// <summary>Counts how often something came where nothing was.</summary>
    public int Changes { get; private set; }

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

    /// <summary>
    /// What is left of this part without its empty margins, told in pixels. A little of them stays, as the edges of what is drawn
    /// smaller reach into it.
    /// </summary>
    public Rect Trim(Rect part)
    {
        var (left, top) = (Math.Clamp((int)part.X / Block, 0, _columns), Math.Clamp((int)part.Y / Block, 0, _rows));
        var right = Math.Clamp((int)MathF.Ceiling(part.Right / Block), left, _columns);
        var bottom = Math.Clamp((int)MathF.Ceiling(part.Bottom / Block), top, _rows);
        while (top < bottom && IsEmpty(left, right, top, top + 1))
            top++;
        while (top < bottom && IsEmpty(left, right, bottom - 1, bottom))
            bottom--;
        if (top == bottom)
            return new Rect(part.X, part.Y, 0, 0);
        while (IsEmpty(left, left + 1, top, bottom))
            left++;
        while (IsEmpty(right - 1, right, top, bottom))
            right--;
        return new Rect((left - 1) * Block, (top - 1) * Block, (right - left + 2) * Block, (bottom - top + 2) * Block).Intersect(part);
    }

    /// <summary>From where to where there is more in this part than a light's glow, told in pixels.</summary>
    public (float Left, float Right) Breadth(Rect part)
    {
        var (left, right) = (Math.Max(0, (int)part.X / 2), Math.Min((int)MathF.Ceiling(part.Right / 2), _width));
        var (top, bottom) = (Math.Max(0, (int)part.Y / 2), Math.Min((int)MathF.Ceiling(part.Bottom / 2), _height));
        while (left < right && !IsSolid(left))
            left++;
        while (left < right && !IsSolid(right - 1))
            right--;
        return (left * 2, right * 2);

        bool IsSolid(int x)
        {
            for (var y = top; y < bottom; y++)
                if (_blocks[y * _width + x])
                    return true;
            return false;
        }
    }

    /// <summary>Something was laid into the picture, and may reach beyond it.</summary>
    public void Fill(int x, int y, int width, int height)
    {
        var isNew = false;
        for (var row = Math.Max(0, y / Block); row < _rows && row * Block < y + height; row++)
            for (var column = Math.Max(0, x / Block); column < _columns && column * Block < x + width; column++)
            {
                isNew |= !_filled[row * _columns + column];
                _filled[row * _columns + column] = true;
            }
        Changes += isNew ? 1 : 0;
    }

    private bool IsEmpty(int left, int right, int top, int bottom)
    {
        for (var row = top; row < bottom; row++)
            for (var column = left; column < right; column++)
                if (_filled[row * _columns + column])
                    return false;
        return true;
    }
}
