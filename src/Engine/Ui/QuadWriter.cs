using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace K7.Engine.Ui;

/// <summary>Places rectangles of one texture in the world and puts them into the canvas's batch. Lives on the stack.</summary>
public readonly ref struct QuadWriter(Canvas canvas, Texture texture, Material? material, in Matrix4x4 world, Color32 tint)
{
    private readonly Vector3 _right = new(world.M11, world.M12, world.M13);
    private readonly Vector3 _up = new(world.M21, world.M22, world.M23);
    private readonly Vector3 _origin = world.Translation;
    private readonly Vector2 _pixel = new(1f / texture.Width, 1f / texture.Height);

    /// <summary>A rectangle from its bottom left to its top right corner, with the same corners in texture pixels.</summary>
    public void Add(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo) =>
        Write(canvas.Reserve(texture, material, 1), from, to, uvFrom, uvTo);

    /// <summary>A rectangle whose sides fade out over so much: cut off hard, a turned one has stairs there.</summary>
    public void AddSoft(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, float width)
    {
        var (half, share) = (new Vector2(width / 2), new Vector2(width) / (to - from));
        var (uvInner, uvInnerTo) = (uvFrom + (uvTo - uvFrom) * share, uvTo - (uvTo - uvFrom) * share);
        var quads = canvas.Reserve(texture, material, 5);
        var inner = quads[..4];
        Span<Vertex> outer = stackalloc Vertex[4];
        Write(inner, from + half, to - half, uvInner, uvInnerTo);
        Write(outer, from - half, to + half, uvFrom, uvTo);
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            var side = quads.Slice((i + 1) * 4, 4);
            (side[0], side[1], side[2], side[3]) = (outer[i], outer[next], inner[next], inner[i]);
            side[0].Color = side[1].Color = default;
        }
    }

    /// <summary>Nine pieces: corners keep their size, edges stretch one way, the middle both ways.</summary>
    public void AddFrame(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, in SpriteData sprite)
    {
        var size = Vector2.Abs(to - from);
        var unit = 1 / sprite.PixelsPerUnit;
        // A rectangle smaller than its borders squeezes them rather than letting them overlap.
        var squeeze = new Vector2(
            Math.Min(1, size.X / Math.Max(0.001f, (sprite.Left + sprite.Right) * unit)),
            Math.Min(1, size.Y / Math.Max(0.001f, (sprite.Top + sprite.Bottom) * unit)));
        var direction = new Vector2(Math.Sign(to.X - from.X), Math.Sign(to.Y - from.Y));
        var lower = new Vector2(sprite.Left, sprite.Bottom);
        var upper = new Vector2(sprite.Right, sprite.Top);
        ReadOnlySpan<Vector2> at = [from, from + lower * unit * squeeze * direction, to - upper * unit * squeeze * direction, to];
        ReadOnlySpan<Vector2> uv =
        [
            uvFrom, new(uvFrom.X + lower.X, uvFrom.Y - lower.Y), new(uvTo.X - upper.X, uvTo.Y + upper.Y), uvTo,
        ];
        var vertices = canvas.Reserve(texture, material, 9);
        for (var y = 0; y < 3; y++)
            for (var x = 0; x < 3; x++)
                Write(vertices.Slice((y * 3 + x) * 4, 4),
                    new(at[x].X, at[y].Y), new(at[x + 1].X, at[y + 1].Y),
                    new(uv[x].X, uv[y].Y), new(uv[x + 1].X, uv[y + 1].Y));
    }

    /// <summary>A bar with round ends. One that is too short for both shows as much of its beginning as there is.</summary>
    public void AddBar(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, in SpriteData sprite)
    {
        var length = Math.Abs(to.X - from.X) * sprite.PixelsPerUnit;
        if (length < sprite.Left + sprite.Right)
            Add(from, to, uvFrom, new(uvFrom.X + length, uvTo.Y));
        else
            AddFrame(from, to, uvFrom, uvTo, sprite);
    }

    /// <summary>The picture in its own size, again and again from the bottom left corner; the last ones are cut off.</summary>
    public void AddTiles(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, Vector2 tile)
    {
        if (tile.X < 1 || tile.Y < 1)
            return;
        for (var y = from.Y; y < to.Y; y += tile.Y)
            for (var x = from.X; x < to.X; x += tile.X)
            {
                var part = Vector2.Min(Vector2.One, (to - new Vector2(x, y)) / tile);
                Add(new(x, y), new Vector2(x, y) + tile * part, uvFrom, uvFrom + (uvTo - uvFrom) * part);
            }
    }

    /// <summary>The part of the picture between the middle of its left side and all of its right one.</summary>
    public void AddRay(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo)
    {
        // Its tip isn't a point: the soft edge of the picture's own needs a little room.
        const float tip = 1 / 64f;
        var four = canvas.Reserve(texture, material, 1);
        four[0] = Corner(new(0, 0.5f - tip), from, to, uvFrom, uvTo);
        four[1] = Corner(new(0, 0.5f + tip), from, to, uvFrom, uvTo);
        four[2] = Corner(Vector2.One, from, to, uvFrom, uvTo);
        four[3] = Corner(Vector2.UnitX, from, to, uvFrom, uvTo);
    }

    /// <summary>The part of the picture that a hand sweeps, from the top with the clock.</summary>
    public void AddPie(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo, float amount)
    {
        // Eight wedges between corners and edge middles; each is a quad with two points on one spot.
        ReadOnlySpan<Vector2> rim =
            [new(0.5f, 1), new(1, 1), new(1, 0.5f), new(1, 0), new(0.5f, 0), new(0, 0), new(0, 0.5f), new(0, 1), new(0.5f, 1)];
        var middle = new Vector2(0.5f);
        for (var i = 0; i < 8 && amount * 8 > i; i++)
        {
            Vector2 start = rim[i], end = rim[i + 1];
            if (amount * 8 < i + 1)
            {
                var angle = amount * MathF.Tau;
                var ray = new Vector2(MathF.Sin(angle), MathF.Cos(angle));
                end = middle + ray * (0.5f / Math.Max(Math.Abs(ray.X), Math.Abs(ray.Y)));
            }
            var wedge = canvas.Reserve(texture, material, 1);
            wedge[0] = Corner(middle, from, to, uvFrom, uvTo);
            wedge[1] = Corner(start, from, to, uvFrom, uvTo);
            wedge[2] = wedge[3] = Corner(end, from, to, uvFrom, uvTo);
        }
    }

    private Vertex Corner(Vector2 share, Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo) =>
        At(from + (to - from) * share, uvFrom + (uvTo - uvFrom) * share);

    private void Write(Span<Vertex> four, Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo)
    {
        four[0] = At(from, uvFrom);
        four[1] = At(new(from.X, to.Y), new(uvFrom.X, uvTo.Y));
        four[2] = At(to, uvTo);
        four[3] = At(new(to.X, from.Y), new(uvTo.X, uvFrom.Y));
    }

    private Vertex At(Vector2 point, Vector2 uv) => new(_origin + _right * point.X + _up * point.Y, uv * _pixel, tint);
}
