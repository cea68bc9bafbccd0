using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws members from the layered parts in content/art/members. A figure costs some 20 ms to put together.
/// </summary>
public sealed partial class MemberArt(ArtFolder folder)
{
    private const float HeadX = 450, HeadY = 230;

    /// <summary>Just below the chin, from the middle of the head.</summary>
    private const float Chin = 145;

    private const string Hanging = "-hanging";

    /// <summary>How far a figure may reach from its head in a <see cref="Layer"/>.</summary>
    internal const float Room = 3000;

    private ArtFolder Folder => folder;

    private readonly Dictionary<string, Mood> _moods = Mood.Read(folder.Text("members/moods.txt"));
    private readonly Dictionary<string, Pose> _poses = Pose.Read(folder.Text("members/poses.txt"));
    private readonly Dictionary<string, Build> _builds = Build.Read(folder.Text("members/builds.txt"));

    /// <summary>Those one can ask for. What somebody holds chooses between a pose and its own for things that hang.</summary>
    public IEnumerable<string> Poses => _poses.Keys.Where(pose => !pose.EndsWith(Hanging, StringComparison.Ordinal));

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

    /// <summary>Those that one sees outside of stories, too.</summary>
    public IEnumerable<string> EverydayMoods => Mood.Everyday(_moods);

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

    /// <summary>
    /// The head alone, in a square of 350 units, turned by the given degrees. A high hat or broad hair makes it smaller; only what
    /// hangs below the chin is cut off.
    /// </summary>
    public Pixels PaintHead(MemberLook look, float scale = 1, FaceState state = FaceState.Rest, float turn = 0, float up = 0)
    {
        var sketch = new Sketch(folder);
        DrawHead(sketch, look, state, turn, up);
        var (x, side) = HeadFrame(sketch, look);
        return VectorPainter.Paint(
            sketch.ToSvg(350, 350, $"{Pen.Text(x)} {Pen.Text(Chin - side)} {Pen.Text(side)} {Pen.Text(side)}"), scale);
    }

    /// <summary>
    /// The head on its shoulders, in a square of 350 units, as a medal shows it: below its middle the picture is round.
    /// </summary>
    public Pixels PaintMedal(MemberLook look, float scale = 1)
    {
        const float chest = 66;
        var head = new Sketch(folder);
        DrawHead(head, look, FaceState.Rest, 0, 0);
        var (x, side) = HeadFrame(head, look);
        return PaintShoulders(look, x - chest / 2, chest, side + chest, scale, upper: 0, lower: 175);
    }

    /// <summary>
    /// The head on its shoulders, so close that it fills a frame, which cuts off long hair; in a square of 350 units.
    /// </summary>
    /// <param name="corner">How round the frame is.</param>
    public Pixels PaintPortrait(MemberLook look, float corner, float scale = 1)
    {
        const float chest = 60, air = 14;
        var head = new Sketch(folder);
        DrawHead(head, look, FaceState.Rest, 0, 0);
        var side = Chin + chest + air - MathF.Min(Extent(head).Top, TopOf(look));
        return PaintShoulders(look, -side / 2, chest, side, scale, corner, corner);
    }

    private Pixels PaintShoulders(MemberLook look, float x, float chest, float side, float scale, float upper, float lower)
    {
        var figure = new Sketch(folder);
        Draw(figure, look with { Pose = "stand", Holds = "" }, FaceState.Rest);
        var picture = VectorPainter.Paint(
            figure.ToSvg(350, 350, $"{Pen.Text(x)} {Pen.Text(Chin + chest - side)} {Pen.Text(side)} {Pen.Text(side)}"), scale);
        return VectorPainter.Paint(picture.Width, picture.Height, canvas =>
        {
            using var image = picture.ToImage();
            using var round = new SKRoundRect();
            var (above, below) = (new SKPoint(upper * scale, upper * scale), new SKPoint(lower * scale, lower * scale));
            round.SetRectRadii(new SKRect(0, 0, picture.Width, picture.Height), [above, above, below, below]);
            canvas.ClipRoundRect(round, antialias: true);
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        });
    }

    private void DrawHead(Sketch sketch, MemberLook look, FaceState state, float turn, float up)
    {
        var head = new HeadPainter(folder, sketch, look, Colours(look), new HeadTurn(turn, up));
        head.Back();
        head.Front(_moods.Called(look.Mood, "mood"), state);
    }

    /// <summary>The left edge and the side of the square that a head needs; its lower edge is just below the chin.</summary>
    private (float X, float Side) HeadFrame(Sketch sketch, MemberLook look)
    {
        var (left, _, right, _) = Extent(sketch);
        var side = MathF.Max(MathF.Max(350, 155 - TopOf(look)), right - left);
        return (Math.Clamp(-side / 2, right - side, left), side);
    }

    /// <summary>How far a head reaches from its middle, to a few units.</summary>
    private static (float Left, float Top, float Right, float Bottom) Extent(Sketch head)
    {
        var coarse = VectorPainter.Paint(head.ToSvg(800, 350, "-400 -205 800 350"), 0.25f);
        var drawn = coarse.Differences(Pixels.Empty(coarse.Width, coarse.Height));
        return (drawn.Left * 4 - 404, drawn.Top * 4 - 209, drawn.Right * 4 - 396, drawn.Bottom * 4 - 201);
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
        return Whole(sketch);
    }

    private static string Whole(Sketch sketch) => sketch.ToSvg(900, 1180, $"{-HeadX} {-HeadY} 900 1180");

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

