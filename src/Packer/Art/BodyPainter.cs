using System.Numerics;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Puts a body together below the head: legs and shoes, neck, clothes, arms and hands. Limbs run through their joints, so
/// that every outfit fits every pose.
/// </summary>
internal sealed class BodyPainter(
    ArtFolder folder, Sketch sketch, MemberLook look, Palette colours, Pose pose, Skeleton skeleton)
{
    /// <summary>Where elbow and knee are, as parts of the whole limb.</summary>
    private const float Elbow = 0.53f, Knee = 0.514f;

    private readonly TubePainter _tubes = new(sketch, colours);
    private readonly OutfitCut _cut = new(folder.Part($"members/outfits/{look.Outfit}#cut"), skeleton.Limbs);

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
        if (!pose.ShowsBack)
            Cloth("behind", skeleton.Cape);
        Arms("behind", _ => Half.Both);
    }

    /// <summary>Legs lie below the clothes, and drawn-up knees in front of them.</summary>
    public void Legs(bool drawnUp = false)
    {
        foreach (var (side, leg) in new[] { (-1, pose.LeftLeg), (1, pose.RightLeg) })
            if (MathF.Abs(leg.Upper) > 92 == drawnUp)
                Leg(side, leg);
        if (!drawnUp && _cut.LegTo > 0)
            Seat();
    }

    public void Torso()
    {
        sketch.Add("members/body#neck", Flat with { Bend = skeleton.Neck });
        Shoulder(-1, pose.Left);
        Shoulder(1, pose.Right);
        Cloth("torso", skeleton.Cloth);
        if (pose.ShowsBack)
            Back();
        // What an arm holds before the chest lies over the other arm's shoulder.
        Arms("over", _ => Half.Upper);
        Arms("front", BelowCollar);
        Cloth(pose.ShowsBack ? "behind" : "over", pose.ShowsBack ? skeleton.Cape : skeleton.Cloth);
        Arms("front", arm => Half.Both & ~BelowCollar(arm));
    }

    /// <summary>Sleeves lie below a collar or a necklace, and what a hand holds in front of them doesn't.</summary>
    private static Half BelowCollar(ArmPose arm) => arm.Holds.Length > 0 ? Half.Upper : Half.Both;

    /// <summary>The hands that one sees, and what they hold, without the arms.</summary>
    public void Hands()
    {
        foreach (var (side, arm) in new[] { (-1, pose.Left), (1, pose.Right) })
            if (arm.Place != "behind")
            {
                if (StandsBehindArm(arm))
                    Things("", side, arm);
                Hand(side, arm, Joints(side, arm)[2]);
                Things("-over", side, arm);
            }
    }

    /// <summary>What reaches in front of the face is drawn last. The upper arms lie below the collar, as all do.</summary>
    public void ArmsOver() => Arms("over", _ => Half.Lower);

    /// <summary>From behind most clothes are plain, whatever they are like in front. Some have a drawing of their own.</summary>
    private void Back()
    {
        var own = $"members/outfits/{look.Outfit}#back";
        sketch.Add(folder.Has(own) ? own : "members/body#back", Flat with { Bend = skeleton.Cloth, Pieces = skeleton.Pieces });
    }

    private void Cloth(string group, Bend bend)
    {
        var name = $"members/outfits/{look.Outfit}#{group}";
        if (folder.Has(name))
            sketch.Add(name, Flat with { Bend = bend, Pieces = skeleton.Pieces });
    }

    [Flags]
    private enum Half { None, Upper = 1, Lower = 2, Both = Upper | Lower }

    private void Arms(string place, Func<ArmPose, Half> half)
    {
        foreach (var (side, arm) in new[] { (-1, pose.Left), (1, pose.Right) })
            if (arm.Place == place && half(arm) is not Half.None and var seen)
                Arm(side, arm, seen);
    }

    /// <summary>The dark edge around a shoulder, below the clothes, where the sleeve itself has none yet.</summary>
    private void Shoulder(int side, ArmPose arm)
    {
        if (arm.Place == "behind")
            return;
        var joints = Joints(side, arm);
        using var limb = Limb.Straight(joints[0], joints[1]);
        using var line = Pen.Part(limb.Line, 0, 0.42f * MathF.Min(1, _cut.SleeveTo * 1.4f));
        float Edge(float t) => (_cut.SleeveWidth(t * 0.3f) + 4.4f) * joints[0].Size;
        sketch.Write($"<path fill=\"{colours.Resolve("ink")}\" d=\"{Pen.Band(line, Edge, Edge, roundEnds: true)}\"/>");
    }

    private void Arm(int side, ArmPose arm, Half half)
    {
        var joints = Joints(side, arm);
        var (hasUpper, hasLower) = (half.HasFlag(Half.Upper), half.HasFlag(Half.Lower));
        // A tube can't run through a closed elbow: there the lower arm is a tube of its own, in front of the upper one.
        var closed = MathF.Abs(arm.Lower - arm.Upper) > 160;
        using var limb = closed
            ? Limb.Straight(joints[1], joints[2], Elbow)
            : Limb.Through(joints[0], joints[1], joints[2], Elbow, 42);
        var from = closed || !hasUpper ? Elbow : 0;
        var bent = closed ? 0 : MathF.Sin((arm.Lower - arm.Upper) * MathF.PI / 180) * side;
        var (to, sleeve) = (_cut.SleeveTo, _cut.SleeveWidth);
        var bare = to < 0.5f;
        // Just above a closed elbow a cuff would look like the end of the arm.
        if (closed && !bare)
            to = MathF.Max(to, 0.86f);

        // The lower half begins with a round elbow, which has its edge below the upper one.
        if (!hasLower && !closed)
            _tubes.Joint(limb.At(Elbow), (to > Elbow ? sleeve : _cut.BareArm)(Elbow) * limb.Size(Elbow));
        if (closed && hasUpper)
        {
            Upper(joints, 1, bare ? _cut.BareArm : sleeve, bare ? "skin" : _cut.Sleeve);
            if (bare && !hasLower)
                Upper(joints, to * 2, sleeve, _cut.Sleeve);
        }
        if (closed && !hasLower)
            return;
        if (hasLower && StandsBehindArm(arm))
            Things("", side, arm);
        // A hand comes out of its sleeve; one that is held up towards the viewer, or holds something out, is in front of it.
        var isNear = arm.LowerNear > 45 && MathF.Abs(arm.HandTurn) > 45 || HoldsOut(arm);
        // A bare arm runs on into its hand, unless something is held between the two.
        var runsOn = to < 0.9f && arm.Hand != "-" && !isNear && !HoldsBetween(arm);
        if (hasLower && runsOn)
            Hand(side, arm, joints[2]);
        if (to < 0.9f)
            _tubes.Draw(limb, from, 1, _cut.BareArm, "skin", grows: true, open: runsOn);
        if (hasLower && !isNear && !runsOn)
            Hand(side, arm, joints[2]);
        if (_cut.Under is { } under && hasLower)
            _tubes.Draw(limb, to - 0.1f, to + 0.035f, t => sleeve(t) - 3, under, grows: false);
        if (closed && bare && hasUpper)
            Upper(joints, to * 2, sleeve, _cut.Sleeve);
        else if (to > from)
            _tubes.Draw(limb, from, to, sleeve, _cut.Sleeve, grows: true, bare ? 0 : bent);
        if (_cut.Cuff is { } cuff && to > from)
            _tubes.Draw(limb, to - _cut.CuffWidth, to, t => sleeve(t) + 2.5f, cuff, grows: false);
        if (_cut.Stripe is { } stripe && hasUpper)
            _tubes.Stripe(limb, to, sleeve, stripe, side);
        if (hasLower && isNear)
            Hand(side, arm, joints[2]);
        if (hasLower)
            Things("-over", side, arm);
    }

    /// <summary>The upper arm alone, as far down as a part of it says.</summary>
    private void Upper(Seen[] joints, float to, Func<float, float> width, string fill)
    {
        using var limb = Limb.Straight(joints[0], joints[1]);
        if (to >= 1)
            _tubes.Joint(joints[1].At, width(0.5f) * joints[1].Size);
        _tubes.Draw(limb, 0, to, t => width(t / 2), fill, grows: true, open: to >= 1);
    }

    private void Hand(int side, ArmPose arm, Seen wrist)
    {
        if (arm.Hand == "-")
            return;
        if (!StandsBehindArm(arm))
            Things("", side, arm);
        if (HoldsOut(arm))
            Place("members/hands#grip", Palm(side, arm), pose.Lean, side, 1);
        else
            Place($"members/hands#{arm.Hand}", wrist, HandTurn(side, arm), Thumb(side, arm) * 0.98f, 0.98f);
    }

    /// <summary>
    /// Whether a hand brings something so near that it hides the arm behind: then one sees the fingers around it, and no wrist.
    /// What hangs from the hand hides nothing.
    /// </summary>
    private bool HoldsOut(ArmPose arm) => arm.Holds.Length > 0 && arm.LowerNear >= 40 && arm.Lower < 45
        && MathF.Abs(arm.HandTurn) <= 45 && folder.Has(ThingOf(arm)) && !folder.Has(ThingOf(arm) + "-over")
        && folder.Part(ThingOf(arm)).Attribute("hangs") is null;

    /// <summary>
    /// Whether a thing stands upright in a fist that is held up. What is below the fist then is behind the arm, and not between
    /// the wrist and its sleeve.
    /// </summary>
    private bool StandsBehindArm(ArmPose arm) => arm.Hand == "fist" && arm.Holds.Length > 0 && MathF.Abs(arm.Lower - 180) <= 30
        && folder.Has(ThingOf(arm)) && folder.Part(ThingOf(arm)).Attribute("follows") is null;

    /// <summary>Whether something is between a hand and its arm. What is in the air or hangs from the hand isn't.</summary>
    private bool HoldsBetween(ArmPose arm) => arm.Holds.Length > 0 && !StandsBehindArm(arm)
        && folder.Has(ThingOf(arm)) && folder.Part(ThingOf(arm)) is { HasElements: true } thing
        && thing.Attribute("hangs") is null;

    private Seen Palm(int side, ArmPose arm)
    {
        var wrist = Joints(side, arm)[2];
        var (sin, cos) = MathF.SinCos(-HandTurn(side, arm) * MathF.PI / 180);
        return wrist with { At = new(wrist.At.X + sin * 33 * wrist.Size, wrist.At.Y + cos * 33 * wrist.Size) };
    }

    private float HandTurn(int side, ArmPose arm) => (-arm.Lower - arm.HandTurn) * side + pose.Lean;

    /// <summary>
    /// On which side of the hand the thumb is. Arms that hang show the backs of their hands; those that are raised, or reach an
    /// open hand out to the viewer, show the palms.
    /// </summary>
    private static int Thumb(int side, ArmPose arm) =>
        side * (arm.Lower > 90 || arm.LowerNear >= 40 && arm.Hand is "palm" or "open" ? 1 : -1);

    /// <summary>
    /// What the hand holds, around the middle of the palm: upright, as a lantern hangs, or turned with the hand, as a sword.
    /// </summary>
    private void Things(string layer, int side, ArmPose arm)
    {
        if (arm.Holds.Length == 0)
            return;
        var thing = ThingOf(arm);
        if (!folder.Has(thing + layer))
            return;
        var turn = HandTurn(side, arm);
        var follows = folder.Part(thing).Attribute("follows") is not null;
        Place(thing + layer, Palm(side, arm), follows ? turn : pose.Lean, follows ? Thumb(side, arm) : side, 1);
    }

    private string ThingOf(ArmPose arm) => $"members/things#{(look.Holds.Length > 0 ? look.Holds : arm.Holds)}";

    private void Leg(int side, LegPose leg)
    {
        // A robe down to the feet hides how far apart they stand.
        if (_cut.Hem is not null && leg.Upper is > 0 and < 45)
            leg = leg with { Upper = leg.Upper / 2, Lower = leg.Lower / 2 };
        var joints = Array.ConvertAll(skeleton.Leg(side, leg), skeleton.See);
        // Closed knees and those that point at the viewer have two tubes, as a closed elbow has.
        var points = leg.UpperNear > 50;
        if (!points && MathF.Abs(leg.Upper - leg.Lower) < 140)
        {
            using var whole = Limb.Through(joints[0], joints[1], joints[2], Knee, 60);
            Leg(side, leg, joints, whole, grows: false);
            return;
        }
        using var lower = Limb.Straight(joints[1], joints[2], Knee);
        if (points)
            Leg(side, leg, joints, lower, grows: true);
        Thigh(joints);
        if (!points)
            Leg(side, leg, joints, lower, grows: true);
    }

    /// <summary>What trousers have between the thighs, when somebody strides or leaps: an arch from one to the other.</summary>
    private void Seat()
    {
        var (left, right) = (Inside(-1, pose.LeftLeg), Inside(1, pose.RightLeg));
        var cross = left.Way.X * right.Way.Y - left.Way.Y * right.Way.X;
        if (MathF.Max(pose.LeftLeg.Upper, pose.RightLeg.Upper) > 92 || cross > -0.5f)
            return;
        // Where the inner edges of the thighs would meet.
        var apart = right.Hip - left.Hip;
        var top = left.Hip + left.Way * ((apart.X * right.Way.Y - apart.Y * right.Way.X) / cross);
        var (from, to) = (left.Hip + left.Way * 46, right.Hip + right.Way * 46);
        var arch = $"M{At(from)} Q{At(top)} {At(to)}";
        sketch.Write($"<path d=\"{arch} L{At(right.Joint)} L{At(left.Joint)} Z\" fill=\"{colours.Resolve(_cut.Leg + "-dark")}\"/>" +
            $"<path d=\"{arch}\" fill=\"none\" stroke=\"{colours.Resolve("ink")}\" stroke-width=\"4.4\" stroke-linecap=\"round\"/>");

        static string At(Vector2 p) => $"{Pen.Text(p.X)} {Pen.Text(p.Y)}";
    }

    /// <summary>The inner edge of a thigh: where it begins, where it leads, and the joint beside it.</summary>
    private (Vector2 Hip, Vector2 Way, Vector2 Joint) Inside(int side, LegPose leg)
    {
        var joints = Array.ConvertAll(skeleton.Leg(side, leg), skeleton.See);
        var (hip, knee) = (new Vector2(joints[0].At.X, joints[0].At.Y), new Vector2(joints[1].At.X, joints[1].At.Y));
        var way = Vector2.Normalize(knee - hip);
        var inwards = new Vector2(way.Y, -way.X) * -side;
        return (hip + inwards * (_cut.LegWidth(0.1f) * joints[0].Size + 2.2f), way, hip);
    }

    /// <summary>The upper leg alone, with a round knee.</summary>
    private void Thigh(Seen[] joints)
    {
        using var limb = Limb.Straight(joints[0], joints[1]);
        var (width, fill) = _cut.LegTo > 0.4f ? (_cut.LegWidth, _cut.Leg) : (_cut.BareLeg, _cut.Stocking);
        _tubes.Joint(joints[1].At, width(Knee) * joints[1].Size);
        _tubes.Draw(limb, 0, 1, t => width(t * Knee), fill, grows: true, open: true);
        _tubes.Disc(joints[1].At, width(Knee) * joints[1].Size, fill);
    }

    private void Leg(int side, LegPose leg, Seen[] joints, Limb limb, bool grows)
    {
        if (_cut.LegTo < 0.95f)
            _tubes.Draw(limb, 0, 1, _cut.BareLeg, _cut.Stocking, grows);
        // Trousers hang over a shoe, but not over a boot, nor over a sole that comes towards the viewer.
        var isOver = _cut.Shoe == "boot" || ShowsSole(leg);
        if (!isOver)
            Foot(side, leg, joints[2]);
        if (limb.On(_cut.LegTo) > 0)
            _tubes.Draw(limb, 0, _cut.LegTo, _cut.LegWidth, _cut.Leg, grows);
        if (_cut.LegStripe is { } stripe)
            _tubes.Stripe(limb, _cut.LegTo, _cut.LegWidth, stripe, side);
        if (isOver)
            Foot(side, leg, joints[2]);
    }

    private static bool ShowsSole(LegPose leg) => leg.LowerNear > 50;

    /// <summary>
    /// A foot stays flat until its leg is in the air. One that points at the viewer shows its sole. Toes point outwards, and to the
    /// ground behind a knee that is bent backwards, as when somebody runs or kneels. A boot looks as short as the leg in it.
    /// </summary>
    private void Foot(int side, LegPose leg, Seen ankle)
    {
        var turn = MathF.Abs(leg.Lower) > 20 ? -leg.Lower * side : 0;
        if (ShowsSole(leg))
            Place("members/shoes#sole", ankle, turn, side * 0.92f, 1);
        else
            Place($"members/shoes#{_cut.Shoe}", ankle, turn, (leg.Lower - leg.Upper > 30 ? -side : side) * 0.92f,
                MathF.Cos(leg.LowerNear * MathF.PI / 180));
    }

    private void Place(string part, Seen at, float turn, float scaleX, float scaleY) => sketch
        .Write($"<g transform=\"translate({Pen.Text(at.At.X)} {Pen.Text(at.At.Y)}) rotate({Pen.Text(turn)}) " +
            $"scale({Pen.Text(scaleX * at.Size)} {Pen.Text(scaleY * at.Size)})\">")
        .Add(part, Flat).Write("</g>");

    private Seen[] Joints(int side, ArmPose arm) => Array.ConvertAll(skeleton.Arm(side, arm), skeleton.See);
}
