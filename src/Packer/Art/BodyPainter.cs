using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Puts a body together below the head: legs and shoes, neck, clothes, arms and hands. Limbs are tubes around a curve
/// through their joints, so that every outfit fits every pose.
/// </summary>
sealed class BodyPainter
{
    const float UpperArm = 128, LowerArm = 114, Thigh = 186, Shin = 176;

    const string SleeveWidths = "56 55 48 45 42", LegWidths = "78 72 58 50 46";

    readonly ArtFolder _folder;
    readonly Sketch _sketch;
    readonly MemberLook _look;
    readonly Palette _colours;
    readonly Build _build;
    readonly Pose _pose;
    readonly Bend _fit;
    readonly XElement _cut;

    public BodyPainter(ArtFolder folder, Sketch sketch, MemberLook look, Palette colours, Build build, Pose pose)
    {
        (_folder, _sketch, _look, _colours, _build, _pose) = (folder, sketch, look, colours, build, pose);
        _fit = build.Fit(pose.Turn);
        _cut = folder.Part($"members/outfits/{look.Outfit}#cut");
        colours["shoe"] = colours.Resolve(Cut("shoe-colour", "#5a3a3a"));
    }

    /// <summary>Where the body ends below, from the middle of the head.</summary>
    public float Ground => Build.NeckY + (Build.HipY - Build.NeckY) * _build.Torso + (Thigh + Shin) * _build.Legs + 54;

    public void Legs()
    {
        Leg(-1, _pose.LeftLeg);
        Leg(1, _pose.RightLeg);
    }

    /// <summary>What hangs behind the body: a cape, the tails of a coat.</summary>
    public void Behind() => Cloth("behind");

    public void Torso()
    {
        _sketch.Write("<g transform=\"scale(").Write(Pen.Text(_build.Neck)).Write(" 1)\">")
            .Part("members/body#neck", new Sketch.Manner(_colours, Line: 4.4f)).Write("</g>");
        Arms("behind");
        Outline();
        Cloth("torso");
        Arms("front");
        Cloth("over");
    }

    /// <summary>Arms that reach in front of the face are drawn last.</summary>
    public void ArmsOver() => Arms("over");

    /// <summary>The clothes alone, without arms.</summary>
    public void Clothes()
    {
        _sketch.Part("members/body#neck", new Sketch.Manner(_colours, _fit, 4.4f));
        Cloth("torso");
        Cloth("over");
    }

    /// <summary>Half an arm of the small figure, hanging from (0, 0).</summary>
    public void ShortArm(int side, float length, bool upper)
    {
        using var line = Down(length);
        var to = Number("sleeve-to", 1);
        var (skin, sleeve) = (Widths("bare-arm", "50 46 40 38 31"), Widths("sleeve-w", SleeveWidths));
        var covered = upper ? to * 2 : to * 2 - 1;
        var fill = covered > 0.3f ? Cut("sleeve", "cloth-a") : "skin";
        var width = covered > 0.3f ? sleeve : skin;
        if (upper)
        {
            Disc(new SKPoint(0, length), width(0.5f) + 4.4f, _colours.Resolve("ink"));
            Tube(line, 0, 1, t => width(t / 2), fill, grows: true, rim: false);
            Disc(new SKPoint(0, length), width(0.5f), _colours.Resolve(fill));
            return;
        }
        _sketch.Write($"<g transform=\"translate(0 {Pen.Text(length)}) scale({Pen.Text(-0.78f * side)} 0.7)\">")
            .Part("members/hands#relaxed", new Sketch.Manner(_colours, Line: 5)).Write("</g>");
        Tube(line, 0, 1, t => width(0.5f + t / 2), fill, grows: true);
        if (_cut.Attribute("cuff") is { } cuff && covered > 0.3f)
            Tube(line, 0.7f, 1, t => width(0.5f + t / 2) + 2, cuff.Value, grows: false);
    }

