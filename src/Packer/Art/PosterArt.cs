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
    public Pixels Group(GroupPicture picture, float scale = 1) => Paint(scale, canvas => Group(canvas, picture));

    /// <summary>The title: the troupe on its stage, and the game's name.</summary>
    public Pixels Title(GroupPicture troupe, float scale = 1)
    {
        return Paint(scale, canvas =>
        {
            Group(canvas, troupe);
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

    void Group(SKCanvas canvas, GroupPicture picture)
    {
        var light = _scenes.LightOf(picture.Place, picture.Time);
        _scenes.Draw(canvas, picture.Place, picture.Time, picture.Season);
        foreach (var placed in picture.Members)
        {
            using var figure = new Drawing(_members.Figure(placed.Member));
            var head = _members.HeadAt(placed.Member);
            var at = SKMatrix.CreateScaleTranslation(placed.Mirrored ? -placed.Scale : placed.Scale, placed.Scale, placed.X, placed.Y)
                .PreConcat(SKMatrix.CreateTranslation(-head.X, -head.Y));
            light.Draw(canvas, figure.Picture, at, new SKSize(SceneArt.Width, SceneArt.Height), placed.Scale);
        }
    }
}
