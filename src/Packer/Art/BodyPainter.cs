using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Puts a body together below the head: legs and shoes, neck, clothes, arms and hands. Limbs run through their joints, so
/// that every outfit fits every pose.
/// </summary>
internal sealed class BodyPainter(ArtFolder folder, Sketch sketch, MemberLook look, Palette colours, Build build, Pose pose)
{
    private const float UpperArm = 128, LowerArm = 114, Thigh = 186, Shin = 176;

    private readonly TubePainter _tubes = new(sketch, colours);
    private readonly Bend _fit = build.Fit(pose.Turn);
    private readonly OutfitCut _cut = new(folder.Part($"members/outfits/{look.Outfit}#cut"), build.Limbs);

    private Sketch.Manner Flat => new(colours, Line: 4.4f);

    /// <summary>What is so large that it lies behind everything, such as an open umbrella.</summary>
    public void Backdrop() => Things("-back");

    /// <summary>What shines, to be laid over the finished figure.</summary>
    public void Lights() => Things("-light");

    private void Things(string layer)
    {
        Things(layer, -1, pose.Left);
        Things(layer, 1, pose.Right);
    }

    /// <summary>What hangs behind the body: a cape, the tails of a coat, arms behind the back.</summary>
    public void Behind()
    {
        Cloth("behind");
        Arms("behind");
    }

    public void Legs()
    {
        Leg(-1, pose.LeftLeg);
        Leg(1, pose.RightLeg);
    }

    public void Torso()
    {
        sketch.Add("members/body#neck", Flat with { Bend = p => new SKPoint(p.X * build.Neck, p.Y) });
        Shoulder(-1, pose.Left);
        Shoulder(1, pose.Right);
        Cloth("torso");
        Arms("front");
        Arms("over", Half.Upper);
        Cloth("over");
    }

    /// <summary>What reaches in front of the face is drawn last. The upper arms lie below the collar, as all do.</summary>
    public void ArmsOver() => Arms("over", Half.Lower);

    private void Cloth(string group)
    {
        var name = $"members/outfits/{look.Outfit}#{group}";
        if (folder.Has(name))
            sketch.Add(name, Flat with { Bend = _fit });
    }

    [Flags]
    private enum Half { Upper = 1, Lower = 2, Both = Upper | Lower }

    private void Arms(string place, Half half = Half.Both)
    {
        if (pose.Left.Place == place)
            Arm(-1, pose.Left, half);
        if (pose.Right.Place == place)
            Arm(1, pose.Right, half);
    }

    /// <summary>The dark edge around a shoulder, below the clothes, where the sleeve itself has none yet.</summary>
    private void Shoulder(int side, ArmPose arm)
    {
        if (arm.Place == "behind")
            return;
        var (shoulder, elbow, _) = Joints(side, arm);
        var end = Pen.Between(shoulder, elbow, 0.42f * MathF.Min(1, _cut.SleeveTo * 1.4f));
        using var line = TubePainter.Straight(shoulder, end);
        var half = _cut.SleeveWidth;
        sketch.Write($"<path fill=\"{colours.Resolve("ink")}\" " +
            $"d=\"{Pen.Band(line, t => half(t * 0.3f) + 4.4f, t => half(t * 0.3f) + 4.4f, roundEnds: true)}\"/>");
    }

    private void Arm(int side, ArmPose arm, Half half)
    {
        var (shoulder, elbow, wrist) = Joints(side, arm);
        var (hasUpper, hasLower) = (half.HasFlag(Half.Upper), half.HasFlag(Half.Lower));
        // A tube can't run through a closed elbow: there the lower arm is a tube of its own, in front of the upper one.
        var closed = MathF.Abs(arm.Lower - arm.Upper) > 160;
        using var line = closed ? TubePainter.Straight(elbow, wrist) : TubePainter.Joint(shoulder, elbow, wrist, 42);
        var from = closed || hasUpper ? 0 : 0.5f;
        float On(float t) => closed ? MathF.Max(0, t * 2 - 1) : t;
        Func<float, float> Fit(Func<float, float> width) => closed ? t => width(0.5f + t / 2) : width;
        var bent = closed ? 0 : MathF.Sin((arm.Lower - arm.Upper) * MathF.PI / 180) * side;
        var (to, sleeve) = (_cut.SleeveTo, Fit(_cut.SleeveWidth));
        var bare = to < 0.5f;

        if (closed && hasUpper)
        {
            Upper(shoulder, elbow, bare ? _cut.BareArm : _cut.SleeveWidth, bare ? "skin" : _cut.Sleeve);
            if (bare && !hasLower)
                Upper(shoulder, Pen.Between(shoulder, elbow, to * 2), t => _cut.SleeveWidth(t * to), _cut.Sleeve);
        }
        if (closed && !hasLower)
            return;
        if (to < 0.9f)
            _tubes.Draw(line, from, 1, Fit(_cut.BareArm), "skin", grows: true, bent);
        if (hasLower)
            Hand(side, arm, wrist);
        if (_cut.Under is { } under && hasLower)
            _tubes.Draw(line, On(to - 0.1f), On(to + 0.035f), t => sleeve(t) - 3, under, grows: false);
        if (closed && bare && hasUpper)
            Upper(shoulder, Pen.Between(shoulder, elbow, to * 2), t => _cut.SleeveWidth(t * to), _cut.Sleeve);
        else if (On(to) > from)
            _tubes.Draw(line, from, On(to), sleeve, _cut.Sleeve, grows: true, bare ? 0 : bent);
        if (_cut.Cuff is { } cuff && On(to) > from)
            _tubes.Draw(line, On(to - _cut.CuffWidth), On(to), t => sleeve(t) + 2.5f, cuff, grows: false);
        if (_cut.Stripe is { } stripe && hasUpper)
            _tubes.Stripe(line, On(to), sleeve, stripe, side);
        if (hasLower)
            Things("-over", side, arm);
    }

