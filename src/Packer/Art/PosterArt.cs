using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws large pictures, 1136 by 640 units, in which members stand together: the title, the splash, panels of the story.
/// A picture with seven members costs some 400 ms.
/// </summary>
public sealed class PosterArt(ArtFolder folder)
{
    private readonly MemberArt _members = new(folder);
    private readonly SceneArt _scenes = new(folder);

    /// <summary>
    /// Members in front of a place, from back to front. In a picture that isn't as broad as the screen one sees the middle of the
    /// place; the members' places are those in the picture.
    /// </summary>
    /// <param name="size">Of the picture, in units.</param>
    /// <param name="above">What lies over it all, in the same units.</param>
    /// <param name="behind">What lies over the place, and behind the people.</param>
    public Pixels Group(
        GroupPicture picture, SKSize size, float scale, Action<SKCanvas>? above = null, Action<SKCanvas>? behind = null) =>
        Paint(size, scale, canvas =>
        {
            Group(canvas, picture, size, behind);
            above?.Invoke(canvas);
        });

    /// <summary>The title: the troupe on its stage, and the game's name.</summary>
    public Pixels Title(GroupPicture troupe, float scale = 1) =>
        Group(troupe, Screen, scale, canvas => Draw(canvas, sketch => sketch
            .Write("<defs><linearGradient id=\"f\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\"><stop offset=\"0\" " +
                "stop-color=\"#3d1426\" stop-opacity=\"0\"/>")
            .Write("<stop offset=\"1\" stop-color=\"#3d1426\" stop-opacity=\".8\"/></linearGradient></defs>")
            .Write(
                "<rect y=\"440\" width=\"1136\" height=\"200\" fill=\"url(#f)\"/><g transform=\"translate(568 140) scale(.78)\">")
            .Add("logo#logo", Manner).Add("logo#ribbon", Manner).Write("</g>")));

    /// <summary>Whose eyes or mouth one can't see on a picture that <see cref="Group"/> paints, though one should.</summary>
    public IEnumerable<HiddenFace> Hidden(GroupPicture picture, SKSize size, Action<SKCanvas>? above = null)
    {
        var watch = new FaceWatch();
        foreach (var member in Placed(picture, size))
        {
            using var actor = new Actor(_members, member.Member, member.View);
            watch.Enter(actor, PlaceOf(actor, member.Place, picture, size), member.IsShadow || member.IsHalfHidden);
        }
        if (folder.Has($"scenes/{picture.Place}#front"))
            watch.Cover("the place", canvas => Scene(canvas, picture, size, "#front"));
        if (above is not null)
            watch.Cover("the title", above);
        return watch.Finish(size);
    }

    /// <summary>One member on nothing, with the middle of the head at a point of the picture.</summary>
    public Pixels Figure(MemberLook member, SKSize size, SKPoint head, float memberSize, float scale) =>
        Paint(size, scale, canvas =>
        {
            using var figure = new Drawing(_members.Figure(member));
            var own = _members.HeadAt(member);
            canvas.Translate(head);
            canvas.Scale(memberSize);
            canvas.Translate(-own.X, -own.Y);
            canvas.DrawPicture(figure.Picture);
        });

    /// <summary>The splash while the game starts: the curtain is still closed.</summary>
    public Pixels Splash(float scale = 1) => Paint(Screen, scale, canvas => Draw(canvas, sketch => sketch
        .Add("scenes/curtain", Manner).Write("<g transform=\"translate(568 326) scale(1.15)\">")
        .Add("logo#logo", Manner).Add("logo#ribbon", Manner).Write("</g>")));

    /// <summary>The name alone, 480 by 360 units, on nothing.</summary>
    public Pixels Logo(float scale = 1) =>
        VectorPainter.Paint(
            new Sketch(folder).Add("logo#logo", Manner).Add("logo#ribbon", Manner).ToSvg(480, 360, "-240 -190 480 360"), scale);

    /// <summary>The window's icon: the letters alone, in a square of 128 pixels.</summary>
    public Pixels Icon() =>
        VectorPainter.Paint(new Sketch(folder).Add("logo#logo", Manner).ToSvg(366, 366, "-160 -200 366 366"), 128 / 366f);

