namespace K7.Packer.Art;

/// <summary>
/// Draws the parts of one member's small figure: the large head on a body whose clothes are the large figure's, made short.
/// </summary>
sealed class SmallPainter(ArtFolder folder, MemberLook look, Palette colours, Build build, Dictionary<string, Mood> moods)
{
    const float UpperArm = 46, LowerArm = 38, Thigh = 42, Shin = 34;

    static readonly Pose Straight = new(default, default, 0, 0, 0, 0, 13, 0, 0);

    public Sketch Face(string mood, FaceState state)
    {
        var sketch = new Sketch(folder);
        Head(sketch).Features(moods[mood], state);
        return sketch;
    }

    public Sketch Part(string name)
    {
        var sketch = new Sketch(folder);
        var body = new BodyPainter(folder, sketch, look, colours, build, Straight);
        switch (name)
        {
            case "hair-back": Head(sketch).Back(); break;
            case "head": Head(sketch).Skull(); break;
            case "hair-front":
                Head(sketch).Cover();
                Head(sketch).Hat();
                break;
            case "cape":
                sketch.Write("<g transform=\"translate(0 -40)\">");
                body.Behind();
                sketch.Write("</g>");
                break;
            case "torso":
                sketch.Write("<g transform=\"translate(0 -40)\">");
                body.Clothes();
                sketch.Write("</g>");
                break;
            default: Limb(body, name); break;
        }
        return sketch;
    }

    HeadPainter Head(Sketch sketch) => new(folder, sketch, look, colours, new HeadTurn(12, 0));

    static void Limb(BodyPainter body, string name)
    {
        var side = name.Contains("left", StringComparison.Ordinal) ? -1 : 1;
        switch (name.Split('-') is [var limb, _, var half] ? (limb, half) : default)
        {
            case ("arm", "upper"): body.ShortArm(side, UpperArm, upper: true); break;
            case ("arm", _): body.ShortArm(side, LowerArm, upper: false); break;
            case ("leg", "upper"): body.ShortLeg(Thigh, upper: true); break;
            default: body.ShortLeg(Shin, upper: false); break;
        }
    }
}
