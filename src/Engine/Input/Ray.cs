using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Input;

/// <summary>What lies under one point of a camera's picture: a line from the nearest to the farthest place.</summary>
internal readonly struct Ray
{
    private readonly Vector3 _from;
    private readonly Vector3 _to;
    private readonly Vector3 _perWay;

    public Ray(Vector3 from, Vector3 to)
    {
        (_from, _to) = (from, to);
        // Along a side on which the line stands still it is everywhere at once, not nowhere.
        var way = to - from;
        _perWay = new Vector3(1 / NotZero(way.X), 1 / NotZero(way.Y), 1 / NotZero(way.Z));
    }

    /// <summary>The same line in an object's own space; false when the object was scaled to nothing.</summary>
    public bool TryBringInto(SceneObject space, out Ray local)
    {
        var isThere = space.TryInvert(out var inverse);
        local = new Ray(Vector3.Transform(_from, inverse), Vector3.Transform(_to, inverse));
        return isThere;
    }

    public bool Meets(in Box box)
    {
        // Most boxes are flat, and the smallest rounding would miss them.
        var margin = new Vector3(0.01f);
        var a = (box.Min - margin - _from) * _perWay;
        var b = (box.Max + margin - _from) * _perWay;
        // The shares of the line at which it has entered all sides, and at which it leaves the first one.
        var (enters, leaves) = (Vector3.Min(a, b), Vector3.Max(a, b));
        return Math.Max(0, Math.Max(enters.X, Math.Max(enters.Y, enters.Z)))
            <= Math.Min(1, Math.Min(leaves.X, Math.Min(leaves.Y, leaves.Z)));
    }

    private static float NotZero(float way) => Math.Abs(way) < 1e-6f ? 1e-6f : way;
}