    /// <summary>Where the eyes and the mouth are on a <see cref="Layer"/>: nowhere, if the head looks away.</summary>
    internal IEnumerable<(string Name, SKPath Outline)> Features(MemberLook look)
    {
        var pose = PoseOf(look);
        if (pose.LooksAway)
            yield break;
        var place = SKMatrix.CreateTranslation(Room, Room).PreConcat(SKMatrix.CreateRotationDegrees(pose.Tilt + pose.Lean));
        foreach (var (name, at) in HeadPainter.FeaturePlaces)
        {
            using var drawn = new SKPathBuilder();
            drawn.AddOval(at);
            using var oval = drawn.Detach();
            var outline = Pen.Bent(oval, new HeadTurn(pose.LookRight, pose.LookUp).Layer(1));
            outline.Transform(place);
            yield return (name, outline);
        }
    }

    internal bool LooksAway(MemberLook look) => PoseOf(look).LooksAway;

    /// <summary>
    /// Which layers of a figure to draw: an open umbrella lies far behind, some arms before the face, and a lantern's light over
    /// everything. The hands alone tell how far a figure reaches.
    /// </summary>
    internal enum Depth { All, Behind, Figure, Arms, Light, Hands }

    /// <summary>Whether what a member holds has a layer behind the figure or over it.</summary>
    internal bool Has(MemberLook look, Depth depth) =>
        PoseOf(look).Arms.Any(arm => arm.Holds.Length > 0 && folder.Has(
            $"members/things#{(look.Holds.Length > 0 ? look.Holds : arm.Holds)}-{(depth == Depth.Behind ? "back" : "light")}"));

    /// <summary>Draws a figure around the middle of its head.</summary>
    private void Draw(
        Sketch sketch, MemberLook look, FaceState state, Depth depth = Depth.All, FigureView view = default)
    {
        var painters = PaintersOf(sketch, look, view);
        if (depth is Depth.All or Depth.Behind)
            painters.Body.Backdrop();
        if (depth is Depth.All or Depth.Figure)
        {
            painters.UnderHead();
            painters.OnHead(head =>
            {
                if (painters.Pose.LooksAway)
                    head.FromBehind();
                else
                    head.Front(_moods.Called(look.Mood, "mood"), state);
            });
        }
        if (depth is Depth.All or Depth.Figure or Depth.Arms)
            painters.Body.ArmsOver();
        if (depth is Depth.All or Depth.Light)
            painters.Body.Lights();
        if (depth is Depth.Hands)
            painters.Body.Hands();
    }

    private Painters PaintersOf(Sketch sketch, MemberLook look, FigureView view = default)
    {
        var (pose, colours) = (PoseOf(look), Colours(look));
        var skeleton = SkeletonOf(look, view);
        if (view.IsHead)
            pose = Near(pose, skeleton);
        return new(sketch, pose, skeleton, new BodyPainter(folder, sketch, look, colours, pose, skeleton),
            new HeadPainter(folder, sketch, look, colours, new HeadTurn(pose.LooksAway ? 0 : pose.LookRight, pose.LookUp),
                wind: view.Wind == 0 ? null : skeleton.Hair));
    }

    /// <summary>Who draws the parts of one figure into one sketch.</summary>
    private sealed record Painters(Sketch Sketch, Pose Pose, Skeleton Skeleton, BodyPainter Body, HeadPainter Head)
    {
        public void UnderHead()
        {
            if (!Pose.LooksAway)
                OnHead(head => head.Back());
            Body.Behind();
            Body.Legs();
            Body.Torso();
            Body.Legs(drawnUp: true);
        }

        /// <summary>Draws something where the head is, and tilted as it is.</summary>
        public void OnHead(Action<HeadPainter> draw)
        {
            Sketch.Write($"<g transform=\"translate({Pen.Text(Skeleton.Head.X)} {Pen.Text(Skeleton.Head.Y)}) " +
                $"rotate({Pen.Text(Pose.Tilt + Pose.Lean)})\">");
            draw(Head);
            Sketch.Write("</g>");
        }
    }

    /// <summary>What hangs from a hand would hide the arm below it, so a pose may have a wider one for such things.</summary>
    private Pose PoseOf(MemberLook look)
    {
        var pose = _poses.Called(look.Pose, "pose");
        return _poses.TryGetValue(look.Pose + Hanging, out var wide) && pose.Arms.Any(Hangs) ? wide : pose;

        bool Hangs(ArmPose arm) => arm.Holds.Length > 0
            && folder.Part($"members/things#{(look.Holds.Length > 0 ? look.Holds : arm.Holds)}").Attribute("hangs") is not null;
    }

    /// <summary>The pose without arms that rise beside the head to a hand out of sight: their sleeves would look like wings.</summary>
    private Pose Near(Pose pose, Skeleton skeleton)
    {
        const float Steep = 115, Upright = 150, Sight = 165;
        var rest = _poses["stand"];
        return pose with
        {
            Left = IsCut(-1, pose.Left) ? rest.Left : pose.Left,
            Right = IsCut(1, pose.Right) ? rest.Right : pose.Right,
        };

        bool IsCut(int side, ArmPose arm)
        {
            var hand = skeleton.See(skeleton.Arm(side, arm)[2]).At;
            return (arm.Upper > Steep || arm.Lower > Upright) && MathF.Max(MathF.Abs(hand.X - skeleton.Head.X), skeleton.Head.Y - hand.Y) > Sight;
        }
    }

    private Skeleton SkeletonOf(MemberLook look, FigureView view = default) =>
        new(PoseOf(look), _builds.Called(look.Build, "build"), view);

    internal SmallPainter Small(MemberLook look, bool isCostume = false) =>
        new(folder, look, Colours(look), _builds["small"], _moods, isCostume);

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