    private Sketch.Manner Manner => new(folder.Palette);

    private static SKSize Screen => new(SceneArt.Width, SceneArt.Height);

    private static Pixels Paint(SKSize size, float scale, Action<SKCanvas> paint) =>
        VectorPainter.Paint((int)(size.Width * scale), (int)(size.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            paint(canvas);
        });

    private void Draw(SKCanvas canvas, Action<Sketch> draw)
    {
        var sketch = new Sketch(folder);
        draw(sketch);
        using var drawing = new Drawing(sketch.ToSvg(SceneArt.Width, SceneArt.Height));
        canvas.DrawPicture(drawing.Picture);
    }

    private void Group(SKCanvas canvas, GroupPicture picture, SKSize size, Action<SKCanvas>? behind)
    {
        Scene(canvas, picture, size, "");
        behind?.Invoke(canvas);
        var light = _scenes.LightOf(picture.Place, picture.Time);
        foreach (var (member, standing, view, isShadow) in Placed(picture, size))
        {
            using var actor = new Actor(_members, member, view);
            var place = PlaceOf(actor, standing, picture, size);
            if (isShadow)
                actor.DrawShadow(canvas, place);
            else
            {
                actor.DrawBehind(canvas, size, place, light);
                actor.Draw(canvas, size, place, light);
            }
        }
        if (folder.Has($"scenes/{picture.Place}#front"))
            Scene(canvas, picture, size, "#front");
    }

    private static StandingPlace PlaceOf(Actor actor, StandingPlace place, GroupPicture picture, SKSize size) =>
        picture.ShowsHands ? actor.WithHands(place, size, size.Width / 30, 0) : place;

    /// <summary>Everybody where there is room for all faces, and for their hats.</summary>
    private IEnumerable<GroupMember> Placed(GroupPicture picture, SKSize size)
    {
        var faces = picture.Members.Where(one => !one.IsShadow && !one.IsHalfHidden && !_members.LooksAway(one.Member))
            .Select(one => one.Place.Face).ToArray();
        var moved = SKMatrix.Identity;
        if (picture.Room is { } room && faces.Length > 0)
        {
            var all = faces.Aggregate(SKRect.Union);
            var most = MathF.Min(room.Width / all.Width, room.Height / all.Height);
            var scale = picture.FillsRoom ? Math.Clamp(most * 0.8f, MathF.Min(1, most), 1.25f) : MathF.Min(1, most);
            var (x, y) = (Between(all.MidX, all.Width, room.Left, room.Right), Between(all.MidY, all.Height, room.Top, room.Bottom));
            moved = SKMatrix.CreateTranslation(picture.FillsRoom ? room.MidX : x, y).PreConcat(SKMatrix.CreateScale(scale, scale))
                .PreConcat(SKMatrix.CreateTranslation(-all.MidX, -all.MidY));

            float Between(float middle, float length, float from, float to) =>
                Math.Clamp(middle, from + length * scale / 2, MathF.Max(from + length * scale / 2, to - length * scale / 2));
        }
        foreach (var one in picture.Members)
        {
            var head = moved.MapPoint(one.Place.X, one.Place.Y);
            var place = one.Place with { X = head.X, Y = head.Y, Scale = one.Place.Scale * moved.ScaleX };
            yield return one with { Place = _members.Below(place, one.Member, size.Height) };
        }
    }

    private void Scene(SKCanvas canvas, GroupPicture picture, SKSize size, string layer)
    {
        var scale = MathF.Max(size.Width / SceneArt.Width, size.Height / SceneArt.Height);
        // Of a very flat picture's place one sees what is at the height of the eyes.
        var hidden = SceneArt.Height * scale - size.Height;
        canvas.Save();
        canvas.Translate((size.Width - SceneArt.Width * scale) / 2, -hidden * (hidden > size.Height ? 0.45f : 1));
        canvas.Scale(scale);
        _scenes.Draw(canvas, picture.Place + layer, picture.Time, picture.Season);
        canvas.Restore();
    }
}
