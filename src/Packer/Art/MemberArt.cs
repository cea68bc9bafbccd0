using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws members from the layered parts in content/art/members. A figure costs some 20 ms to put together.
/// </summary>
public sealed class MemberArt(ArtFolder folder)
{
    private const float HeadX = 450, HeadY = 230;

    /// <summary>How far a figure may reach from its head in a <see cref="Layer"/>.</summary>
    internal const float Room = 3000;

    private readonly Dictionary<string, Mood> _moods = Mood.Read(folder.Text("members/moods.txt"));
    private readonly Dictionary<string, Pose> _poses = Pose.Read(folder.Text("members/poses.txt"));
    private readonly Dictionary<string, Build> _builds = Build.Read(folder.Text("members/builds.txt"));

    public IEnumerable<string> Poses => _poses.Keys;

    /// <summary>The bodies that a member may have; "small" is the small figure's.</summary>
    public IEnumerable<string> Builds => _builds.Keys.Where(b => b != "small");

    public IEnumerable<string> Accessories => folder.Part("members/accessories").Elements()
        .Select(e => e.Attribute("id")!.Value.Replace("-face", "").Replace("-back", "")).Distinct();

    /// <summary>What a hand can hold.</summary>
    public IEnumerable<string> Things => folder.Part("members/things").Elements().Select(e => e.Attribute("id")!.Value)
        .Where(thing => !new[] { "-back", "-over", "-light" }.Any(layer => thing.EndsWith(layer, StringComparison.Ordinal)));

    public IEnumerable<string> Outfits => Directory.GetFiles(Path.Combine(folder.Root, "members", "outfits"), "*.svg")
        .Select(f => Path.GetFileNameWithoutExtension(f)!).Order(StringComparer.Ordinal);

    public IEnumerable<string> Moods => _moods.Keys;

    public IEnumerable<string> HairStyles => Directory.GetFiles(Path.Combine(folder.Root, "members", "hair"), "*.svg")
        .Select(f => Path.GetFileNameWithoutExtension(f)!).Where(n => n != "base").Order(StringComparer.Ordinal);

    /// <summary>The whole figure on nothing, 900 by 1180 units. How far down the feet reach depends on the build.</summary>
    public Pixels PaintFigure(MemberLook look, float scale = 1) => VectorPainter.Paint(Figure(look), scale);

    /// <summary>The figure down to the waist, 560 by 600 units.</summary>
    public Pixels PaintBust(MemberLook look, float scale = 1, FaceState state = FaceState.Rest)
    {
        var sketch = new Sketch(folder);
        Draw(sketch, look, state);
        return VectorPainter.Paint(sketch.ToSvg(560, 600, "-280 -220 560 600"), scale);
    }

    /// <summary>The head alone, 350 units square or more under a high hat, turned by the given degrees.</summary>
    public Pixels PaintHead(MemberLook look, float scale = 1, FaceState state = FaceState.Rest, float right = 0)
    {
        var sketch = new Sketch(folder);
        var head = new HeadPainter(folder, sketch, look, Colours(look), new HeadTurn(right, 0));
        head.Back();
        head.Front(_moods.Called(look.Mood, "mood"), state);
        var side = MathF.Max(350, 155 - TopOf(look));
        return VectorPainter.Paint(
            sketch.ToSvg(350, 350, $"{Pen.Text(-side / 2)} {Pen.Text(145 - side)} {Pen.Text(side)} {Pen.Text(side)}"), scale);
    }

    /// <summary>
    /// The faces of a figure for a story, in which one body shows many moods: the part of the figure's picture around the
    /// face. They are counted from 1 in the order of moods.txt, and the one after those has its eyes closed. They are laid
    /// over the figure at <see cref="FacePlace"/>.
    /// </summary>
    public Sprite[] PaintFaces(MemberLook look, string name, IEnumerable<int> numbers, float scale = 1)
    {
        var place = FacePlace(look, scale);
        return [.. numbers.Select(number =>
            {
                using var figure = new Drawing(Moods.ElementAtOrDefault(number - 1) is { } mood
                    ? Figure(look with { Mood = mood })
                    : Figure(look, FaceState.EyesClosed));
                return new Sprite($"{name}_{number:00}", VectorPainter.Paint(place.Width, place.Height, canvas =>
                {
                    canvas.Translate(-place.Left, -place.Top);
                    canvas.Scale(scale);
                    canvas.DrawPicture(figure.Picture);
                }));
            })];
    }

    /// <summary>Where a face lies on the figure's picture of the same scale, in pixels.</summary>
    public SKRectI FacePlace(MemberLook look, float scale = 1)
    {
        var head = HeadAt(look);
        return SKRectI.Create(
            (int)((head.X - 104) * scale), (int)((head.Y - 62) * scale), (int)(208 * scale), (int)(188 * scale));
    }

    /// <summary>Where the middle of the head is on the figure's picture; a tilted head lies to the side.</summary>
    internal SKPoint HeadAt(MemberLook look)
    {
        var head = SkeletonOf(look).Head;
        return new SKPoint(HeadX + head.X, HeadY + head.Y);
    }