    /// <summary>Half a leg of the small figure, hanging from (0, 0), the lower one with its shoe.</summary>
    public void ShortLeg(float length, bool upper)
    {
        using var line = Down(length);
        var to = Number("leg-to", 1);
        var bare = upper ? to < 0.3f : to < 0.7f;
        var fill = bare ? Cut("stocking", "skin") : Cut("leg", "cloth-d");
        var width = bare ? Widths("bare-leg", "76 64 56 54 46") : Widths("leg-w", LegWidths);
        if (upper)
        {
            Tube(line, 0, 1, t => width(t * 0.4f), fill, grows: true, rim: false);
            Disc(new SKPoint(0, length), width(0.4f), _colours.Resolve(fill));
            return;
        }
        var shoe = Cut("shoe", "loafer") == "boot" ? "short-boot" : Cut("shoe", "loafer");
        _sketch.Write($"<g transform=\"translate(0 {Pen.Text(length + 4)}) scale(0.8 0.78)\">")
            .Part($"members/shoes#{shoe}", new Sketch.Manner(_colours, Line: 5)).Write("</g>");
        Tube(line, 0, 1, t => width(0.4f + t * 0.4f), fill, grows: true);
    }

    static SKPath Down(float length) => Pen.Curve(default, new SKPoint(0, length / 2), new SKPoint(0, length));

    /// <summary>One dark edge around clothes and sleeves together, so that no seam shows at the shoulder.</summary>
    void Outline()
    {
        _sketch.Write($"<g fill=\"{_colours.Resolve("ink")}\" stroke=\"{_colours.Resolve("ink")}\" stroke-width=\"8.8\" stroke-linejoin=\"round\">");
        foreach (var (side, arm) in new[] { (-1, _pose.Left), (1, _pose.Right) })
            if (arm.Place == "front")
            {
                var (shoulder, elbow, _) = Joints(side, arm);
                using var line = Pen.Curve(shoulder, Pen.Between(shoulder, elbow, 0.3f), Pen.Between(shoulder, elbow, 0.42f * MathF.Min(1, Number("sleeve-to", 1) * 1.4f)));
                var half = Widths("sleeve-w", SleeveWidths);
                _sketch.Write($"<path d=\"{Pen.Band(line, t => half(t * 0.3f), t => half(t * 0.3f), roundEnds: true)}\"/>");
            }
        _sketch.Write("</g>");
    }

    void Cloth(string group)
    {
        if (_folder.Has($"members/outfits/{_look.Outfit}#{group}"))
            _sketch.Add($"members/outfits/{_look.Outfit}#{group}", new Sketch.Manner(_colours, _fit, 4.4f));
    }

    void Arms(string place)
    {
        if (_pose.Left.Place == place)
            Arm(-1, _pose.Left);
        if (_pose.Right.Place == place)
            Arm(1, _pose.Right);
    }

    void Arm(int side, ArmPose arm)
    {
        var (shoulder, elbow, wrist) = Joints(side, arm);
        var bent = MathF.Sin((arm.Lower - arm.Upper) * MathF.PI / 180) * side;
        // A tube can't run through a closed elbow: there the lower arm is a tube of its own, in front of the upper one.
        var closed = MathF.Abs(arm.Lower - arm.Upper) > 160;
        using var whole = closed ? Pen.Curve(elbow, Pen.Between(elbow, wrist, 0.5f), wrist) : Joint(shoulder, elbow, wrist, 42);
        float On(float t) => closed ? MathF.Max(0, t * 2 - 1) : t;
        Func<float, float> Along(Func<float, float> width) => closed ? t => width(0.5f + t / 2) : width;
        var to = Number("sleeve-to", 1);
        var skin = Widths("bare-arm", "50 46 40 38 31");
        var sleeve = Widths("sleeve-w", SleeveWidths);
        var fill = Cut("sleeve", "cloth-a");
        if (closed)
            Upper(shoulder, elbow, to < 0.5f ? skin : sleeve, to < 0.5f ? "skin" : fill);
        if (to < 0.9f)
            Tube(whole, 0, 1, Along(skin), "skin", grows: true, closed ? 0 : bent);
        Hand(side, arm, wrist);
        if (_cut.Attribute("under") is { } under)
            Tube(whole, On(to - 0.1f), On(to + 0.035f), t => Along(sleeve)(t) - 3, under.Value, grows: false);
        if (closed && to < 0.5f)
            Upper(shoulder, Pen.Between(shoulder, elbow, to * 2), t => sleeve(t * to), fill);
        else
            Tube(whole, 0, On(to), Along(sleeve), fill, grows: true, to > 0.6f && !closed ? bent : 0);
        if (_cut.Attribute("cuff") is { } cuff)
            Tube(whole, On(to - Number("cuff-w", 0.07f)), On(to), t => Along(sleeve)(t) + 2.5f, cuff.Value, grows: false);
        if (_cut.Attribute("stripe") is { } stripe)
            Stripe(whole, On(to), Along(sleeve), stripe.Value, side);
    }

