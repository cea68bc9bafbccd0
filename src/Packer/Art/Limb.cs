using System.Numerics;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// An arm or a leg as one sees it: a line through its joints. Places on it run from 0 at the trunk to 1 at the hand or foot,
/// however short a half looks that points at the viewer.
/// </summary>
internal sealed class Limb : IDisposable
{
    // Where the line begins and bends on the limb, and where the bend is on the line
    private readonly float _from, _joint, _bend;
    private readonly Vector3 _sizes;

    private Limb(SKPath line, float from, float joint, float bend, Vector3 sizes) =>
        (Line, _from, _joint, _bend, _sizes) = (line, from, joint, bend, sizes);

    public SKPath Line { get; }

    public void Dispose() => Line.Dispose();

    /// <summary>Through three joints, rounded at the middle one, which is at a place of the limb.</summary>
    public static Limb Through(Seen a, Seen b, Seen c, float joint, float round)
    {
        var (upper, lower) = (MathF.Max(1, SKPoint.Distance(a.At, b.At)), MathF.Max(1, SKPoint.Distance(b.At, c.At)));
        var path = new SKPathBuilder();
        path.MoveTo(a.At);
        path.LineTo(Pen.Between(b.At, a.At, MathF.Min(0.45f, round / upper)));
        path.QuadTo(b.At, Pen.Between(b.At, c.At, MathF.Min(0.45f, round / lower)));
        path.LineTo(c.At);
        return new(path.Detach(), 0, joint, upper / (upper + lower), new(a.Size, b.Size, c.Size));
    }

    /// <summary>A straight piece, from a place of the limb to its end.</summary>
    public static Limb Straight(Seen a, Seen b, float from = 0) => new(Pen.Curve(a.At, Pen.Between(a.At, b.At, 0.5f), b.At),
        from, (from + 1) / 2, 0.5f, new(a.Size, (a.Size + b.Size) / 2, b.Size));

    public static Limb Straight(SKPoint a, SKPoint b) => Straight(new Seen(a, 1), new Seen(b, 1));

    /// <summary>Where a place of the limb is on its line.</summary>
    public float On(float place) => place <= _joint
        ? _bend * Math.Clamp((place - _from) / (_joint - _from), 0, 1)
        : _bend + (1 - _bend) * Math.Clamp((place - _joint) / (1 - _joint), 0, 1);

    /// <summary>Where a place of the limb is in the picture.</summary>
    public SKPoint At(float place)
    {
        using var measure = new SKPathMeasure(Line);
        return measure.GetPosition(measure.Length * On(place));
    }

    /// <summary>Which place of the limb a part of its line shows.</summary>
    public float Place(float on) => on <= _bend
        ? _from + (_joint - _from) * on / _bend
        : _joint + (1 - _joint) * (on - _bend) / (1 - _bend);

    /// <summary>How much larger it looks there for being nearer.</summary>
    public float Size(float place)
    {
        var on = On(place);
        return on <= _bend
            ? float.Lerp(_sizes.X, _sizes.Y, on / _bend)
            : float.Lerp(_sizes.Y, _sizes.Z, (on - _bend) / (1 - _bend));
    }
}
