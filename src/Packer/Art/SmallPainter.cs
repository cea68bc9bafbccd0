using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws the parts of one member's small figure: the large head on a body whose clothes are the large figure's, made short.
/// </summary>
/// <param name="isCostume">Only clothes, for anybody to wear: where they are bare, there is nothing.</param>
internal sealed class SmallPainter(
    ArtFolder folder, MemberLook look, Palette colours, Build build, Dictionary<string, Mood> moods, bool isCostume = false)
{
    private const float UpperArm = 46, LowerArm = 38, Thigh = 42, Shin = 34, Turn = 13;

    /// <summary>Where clothes widen below the hips, and where the shoes begin, both as clothes are drawn.</summary>
    private const float Hips = 280, Ankles = 372;

    private readonly OutfitCut _cut = new(folder.Part($"members/outfits/{look.Outfit}#cut"), build.Limbs);

    public Sketch Face(string mood, FaceState state)
    {
        var sketch = new Sketch(folder);
        Head(sketch).Features(moods[mood], state);
        return sketch;
    }

    public Sketch Part(string name)
    {
        var sketch = new Sketch(folder);
        var head = Head(sketch);
        switch (name)
        {
            case "hair-back":
                head.Back();
                break;
            case "head":
                head.Skull();
                break;
            case "hair-front":
                head.Cover();
                head.Worn(hats: false);
                break;
            case "hat" when isCostume:
                head.Hat();
                break;
            case "hat":
                head.Worn(hats: true);
                break;
            case "cape":
                Cloth(sketch, "behind");
                break;
            case "torso" or SmallArt.Skirt:
                sketch.Write("<g transform=\"translate(0 -40)\">").Add("members/body#neck", Manner).Write("</g>");
                Cloth(sketch, "torso");
                Cloth(sketch, "over");
                break;
            case SmallArt.Letters:
                if (!HasLetters)
                    break;
                Cloth(sketch, "torso", backwards: true);
                Cloth(sketch, "over", backwards: true);
                break;
            case "arm-left-upper" or "arm-right-upper":
                UpperArmTo(sketch);
                break;
            case "arm-left-lower" or "arm-right-lower":
                LowerArmTo(sketch, thumb: name == "arm-left-lower" ? 1 : -1, covered: _cut.SleeveTo > 0.65f);
                break;
            case SmallArt.BareArm:
                LowerArmTo(sketch, thumb: 1, covered: false);
                break;
            case "leg-left-upper" or "leg-right-upper":
                Leg(sketch, Thigh, upper: true);
                break;
            case "leg-left-lower" or "leg-right-lower":
                sketch.Write($"<g transform=\"translate(0 {Pen.Text(Shin + 4)}) scale(0.8 0.78)\">")
                    .Add($"members/shoes#{(_cut.Shoe == "boot" ? "short-boot" : _cut.Shoe)}", new Sketch.Manner(colours, Line: 5))
                    .Write("</g>");
                Leg(sketch, Shin, upper: false);
                break;
            default:
                throw new InvalidDataException($"The small figure has no part {name}.");
        }
        return sketch;
    }

    private Sketch.Manner Manner => new(colours, build.Fit(Turn), 4.4f);

    private HeadPainter Head(Sketch sketch) =>
        new(folder, sketch, look, colours, new HeadTurn(Turn, 0), hairLength: 0.7f, changesHats: true);

    private bool HasLetters => folder.Part($"members/outfits/{look.Outfit}#torso").Descendants()
        .Any(element => element.Name.LocalName == "letters");

    private void Cloth(Sketch sketch, string group, bool backwards = false)
    {
        var name = $"members/outfits/{look.Outfit}#{group}";
        if (folder.Has(name))
            sketch.Write("<g transform=\"translate(0 -40)\">").Add(name, Manner with { Bend = Fit(), Backwards = backwards }).Write("</g>");
    }

    /// <summary>The legs are shorter than the clothes for them, so a long robe is drawn up until one sees the shoes.</summary>
    private Bend Fit()
    {
        var fit = build.Fit(Turn);
        if (_cut.Hem is not { } hem)
            return fit;
        var length = (Ankles - Hips) / (fit(new SKPoint(0, hem)).Y - Hips);
        return p => fit(p) is var q && q.Y > Hips ? new SKPoint(q.X, Hips + (q.Y - Hips) * length) : q;
    }

    /// <summary>
    /// Whether the sleeve gets wide on its way to the hand. All its width then hangs from the elbow, and the elbow's round lies
    /// behind the upper arm: as wide as the sleeve, and in front, it would hide the end like a ball.
    /// </summary>
    private bool SleeveWidens => _cut.SleeveTo > 0.65f && _cut.SleeveWidth(0.5f) > _cut.SleeveWidth(0.25f);

    private void UpperArmTo(Sketch sketch)
    {
        var tubes = new TubePainter(sketch, colours);
        var covered = _cut.SleeveTo > 0.15f;
        var (width, fill) = covered ? (_cut.SleeveWidth, _cut.Sleeve) : (_cut.BareArm, "skin");
        if (isCostume && !covered)
            return;
        var elbow = new SKPoint(0, UpperArm);
        using var line = Limb.Straight(default, elbow);
        if (SleeveWidens)
        {
            tubes.Draw(line, 0, 1, t => width(MathF.Min(t / 2, 0.25f)), fill, grows: true, open: true);
            return;
        }
        tubes.Joint(elbow, width(0.5f));
        tubes.Draw(line, 0, 1, t => width(t / 2), fill, grows: true, open: true);
        tubes.Disc(elbow, width(0.5f), fill);
    }

    private void LowerArmTo(Sketch sketch, int thumb, bool covered)
    {
        var tubes = new TubePainter(sketch, colours);
        var (width, fill) = covered ? (_cut.SleeveWidth, _cut.Sleeve) : (_cut.BareArm, "skin");
        if (isCostume && !covered)
            return;
        if (!isCostume)
            sketch.Write($"<g transform=\"translate(0 {Pen.Text(LowerArm)}) scale({Pen.Text(0.78f * thumb)} 0.7)\">")
                .Add("members/hands#relaxed", new Sketch.Manner(colours, Line: 5)).Write("</g>");
        using var line = Limb.Straight(default, new SKPoint(0, LowerArm));
        if (covered && SleeveWidens)
        {
            var (elbow, end) = (width(0.25f), width(1));
            tubes.Joint(default, elbow);
            tubes.Disc(default, elbow, fill);
            tubes.Draw(line, 0, 1, t => elbow + (end - elbow) * t, fill, grows: false);
        }
        else
            tubes.Draw(line, 0, 1, t => width(0.5f + t / 2), fill, grows: true);
        if (_cut.Cuff is { } cuff && covered)
            tubes.Draw(line, 0.7f, 1, t => width(0.5f + t / 2) + 2, cuff, grows: false);
    }

    private void Leg(Sketch sketch, float length, bool upper)
    {
        var tubes = new TubePainter(sketch, colours);
        var bare = _cut.LegTo < (upper ? 0.3f : 0.7f);
        var (width, fill) = bare ? (_cut.BareLeg, _cut.Stocking) : (_cut.LegWidth, _cut.Leg);
        var end = new SKPoint(0, length);
        using var line = Limb.Straight(default, end);
        tubes.Draw(line, 0, 1, t => width((upper ? 0 : 0.4f) + t * 0.4f), fill, grows: true, open: upper);
        if (upper)
            tubes.Disc(end, width(0.4f), fill);
    }
}