    void Upper(SKPoint shoulder, SKPoint elbow, Func<float, float> width, string fill)
    {
        using var line = Pen.Curve(shoulder, Pen.Between(shoulder, elbow, 0.5f), elbow);
        Disc(elbow, width(0.5f) + 4.4f, _colours.Resolve("ink"));
        Tube(line, 0, 1, t => width(t / 2), fill, grows: true, rim: false);
    }

    void Hand(int side, ArmPose arm, SKPoint wrist)
    {
        var thumb = side * (arm.Lower > 90 ? 1 : -1);
        var turn = (-arm.Lower - arm.HandTurn) * side;
        _sketch.Write($"<g transform=\"translate({Pen.Text(wrist.X)} {Pen.Text(wrist.Y)}) rotate({Pen.Text(turn)}) " +
            $"scale({Pen.Text(thumb * 0.98f)} 0.98)\">").Part($"members/hands#{arm.Hand}", new Sketch.Manner(_colours, Line: 4)).Write("</g>");
    }

    void Leg(int side, float angle)
    {
        var hip = _fit(new SKPoint(37 * side, Build.HipY - 16));
        var knee = Along(hip, angle * side, Thigh * _build.Legs);
        var ankle = Along(knee, (angle - 4) * side, Shin * _build.Legs);
        using var spine = Joint(hip, knee, ankle, 60);
        var to = Number("leg-to", 1);
        if (to < 0.95f)
            Tube(spine, 0, 1, Widths("bare-leg", "76 64 50 48 34"), Cut("stocking", "skin"), grows: false);
        var shoe = Cut("shoe", "loafer");
        if (shoe != "boot")
            Shoe(shoe, side, ankle);
        if (to > 0)
            Tube(spine, 0, to, Widths("leg-w", LegWidths), Cut("leg", "cloth-d"), grows: false);
        if (_cut.Attribute("leg-stripe") is { } stripe)
            Stripe(spine, to, Widths("leg-w", LegWidths), stripe.Value, side);
        if (shoe == "boot")
            Shoe(shoe, side, ankle);
    }

    void Shoe(string shoe, int side, SKPoint ankle) =>
        _sketch.Write($"<g transform=\"translate({Pen.Text(ankle.X)} {Pen.Text(ankle.Y)}) scale({Pen.Text(side * 0.92f)} 1)\">")
            .Part($"members/shoes#{shoe}", new Sketch.Manner(_colours, Line: 4.4f)).Write("</g>");

    (SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist) Joints(int side, ArmPose arm)
    {
        var shoulder = _fit(new SKPoint(77 * side, 196));
        var elbow = Along(shoulder, arm.Upper * side, UpperArm * _build.Torso);
        return (shoulder, elbow, Along(elbow, arm.Lower * side, LowerArm * _build.Torso));
    }

