using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Input;

/// <summary>What lies under one point of a camera's picture: a line from the nearest to the farthest place.</summary>
internal readonly struct Ray(Vector3 from, Vector3 to)
{
    /// <summary>The same line in an object's own space; false when the object was scaled to nothing.</summary>
    public bool TryBringInto(SceneObject space, out Ray local)
    {
        var isThere = space.TryInvert(out var inverse);
        local = new Ray(Vector3.Transform(from, inverse), Vector3.Transform(to, inverse));
        return isThere;
    }

    public bool Meets(in Box box)
    {
        // The line's share inside the box, narrowed side by side.
        var (enters, leaves) = (0f, 1f);
        var way = to - from;
        for (var side = 0; side < 3; side++)
        {
            // Most boxes are flat, so the smallest rounding would miss them.
            var (min, max) = (box.Min[side] - 0.01f, box.Max[side] + 0.01f);
            if (Math.Abs(way[side]) < 1e-6f)
            {
                if (from[side] < min || from[side] > max)
                    return false;
                continue;
            }
            var (a, b) = ((min - from[side]) / way[side], (max - from[side]) / way[side]);
            enters = Math.Max(enters, Math.Min(a, b));
            leaves = Math.Min(leaves, Math.Max(a, b));
            if (enters > leaves)
                return false;
        }
        return true;
    }
}