    /// <summary>How far a head reaches above its middle, with all that is on it.</summary>
    internal float TopOf(MemberLook look) => look.Accessories.Select(a => $"members/accessories#{a}").Where(folder.Has)
        .Select(name => folder.Part(name).Attribute("top")).OfType<XAttribute>().Select(top => Rows.Number(top.Value))
        .Append(-150).Min();

    /// <summary>
    /// A high hat pushes the head down a little, and then makes the member smaller, so that it fits into a picture.
    /// </summary>
    internal StandingPlace Below(StandingPlace place, MemberLook look, float pictureHeight, float highest = 300)
    {
        var hat = MathF.Min(-TopOf(look), highest) + 6;
        var y = place.Y + Math.Clamp(hat * place.Scale - place.Y, 0, pictureHeight * 0.07f);
        return place with { Y = y, Scale = MathF.Min(place.Scale, y / hat) };
    }

    internal string Figure(MemberLook look, FaceState state = FaceState.Rest)
    {
        var sketch = new Sketch(folder);
        Draw(sketch, look, state);
        return sketch.ToSvg(900, 1180, $"{-HeadX} {-HeadY} 900 1180");
    }

    /// <summary>
    /// A layer of a figure for a picture with a view of its own, with room for what comes near. Its head is in the middle.
    /// </summary>
    internal string Layer(MemberLook look, Depth depth, FigureView view)
    {
        var (sketch, head) = (new Sketch(folder), SkeletonOf(look, view).Head);
        sketch.Write($"<g transform=\"translate({Pen.Text(Room - head.X)} {Pen.Text(Room - head.Y)})\">");
        Draw(sketch, look, FaceState.Rest, depth, view);
        return sketch.Write("</g>").ToSvg(Room * 2, Room * 2);
    }

    /// <summary>
    /// Which layers of a figure to draw: an open umbrella lies far behind, and a lantern's light over everything.
    /// </summary>
    internal enum Depth { All, Behind, Figure, Light }

    /// <summary>Whether what a member holds has a layer behind the figure or over it.</summary>
    internal bool Has(MemberLook look, Depth depth) =>
        _poses.Called(look.Pose, "pose").Arms.Any(arm => arm.Holds.Length > 0 && folder.Has(
            $"members/things#{(look.Holds.Length > 0 ? look.Holds : arm.Holds)}-{(depth == Depth.Behind ? "back" : "light")}"));

    /// <summary>Draws a figure around the middle of its head.</summary>
    private void Draw(
        Sketch sketch, MemberLook look, FaceState state, Depth depth = Depth.All, FigureView view = default)
    {
        var (pose, colours) = (_poses.Called(look.Pose, "pose"), Colours(look));
        var skeleton = SkeletonOf(look, view);
        var body = new BodyPainter(folder, sketch, look, colours, pose, skeleton);
        var head = new HeadPainter(folder, sketch, look, colours, new HeadTurn(pose.LooksAway ? 0 : pose.LookRight, pose.LookUp),
            wind: view.Wind == 0 ? null : skeleton.Hair);
        if (depth is Depth.All or Depth.Behind)
            body.Backdrop();
        if (depth is Depth.All or Depth.Figure)
        {
            if (!pose.LooksAway)
                Head(head.Back);
            body.Behind();
            body.Legs();
            body.Torso();
            body.Legs(drawnUp: true);
            Head(pose.LooksAway ? head.FromBehind : () => head.Front(_moods.Called(look.Mood, "mood"), state));
            body.ArmsOver();
        }
        if (depth is Depth.All or Depth.Light)
            body.Lights();

        void Head(Action draw)
        {
            sketch.Write($"<g transform=\"translate({Pen.Text(skeleton.Head.X)} {Pen.Text(skeleton.Head.Y)}) " +
                $"rotate({Pen.Text(pose.Tilt + pose.Lean)})\">");
            draw();
            sketch.Write("</g>");
        }
    }

    private Skeleton SkeletonOf(MemberLook look, FigureView view = default) =>
        new(_poses.Called(look.Pose, "pose"), _builds.Called(look.Build, "build"), view);

    internal SmallPainter Small(MemberLook look) => new(folder, look, Colours(look), _builds["small"], _moods);

    private Palette Colours(MemberLook look)
    {
        var palette = new Palette(folder.Palette)
        {
            ["hair"] = look.HairColour,
            ["hair-shine"] = Palette.Mix(look.HairColour, "#fff8ec", 0.72),
            ["eye"] = look.EyeColour,
            ["pupil"] = Palette.Mix(look.EyeColour, "#2a1026", 0.78),
            ["skin"] = look.Skin,
            ["skin-dark"] = Palette.Mix(look.Skin, Palette.Multiply(look.Skin, 0.92, 0.60, 0.55), 0.55),
            ["skin-line"] = Palette.Multiply(look.Skin, 0.72, 0.42, 0.38),
            ["lash"] = Palette.Mix(Palette.Mix(look.HairColour, "#3a1626", 0.72), "#4b2a34", 0.3),
        };
        for (var i = 0; i < look.Cloth.Length; i++)
            palette[$"cloth-{(char)('a' + i)}"] = look.Cloth[i];
        palette["shoe"] = palette.Resolve(new OutfitCut(folder.Part($"members/outfits/{look.Outfit}#cut"), 1).ShoeColour);
        return palette;
    }
}
