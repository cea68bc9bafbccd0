using System.Numerics;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>A place of a body as one sees it, and how much larger it looks than the head: what is near is large.</summary>
internal readonly record struct Seen(SKPoint At, float Size);

/// <summary>
/// Where the parts of a posed body are in space (x to the right, y down, z towards the viewer), and how one sees them. Poses that
/// stay in the picture's plane, looked at from the height of the eyes, are seen as they are drawn.
/// </summary>
internal sealed class Skeleton
{
    private const float Distance = 700, EyeY = 400, UpperArm = 128, LowerArm = 114, Thigh = 186, Shin = 176;

    // An arm that reaches out of the picture would still look short; drawn ones are longer then.
    private const float Reach = 1.7f;

    private readonly Pose _pose;
    private readonly Build _build;
    private readonly FigureView _view;
    private readonly Bend _fit;
    private readonly Vector2 _lean, _bow, _below;
    private readonly float _hipY;

    public Skeleton(Pose pose, Build build, FigureView view)
    {
        (_pose, _build, _view, _fit) = (pose, build, view, build.Fit(pose.ShowsBack ? pose.Turn - 180 : pose.Turn));
        (_lean, _bow, _below) = (Turned(pose.Lean), Turned(pose.Bow), Turned(view.Below));
        _hipY = _fit(new(0, Build.HipY)).Y;
        var head = SKMatrix.CreateRotationDegrees(pose.Tilt, 0, 96).MapPoint(0, 0);
        Head = Torso(new SKPoint(head.X, head.Y + 15));
    }

    /// <summary>The middle of the head. It keeps its size from wherever one looks.</summary>
    public Vector3 Head { get; }

    /// <summary>How thick its limbs are.</summary>
    public float Limbs => _build.Limbs;

    /// <summary>Into how many pieces lines are cut, so that clothes can follow a body that doesn't just stand there.</summary>
    public int Pieces => _view.Wind != 0 ? 8 : _view.Below == 0 && _pose.Bow == 0 && Stands(_pose.LeftLeg) && Stands(_pose.RightLeg)
        ? 1 : 4;

    /// <summary>Where the parts of an arm are: in the middle of the joints.</summary>
    public Vector3[] Arm(int side, ArmPose arm)
    {
        var shoulder = Torso(_fit(new SKPoint(77 * side, 196)));
        var elbow = shoulder + Direction(side, arm.Upper, arm.UpperNear) * UpperArm * _build.Torso;
        return [shoulder, elbow, elbow + Direction(side, arm.Lower, arm.LowerNear) * LowerArm * _build.Torso];

        Vector3 Direction(int side, float angle, float near)
        {
            var way = Way(side, angle, near);
            return new(way.X * _lean.Y - way.Y * _lean.X, way.X * _lean.X + way.Y * _lean.Y, way.Z * Reach);
        }
    }

    public Vector3[] Leg(int side, LegPose leg)
    {
        var hip = _fit(new SKPoint(37 * side, Build.HipY - 16));
        var knee = new Vector3(hip.X, hip.Y, 0) + Way(side, leg.Upper, leg.UpperNear) * Thigh * _build.Legs;
        return [new(hip.X, hip.Y, 0), knee, knee + Way(side, leg.Lower, leg.LowerNear) * Shin * _build.Legs];
    }

    public Seen See(Vector3 place)
    {
        var p = place - Head;
        var (up, near) = (p.Y * _below.Y - p.Z * _below.X, p.Y * _below.X + p.Z * _below.Y);
        var size = Distance / MathF.Max(Distance - near, Distance / 5);
        return new(new(Head.X + p.X * size, EyeY + (Head.Y + up - EyeY) * size), size);
    }

    /// <summary>Clothes hang on the trunk as far as the hips, and on the legs below them.</summary>
    public SKPoint Cloth(SKPoint drawn)
    {
        var p = _fit(drawn);
        var below = p.Y - _hipY;
        if (below <= 0)
            return See(Torso(p)).At;
        var right = Soft(p.X / 130 + 0.5f);
        var hanging = Vector3.Lerp(Along(-1, _pose.LeftLeg, p.X, below), Along(1, _pose.RightLeg, p.X, below), right);
        hanging.X += _view.Wind * 70 * MathF.Pow(below / 200, 1.4f);
        return See(Vector3.Lerp(Torso(p), hanging, Soft(below / 90))).At;
    }

    /// <summary>What hangs from the shoulders flies in the wind.</summary>
    public SKPoint Cape(SKPoint drawn) => Blown(Cloth(drawn), new(Head.X, Head.Y + 190), 90, 420, 62);

    /// <summary>Hair that hangs below the cheeks flies with its tips first.</summary>
    public SKPoint Hair(SKPoint p) => Blown(p, new(0, 0), 84, 250, 64);

    public SKPoint Neck(SKPoint p) => See(Torso(new(p.X * _build.Neck, p.Y))).At;

    private SKPoint Blown(SKPoint p, SKPoint root, float from, float to, float most)
    {
        if (_view.Wind == 0)
            return p;
        var (x, y) = (p.X - root.X, p.Y - root.Y);
        var turn = Turned(-_view.Wind * most * Soft((MathF.Sqrt(x * x + y * y) - from) / (to - from)));
        return new(root.X + x * turn.Y - y * turn.X, root.Y + x * turn.X + y * turn.Y);
    }

    /// <summary>A point of the trunk, bent sideways and forwards at the hips.</summary>
    private Vector3 Torso(SKPoint p)
    {
        var (x, y) = (p.X, p.Y - Build.HipY);
        (x, y) = (x * _lean.Y - y * _lean.X, x * _lean.X + y * _lean.Y);
        return new(x, Build.HipY + y * _bow.Y, -y * _bow.X);
    }

    /// <summary>A place on cloth that follows a leg. A leg that only stands doesn't move it.</summary>
    private Vector3 Along(int side, LegPose leg, float x, float below)
    {
        var thigh = MathF.Min(below, Thigh * _build.Legs);
        var across = Turned(Loose(leg.Upper));
        return new Vector3(37 * side, _hipY, 0) + Way(side, Loose(leg.Upper), leg.UpperNear) * thigh
            + Way(side, Loose(leg.Lower), leg.LowerNear) * (below - thigh)
            + new Vector3(across.Y, -across.X * side, 0) * (x - 37 * side);
    }

    private static bool Stands(LegPose leg) => leg.UpperNear == 0 && MathF.Abs(leg.Upper) < 16;

    private static float Loose(float angle) => MathF.Sign(angle) * MathF.Max(0, MathF.Abs(angle) - 14);

    /// <summary>A direction: 0 hangs, 90 points outwards; and by how many degrees it leaves the plane towards the viewer.</summary>
    private static Vector3 Way(int side, float angle, float near)
    {
        var (on, towards) = (Turned(angle), Turned(near));
        return new(on.X * side * towards.Y, on.Y * towards.Y, towards.X);
    }

    private static Vector2 Turned(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(sin, cos);
    }

    private static float Soft(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
