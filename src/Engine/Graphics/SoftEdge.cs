using System.Numerics;

namespace K7.Engine.Graphics;

/// <summary>
/// An upright window in the vertices' space towards whose sides things fade out. Quads are cut where the fading begins and
/// ends and their corners dimmed, so it works with every material and costs no draw call.
/// </summary>
/// <param name="Width">How far in from the left and right, and from the top and bottom, the fading reaches.</param>
public readonly record struct SoftEdge(Vector2 Min, Vector2 Max, Vector2 Width)
{
    /// <summary>The ends of a side and the four lines that may cross it.</summary>
    private const int MostCuts = 6;

    private const int MostPieces = (MostCuts - 1) * (MostCuts - 1);

    /// <summary>Writes the quads faded, and tells how many they became. Where room is short they stay in one piece.</summary>
    internal int Fade(ReadOnlySpan<Vertex> quads, Span<Vertex> room)
    {
        Span<float> along = stackalloc float[MostCuts], across = stackalloc float[MostCuts];
        var made = 0;
        for (var i = 0; i < quads.Length; i += 4)
        {
            var quad = quads.Slice(i, 4);
            if (IsClear(quad[0]) && IsClear(quad[1]) && IsClear(quad[2]) && IsClear(quad[3]))
            {
                quad.CopyTo(room[made..]);
                made += 4;
                continue;
            }
            var mayCut = room.Length - made >= quads.Length - i + MostPieces * 4 && IsUpright(quad);
            var columns = Cut(quad[0].Position, quad[1].Position, mayCut, along);
            var rows = Cut(quad[0].Position, quad[3].Position, mayCut, across);
            for (var s = 0; s < columns; s++)
                for (var t = 0; t < rows; t++)
                {
                    room[made++] = At(quad, along[s], across[t]);
                    room[made++] = At(quad, along[s + 1], across[t]);
                    room[made++] = At(quad, along[s + 1], across[t + 1]);
                    room[made++] = At(quad, along[s], across[t + 1]);
                }
        }
        return made / 4;
    }

    /// <summary>Whether a corner lies where nothing fades, as most do.</summary>
    private bool IsClear(in Vertex corner)
    {
        var inside = Vector2.Min(corner.Position.AsVector2() - Min, Max - corner.Position.AsVector2());
        return (Width.X <= 0 || inside.X >= Width.X) && (Width.Y <= 0 || inside.Y >= Width.Y);
    }

    private static bool IsUpright(ReadOnlySpan<Vertex> quad)
    {
        var (first, second) = (quad[1].Position - quad[0].Position, quad[3].Position - quad[0].Position);
        return first.X == 0 && second.Y == 0 || first.Y == 0 && second.X == 0;
    }

    /// <summary>Finds where a side is cut, as ascending shares from 0 to 1, and tells into how many pieces.</summary>
    private int Cut(Vector3 from, Vector3 to, bool mayCut, Span<float> shares)
    {
        var count = 0;
        shares[count++] = 0;
        var axis = from.X == to.X ? 1 : 0;
        if (mayCut && Width[axis] > 0)
            foreach (var line in (ReadOnlySpan<float>)[Min[axis], Min[axis] + Width[axis], Max[axis] - Width[axis], Max[axis]])
                if ((line - from[axis]) / (to[axis] - from[axis]) is > 0 and < 1 and var share)
                    shares[count++] = share;
        shares[..count].Sort();
        shares[count] = 1;
        return count;
    }

    private Vertex At(ReadOnlySpan<Vertex> quad, float s, float t)
    {
        ReadOnlySpan<float> weights = [(1 - s) * (1 - t), s * (1 - t), s * t, (1 - s) * t];
        var (position, uv, color) = (Vector3.Zero, Vector2.Zero, Vector4.Zero);
        for (var i = 0; i < 4; i++)
        {
            var (r, g, b, a) = quad[i].Color;
            position += quad[i].Position * weights[i];
            uv += quad[i].Uv * weights[i];
            color += new Vector4(r, g, b, a) * weights[i];
        }
        var inside = Vector2.Min(position.AsVector2() - Min, Max - position.AsVector2());
        color = color * Share(inside.X, Width.X) * Share(inside.Y, Width.Y) + new Vector4(0.5f);
        return new Vertex(position, uv, new Color32((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)color.W));

        static float Share(float inside, float width) => width > 0 ? Math.Clamp(inside / width, 0, 1) : 1;
    }
}
