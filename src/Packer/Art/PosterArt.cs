using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws large pictures, 1136 by 640 units, in which members stand together: the title, the splash, panels of the story.
/// A picture with seven members costs some 400 ms.
/// </summary>
public sealed class PosterArt(ArtFolder folder)
{
    readonly MemberArt _members = new(folder);
    readonly SceneArt _scenes = new(folder);

    /// <summary>Members in front of a place, from back to front, each with a shadow of the light behind it.</summary>
    public Pixels Group(string place, string time, string season, IReadOnlyList<GroupMember> members, float scale = 1) =>
        Paint(scale, canvas => Group(canvas, place, time, season, members));

    /// <summary>The title: the troupe on its stage, and the game's name. Who stands where is in content/art/title.txt.</summary>
    public Pixels Title(float scale = 1)
    {
        var cast = Cast.Read(folder);
        var group = Rows.Read(folder.Text("title.txt"), row => new GroupMember(cast[row[0]] with
        {
            Outfit = row[1],
            Cloth = row[2].Split(','),
            Accessory = row[3] == "-" ? "" : row[3],
            Mood = row[4],
            Pose = row[5],
        }, Rows.Number(row[6]), Rows.Number(row[7]), Rows.Number(row[8]), row[9] == "yes")).Values.ToArray();
        return Paint(scale, canvas =>
        {
            Group(canvas, "stage", "evening", "spring", group);
            Draw(canvas, sketch => sketch
                .Write("<defs><linearGradient id=\"f\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\"><stop offset=\"0\" stop-color=\"#3d1426\" stop-opacity=\"0\"/>")
                .Write("<stop offset=\"1\" stop-color=\"#3d1426\" stop-opacity=\".8\"/></linearGradient></defs>")
                .Write("<rect y=\"440\" width=\"1136\" height=\"200\" fill=\"url(#f)\"/><g transform=\"translate(568 140) scale(.78)\">")
                .Add("logo#logo", Manner).Add("logo#ribbon", Manner).Write("</g>"));
        });
    }

    /// <summary>The splash while the game starts: the curtain is still closed.</summary>
    public Pixels Splash(float scale = 1) => Paint(scale, canvas => Draw(canvas, sketch => sketch
        .Add("scenes/curtain", Manner).Write("<g transform=\"translate(568 326) scale(1.15)\">")
        .Add("logo#logo", Manner).Add("logo#ribbon", Manner).Write("</g>")));

    /// <summary>The name alone, 480 by 360 units, on nothing.</summary>
    public Pixels Logo(float scale = 1) =>
        VectorPainter.Paint(new Sketch(folder).Add("logo#logo", Manner).Add("logo#ribbon", Manner).ToSvg(480, 360, "-240 -190 480 360"), scale);

    Sketch.Manner Manner => new(folder.Palette);

    static Pixels Paint(float scale, Action<SKCanvas> paint) =>
        VectorPainter.Paint((int)(SceneArt.Width * scale), (int)(SceneArt.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            paint(canvas);
        });

    void Draw(SKCanvas canvas, Action<Sketch> draw)
    {
        var sketch = new Sketch(folder);
        draw(sketch);
        using var drawing = new Drawing(sketch.ToSvg(SceneArt.Width, SceneArt.Height));
        canvas.DrawPicture(drawing.Picture);
    }

    void Group(SKCanvas canvas, string place, string time, string season, IReadOnlyList<GroupMember> members)
    {
        Draw(canvas, sketch => _scenes.Draw(sketch, place, time, season));
        foreach (var placed in members)
        {
            using var figure = new Drawing(_members.Figure(placed.Member));
            var head = _members.HeadAt(placed.Member);
            var at = SKMatrix.CreateScaleTranslation(placed.Mirrored ? -placed.Scale : placed.Scale, placed.Scale, placed.X, placed.Y)
                .PreConcat(SKMatrix.CreateTranslation(-head.X, -head.Y));
            Halo.Draw(canvas, figure.Picture, at, new SKSize(SceneArt.Width, SceneArt.Height), 5 * placed.Scale, new SKColor(0xb0fff3dc));
        }
    }
}
