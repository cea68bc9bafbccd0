/*
 * Draws one piece of the small figure per call, as a fresh Sketch that SmallArt then crops to the
 * part's rectangle and scales. Part chooses by name between HeadPainter for hair, skull and hats,
 * groups of the outfit's SVG for torso, cape and collar, and TubePainter for arms and legs. Limbs
 * run down from their own joint at (0, 0), while head and clothes lie around the middle of the
 * head, as SmallArt.PivotOf expects. The outfit's cut, read once, tells the limb methods how far
 * sleeves and legs reach.
 */
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws the parts of one member's small figure: the large head on a body whose clothes are the large figure's, made short.
/// </summary>
/// <param name="isCostume">Only clothes, for anybody to wear: where they are bare, there is nothing.</param>
internal sealed class SmallPainter(
    ArtFolder folder, MemberLook look, Palette colours, Build build, Dictionary<string, Mood> moods, bool isCostume = false)
{
    /// <summary>
    /// Limb lengths count before SmallArt scales by 0.8, so an upper arm of 46 takes 36.8 on the
    /// sheet. Turn goes to the clothes' fit and to the head alike, which keeps both facing the same
    /// way.
    /// </summary>
    private const float UpperArm = 46, LowerArm = 38, Thigh = 42, Shin = 34, Turn = 13;

    /// <summary>Where clothes widen below the hips, and where the shoes begin, both as clothes are drawn.</summary>
    private const float Hips = 280, Ankles = 372;

    private readonly OutfitCut _cut = new(folder.Part($"members/outfits/{look.Outfit}#cut"), build.Limbs);

    /// <summary>
    /// Holds the features without the skull, so that faces can be exchanged over one head. A mood
    /// that is not in the dictionary throws.
    /// </summary>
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
            // Both names get the same drawing; the rectangle of the part decides which piece of it
            // remains.
            case "hair-front" or SmallArt.Crown:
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
                // Moving up by 40 brings the clothes' hips from 280 to 240, the torso's pivot in
                // SmallArt. Cloth moves by the same amount, so neck and clothes stay together.
                sketch.Write("<g transform=\"translate(0 -40)\">").Add("members/body#neck", Manner).Write("</g>");
                Cloth(sketch, "torso");
                // The torso goes without this group, because the collar is a part of its own that
                // draws it.
                if (name == SmallArt.Skirt)
                    Cloth(sketch, "over");
                break;
            case SmallArt.Collar:
                Cloth(sketch, "over");
                break;
            case SmallArt.Letters:
                // Leaves the sketch empty when there is nothing to read on the torso.
                if (!HasLetters)
                    break;
                Cloth(sketch, "torso", backwards: true);
                Cloth(sketch, "over", backwards: true);
                break;
            case "arm-left-upper" or "arm-right-upper":
                UpperArmTo(sketch);
                break;
            case "arm-left-lower" or "arm-right-lower":
                LowerArmTo(sketch, thumb: name == "arm-left-lower" ? 1 : -1);
                break;
            case SmallArt.BareArm:
                LowerArmTo(sketch, thumb: 1, isBare: true);
                break;
            case "leg-left-upper" or "leg-right-upper":
                Leg(sketch, Thigh, upper: true);
                break;
            case "leg-left-lower" or "leg-right-lower":
                // The shoe comes first so that the shin lies over it. Its pen of 5 shrinks to 4
                // under the scale of 0.8.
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
        // An outfit may lack a group, which then draws nothing.
        if (folder.Has(name))
            sketch.Write("<g transform=\"translate(0 -40)\">").Add(name, Manner with { Bend = Fit(), Backwards = backwards }).Write("</g>");
    }

    /// <summary>The legs are shorter than the clothes for them, so a long robe is drawn up until one sees the shoes.</summary>
    private Bend Fit()
    {
        var fit = build.Fit(Turn);
        if (_cut.Hem is not { } hem)
            return fit;
        // Scales what is below the hips so that the hem lands on the ankles: a hem fitted to 464
        // gives 92 / 184 = 0.5, and a point at 380 moves to 330. Points at the hips or above stay,
        // so no step appears there.
        var length = (Ankles - Hips) / (fit(new SKPoint(0, hem)).Y - Hips);
        return p => fit(p) is var q && q.Y > Hips ? new SKPoint(q.X, Hips + (q.Y - Hips) * length) : q;
    }

    /// <summary>Whether the sleeve gets wide on its way to the hand. All its width then hangs from the elbow.</summary>
    private bool SleeveWidens => _cut.SleeveTo > 0.65f && _cut.SleeveWidth(0.5f) > _cut.SleeveWidth(0.25f);

    /// <summary>Half the width of a sleeve at a place of the arm.</summary>
    private float SleeveAt(float t) => !SleeveWidens ? _cut.SleeveWidth(t)
        : t < 0.5f ? _cut.SleeveWidth(MathF.Min(t, 0.25f))
        : float.Lerp(_cut.SleeveWidth(0.25f), _cut.SleeveWidth(1), t * 2 - 1);

    /// <summary>
    /// Covers the first half of the sleeve, hence t / 2; LowerArmTo goes on from 0.5, so both have
    /// the same width at the elbow.
    /// </summary>
    private void UpperArmTo(Sketch sketch)
    {
        var tubes = new TubePainter(sketch, colours);
        var elbow = new SKPoint(0, UpperArm);
        using var line = Limb.Straight(default, elbow);
        tubes.Joint(elbow, SleeveAt(0.5f));
        tubes.Disc(elbow, SleeveAt(0.5f), _cut.Sleeve);
        tubes.Draw(line, 0, 1, t => SleeveAt(t / 2), _cut.Sleeve, grows: true, open: true, meets: true);
    }

    /// <summary>The lower arm grows out of the upper one, and lies over it.</summary>
    private void LowerArmTo(Sketch sketch, int thumb, bool isBare = false)
    {
        var tubes = new TubePainter(sketch, colours);
        using var line = Limb.Straight(default, new SKPoint(0, LowerArm));
        // A thumb of -1 mirrors the hand through a negative scale. Drawn first, it lies beneath
        // the arm and cuff.
        if (!isCostume)
            sketch.Write($"<g transform=\"translate(0 {Pen.Text(LowerArm)}) scale({Pen.Text(0.78f * thumb)} 0.7)\">")
                .Add("members/hands#relaxed", new Sketch.Manner(colours, Line: 5)).Write("</g>");
        // A short sleeve ends just below the elbow.
        var end = isBare ? 0 : _cut.SleeveTo > 0.65f ? 1 : 0.2f;
        // Skin runs the whole length under a short sleeve, which is drawn over it afterwards.
        if (end < 1 && !isCostume)
            tubes.Draw(line, 0, 1, t => _cut.BareArm(0.5f + t / 2), "skin", grows: true, meets: true);
        if (end > 0)
            tubes.Draw(line, 0, end, t => SleeveAt(0.5f + t / 2), _cut.Sleeve, grows: true, meets: end == 1);
        // The cuff takes the last 30 % of the sleeve, from 0.7 to 1 on a long one and from 0.14 to
        // 0.2 on a short one.
        if (_cut.Cuff is { } cuff && end > 0)
            tubes.Draw(line, end * 0.7f, end, t => SleeveAt(0.5f + t / 2) + 2, cuff, grows: false);
    }

    private void Leg(Sketch sketch, float length, bool upper)
    {
        var tubes = new TubePainter(sketch, colours);
        // Thigh and shin are judged apart: with LegTo at 0.5 the thigh wears cloth and the shin
        // the stocking.
        var bare = _cut.LegTo < (upper ? 0.3f : 0.7f);
        var (width, fill) = bare ? (_cut.BareLeg, _cut.Stocking) : (_cut.LegWidth, _cut.Leg);
        var end = new SKPoint(0, length);
        using var line = Limb.Straight(default, end);
        // The thigh samples widths from 0 to 0.4 and the shin from 0.4 to 0.8, so they agree at
        // the knee, where the disc rounds the thigh's end.
        tubes.Draw(line, 0, 1, t => width((upper ? 0 : 0.4f) + t * 0.4f), fill, grows: true, open: upper);
        if (upper)
            tubes.Disc(end, width(0.4f), fill);
    }
}