    static SKPoint Along(SKPoint from, float angle, float length)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new SKPoint(from.X + sin * length, from.Y + cos * length);
    }

    static SKPath Joint(SKPoint a, SKPoint b, SKPoint c, float round)
    {
        var path = new SKPathBuilder();
        path.MoveTo(a);
        path.LineTo(Pen.Between(b, a, round / SKPoint.Distance(a, b)));
        path.QuadTo(b, Pen.Between(b, c, round / SKPoint.Distance(b, c)));
        path.LineTo(c);
        return path.Detach();
    }

    static SKPath Piece(SKPath spine, float from, float to)
    {
        using var measure = new SKPathMeasure(spine);
        return measure.GetSegment(measure.Length * MathF.Max(0, from), measure.Length * MathF.Min(1, to), true)!;
    }

    /// <summary>
    /// A sleeve or a leg: its edge, which begins softly where it comes out of the body, its surface, the shadow on the side
    /// away from the light, and folds at a bent joint.
    /// </summary>
    void Tube(SKPath spine, float from, float to, Func<float, float> width, string fill, bool grows, float bent = 0, bool rim = true)
    {
        using var piece = Piece(spine, from, to);
        float Half(float t) => width(from + (to - from) * t);
        float Edge(float t) => Half(t) + 4.4f * (grows ? Math.Clamp((t - 0.06f) / 0.16f, 0, 1) : 1);
        float Shade(float t) => Half(t) * (grows ? 1 - 1.3f * Math.Clamp((t - 0.04f) / 0.2f, 0, 1) : -0.3f);
        float Side(float t) => -Shade(t);
        var downwards = piece.Points[^1].Y >= piece.Points[0].Y;
        var (ink, colour) = (_colours.Resolve("ink"), _colours.Resolve(fill));
        _sketch.Write($"<path d=\"{Pen.Band(piece, Edge, Edge)}\" fill=\"{ink}\"/>");
        if (grows)
            Disc(piece.Points[0], Half(0), colour);
        else if (from > 0)
            Across(piece, 0, Half(0), ink);
        if (rim)
            Across(piece, 1, Half(1), ink);
        _sketch.Write($"<path d=\"{Pen.Band(piece, Half, Half)}\" fill=\"{colour}\"/>")
            .Write($"<path d=\"{(downwards ? Pen.Band(piece, Half, Side) : Pen.Band(piece, Side, Half))}\" fill=\"{_colours.Resolve(fill + "-dark")}\" opacity=\"{(fill == "skin" ? ".6" : "1")}\"/>");
        if (MathF.Abs(bent) > 0.3f)
            Folds(piece, Half, _colours.Resolve(fill + "-line"), bent);
    }

    void Disc(SKPoint middle, float radius, string colour) =>
        _sketch.Write($"<circle cx=\"{Pen.Text(middle.X)}\" cy=\"{Pen.Text(middle.Y)}\" r=\"{Pen.Text(radius)}\" fill=\"{colour}\"/>");

    /// <summary>The rim at the end of a tube, a little round, as seen from above.</summary>
    void Across(SKPath piece, float at, float half, string colour)
    {
        using var measure = new SKPathMeasure(piece);
        measure.GetPositionAndTangent(measure.Length * at, out var p, out var along);
        half += 1.5f;
        _sketch.Write($"<path d=\"M{Pen.Text(p.X + along.Y * half)} {Pen.Text(p.Y - along.X * half)} " +
            $"L{Pen.Text(p.X - along.Y * half)} {Pen.Text(p.Y + along.X * half)}\" " +
            $"fill=\"none\" stroke=\"{colour}\" stroke-width=\"8.8\" stroke-linecap=\"round\"/>");
    }

    /// <summary>Folds run out from the inside of the elbow.</summary>
    void Folds(SKPath piece, Func<float, float> half, string colour, float bent)
    {
        using var measure = new SKPathMeasure(piece);
        measure.GetPositionAndTangent(measure.Length * 0.53f, out var elbow, out var along);
        var inwards = MathF.Sign(bent) * half(0.53f);
        SKPoint At(float across, float on) => new(elbow.X + along.Y * inwards * across + along.X * on, elbow.Y - along.X * inwards * across + along.Y * on);
        foreach (var (reach, on) in new[] { (0f, -20f), (-0.35f, 6f) })
        {
            using var line = Pen.Curve(At(0.85f, on * 0.25f), At(0.2f, on * 0.4f), At(reach, on));
            _sketch.Write($"<path fill=\"{colour}\" d=\"{Pen.Band(line, Thin, Thin)}\"/>");
        }
        static float Thin(float t) => 1.9f * (1 - t) + 0.2f;
    }

    /// <summary>A stripe along the outside of a sleeve, as on a track suit.</summary>
    void Stripe(SKPath spine, float to, Func<float, float> width, string fill, int side)
    {
        using var piece = Piece(spine, 0.06f, to - 0.01f);
        float Near(float t) => width(t) * 0.72f;
        float Far(float t) => -width(t) * 0.42f;
        _sketch.Write($"<path fill=\"{_colours.Resolve(fill)}\" d=\"" + (side > 0 ? Pen.Band(piece, Near, Far) : Pen.Band(piece, Far, Near)) + "\"/>");
    }

    string Cut(string name, string otherwise) => _cut.Attribute(name)?.Value ?? otherwise;

    float Number(string name, float otherwise) => _cut.Attribute(name) is { } a ? Rows.Number(a.Value) : otherwise;

    /// <summary>Half the width of a tube along its way, from numbers at even distances.</summary>
    Func<float, float> Widths(string name, string otherwise)
    {
        var widths = Cut(name, otherwise).Split(' ').Select(w => Rows.Number(w) / 2 * _build.Limbs).ToArray();
        return t =>
        {
            var place = Math.Clamp(t, 0, 1) * (widths.Length - 1);
            var i = Math.Min((int)place, widths.Length - 2);
            return widths[i] + (widths[i + 1] - widths[i]) * (place - i);
        };
    }
}