    private void Upper(SKPoint shoulder, SKPoint elbow, Func<float, float> width, string fill)
    {
        using var line = TubePainter.Straight(shoulder, elbow);
        _tubes.Joint(elbow, width(0.5f));
        _tubes.Draw(line, 0, 1, t => width(t / 2), fill, grows: true, open: true);
    }

    private void Hand(int side, ArmPose arm, SKPoint wrist)
    {
        if (arm.Hand == "-")
            return;
        Things("", side, arm);
        Place($"members/hands#{arm.Hand}", wrist, (-arm.Lower - arm.HandTurn) * side, Thumb(side, arm) * 0.98f, 0.98f);
    }

    /// <summary>On which side of the hand the thumb is.</summary>
    private static int Thumb(int side, ArmPose arm) => side * (arm.Lower > 90 ? 1 : -1);

    /// <summary>
    /// What the hand holds, around the middle of the palm: upright, as a lantern hangs, or turned with the hand, as a sword.
    /// </summary>
    private void Things(string layer, int side, ArmPose arm)
    {
        if (arm.Holds.Length == 0)
            return;
        var thing = $"members/things#{(look.Holds.Length > 0 ? look.Holds : arm.Holds)}";
        if (!folder.Has(thing + layer))
            return;
        var turn = (-arm.Lower - arm.HandTurn) * side;
        var palm = Along(Joints(side, arm).Wrist, -turn, 33);
        var follows = folder.Part(thing).Attribute("follows") is not null;
        Place(thing + layer, palm, follows ? turn : 0, follows ? Thumb(side, arm) : side, 1);
    }

    private void Leg(int side, LegPose leg)
    {
        var hip = _fit(new SKPoint(37 * side, Build.HipY - 16));
        var knee = Along(hip, leg.Upper * side, Thigh * build.Legs);
        var ankle = Along(knee, leg.Lower * side, Shin * build.Legs);
        using var line = TubePainter.Joint(hip, knee, ankle, 60);
        // A foot stays flat on the ground until its leg is in the air.
        var turn = MathF.Abs(leg.Lower) > 20 ? -leg.Lower * side : 0;
        if (_cut.LegTo < 0.95f)
            _tubes.Draw(line, 0, 1, _cut.BareLeg, _cut.Stocking, grows: false);
        var boot = _cut.Shoe == "boot";
        if (!boot)
            Place($"members/shoes#{_cut.Shoe}", ankle, turn, side * 0.92f, 1);
        if (_cut.LegTo > 0)
            _tubes.Draw(line, 0, _cut.LegTo, _cut.LegWidth, _cut.Leg, grows: false);
        if (_cut.LegStripe is { } stripe)
            _tubes.Stripe(line, _cut.LegTo, _cut.LegWidth, stripe, side);
        if (boot)
            Place("members/shoes#boot", ankle, turn, side * 0.92f, 1);
    }

    private void Place(string part, SKPoint at, float turn, float scaleX, float scaleY) => sketch
        .Write($"<g transform=\"translate({Pen.Text(at.X)} {Pen.Text(at.Y)}) rotate({Pen.Text(turn)}) scale({Pen.Text(scaleX)} " +
            $"{Pen.Text(scaleY)})\">")
        .Add(part, Flat).Write("</g>");

    private (SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist) Joints(int side, ArmPose arm)
    {
        var shoulder = _fit(new SKPoint(77 * side, 196));
        var elbow = Along(shoulder, arm.Upper * side, UpperArm * build.Torso);
        return (shoulder, elbow, Along(elbow, arm.Lower * side, LowerArm * build.Torso));
    }

    private static SKPoint Along(SKPoint from, float angle, float length)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new SKPoint(from.X + sin * length, from.Y + cos * length);
    }
}
