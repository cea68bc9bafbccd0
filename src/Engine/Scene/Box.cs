using System.Numerics;

namespace K7.Engine.Scene;

/// <summary>A box along the axes, from one corner to the opposite one. The empty box holds nothing, not even a point.</summary>
public struct Box(Vector3 min, Vector3 max)
{
    public Vector3 Min = min;
    public Vector3 Max = max;

    public static Box Empty => new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

    public static Box Around(Vector3 center, Vector3 size) => new(center - size / 2, center + size / 2);

    public readonly bool IsEmpty => Min.X > Max.X;

    public readonly Vector3 Center => (Min + Max) / 2;

    public readonly Vector3 Size => IsEmpty ? default : Max - Min;

    public void Add(in Box other)
    {
        Min = Vector3.Min(Min, other.Min);
        Max = Vector3.Max(Max, other.Max);
    }

    /// <summary>The smallest box around this one after it was moved, turned or scaled.</summary>
    public readonly Box Transform(in Matrix4x4 m)
    {
        var center = Vector3.Transform((Min + Max) / 2, m);
        var half = (Max - Min) / 2;
        var reach = Vector3.Abs(new Vector3(m.M11, m.M12, m.M13)) * half.X
            + Vector3.Abs(new Vector3(m.M21, m.M22, m.M23)) * half.Y
            + Vector3.Abs(new Vector3(m.M31, m.M32, m.M33)) * half.Z;
        return new Box(center - reach, center + reach);
    }

    /// <summary>Whether the two share a point when looked at from the front; depth does not count.</summary>
    public readonly bool OverlapsFlat(in Box other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;
}
