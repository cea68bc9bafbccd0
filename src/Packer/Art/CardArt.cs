using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws cards: a scene, the member in front of it, light and particles, and the frame of the rarity. All pictures of one
/// card together cost some 300 ms; cards may be drawn on many threads at once.
/// </summary>
public sealed class CardArt(ArtFolder folder)
{
    /// <summary>
    /// One kind of picture: its size in units, the figure's head (its middle and scale), and how large corners are.
    /// </summary>
    private readonly record struct Layout(float Width, float Height, float HeadX, float HeadY, float Scale, float Ornament);

    /// <summary>How small somebody may get for the sake of their hands, as a part of the usual size.</summary>
    private const float Smallest = 0.48f;

    private readonly MemberArt _members = new(folder);
    private readonly SceneArt _scenes = new(folder);
    private readonly Dictionary<string, string[]> _tones = Rows.Read(folder.Text("cards/tones.txt"), row => row);
    private readonly Dictionary<string, CardView> _views = CardView.Read(folder.Text("cards/views.txt"));
    private readonly Dictionary<string, CastShadow> _shadows = CastShadow.Read(folder.Text("cards/shadows.txt"));

    private static Layout Of(CardPicture kind) => kind switch
    {
        CardPicture.Icon => new(120, 120, 60, 54, 0.38f, 0.2f),
        CardPicture.Small => new(240, 336, 116, 112, 0.5f, 0.42f),
        CardPicture.Large => new(440, 616, 213, 205, 0.917f, 0.77f),
        CardPicture.LineUp => new(360, 640, 175, 200, 0.88f, 0.66f),
        _ => new(150, 330, 73, 96, 0.44f, 0.3f),
    };

    /// <summary>
    /// How many pixels a unit of a picture gets: the large ones fill the screen and are fine enough with fewer.
    /// </summary>
    private static float Fineness(CardPicture kind) =>
        kind is CardPicture.Large or CardPicture.LineUp ? 1.5f : SheetBuilder.PixelsPerUnit;

    /// <summary>One picture of a card.</summary>
    public Pixels Paint(CardLook card, CardPicture kind, float scale)
    {
        using var actors = new CardActors(_members, _views, card);
        return Paint(card, kind, actors, scale);
    }

    /// <summary>Every picture of a card; the figure is put together only once.</summary>
    public Dictionary<CardPicture, Pixels> PaintAll(CardLook card)
    {
        using var actors = new CardActors(_members, _views, card);
        return Enum.GetValues<CardPicture>().ToDictionary(kind => kind, kind => Paint(card, kind, actors, Fineness(kind)));
    }

    /// <summary>What stands in the place of a card that nobody has: its back.</summary>
    public Pixels PaintBlank(CardPicture kind)
    {
        var layout = Of(kind);
        var sketch = new Sketch(folder);
        FramePainter.Blank(sketch, folder, layout.Width, layout.Height, Corner(kind));
        return VectorPainter.Paint(sketch.ToSvg(layout.Width, layout.Height), Fineness(kind));
    }

    private Pixels Paint(CardLook card, CardPicture kind, CardActors actors, float scale)
    {
        var (layout, isIcon) = (Of(kind), kind == CardPicture.Icon);
        var member = isIcon ? actors.Head : actors.Member;
        var size = new SKSize(layout.Width, layout.Height);
        var view = ViewOf(actors, card, kind);
        var place = PlaceOf(layout, card, actors, view, kind);
        if (!SKRect.Create(size).Contains(place.X, place.Y))
            throw new InvalidDataException($"Seen \"{string.Join(' ', card.Seen)}\", a card's member has no head.");
        var light = isIcon
            ? _scenes.LightOf("", "day") with { Around = SKColor.Parse(_tones[$"{card.Rarity}"][7]).WithAlpha(0x88) }
            : _scenes.LightOf(card.Place, card.Time, card.Lit);
        return VectorPainter.Paint((int)(layout.Width * scale), (int)(layout.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            if (isIcon)
                Layer(canvas, card, kind, scale, "ground");
            else
            {
                Scene(canvas, card, layout, view, "");
                Shadow(canvas, card, member, place, light);
                Layer(canvas, card, kind, scale, "light", SKBlendMode.Screen);
                Layer(canvas, card, kind, scale, "behind");
                Company(canvas, actors, before: false, size, light, theirs => PlaceOf(layout, theirs));
            }
            member.DrawBehind(canvas, size, place, light);
            // The most precious ones step out of their frame; only their feet stay in it.
            var stepsOut = card.Rarity == 4 && !isIcon;
            if (stepsOut)
                Layer(canvas, card, kind, scale, "frame");
            member.Draw(canvas, size, place, light);
            if (!isIcon)
            {
                Company(canvas, actors, before: true, size, light, theirs => PlaceOf(layout, theirs));
                if (stepsOut)
                    canvas.SaveLayer();
                Scene(canvas, card, layout, view, "#front");
                if (stepsOut)
                {
                    // The place itself stays within the frame.
                    Layer(canvas, card, kind, scale, "frame", SKBlendMode.DstOut);
                    canvas.Restore();
                }
                Near(canvas, card, size);
            }
            Layer(canvas, card, kind, scale, "front");
            Layer(canvas, card, kind, scale, "frame", from: stepsOut ? 0.7f : 0);
            Layer(canvas, card, kind, scale, "marks");
            CutEdge(canvas, size, Corner(kind), margin: kind == CardPicture.Small ? 2 : 0);
        });
    }

    /// <summary>
    /// The scene alone, 1136 by 640 units, for the moment in which a card is revealed. Its member is large and to the left, beside
    /// what is said about the card, and with the face above the balloon.
    /// </summary>
    public Pixels PaintWhole(CardLook card, float scale)
    {
        const float Zoom = 1.45f, HeadX = 350, HeadY = 236, Edge = 12, Balloon = 440, Room = Balloon - Edge, Smallest = 0.85f;
        using var actors = new CardActors(_members, _views, card);
        var (layout, view, size) = (Of(CardPicture.Large), actors.View, new SKSize(SceneArt.Width, SceneArt.Height));
        var head = PlaceOf(layout, view);
        // The place reaches to the right edge, wherever the member is on the card.
        var corner = new SKPoint(MathF.Max(HeadX - head.X * Zoom, 10), HeadY - head.Y * Zoom);
        // What is held up high is seen, too, as far as there is some of the place above, and room for the face below.
        var reach = At(view).Face.Bottom - actors.Member.Hands(At(view)).Top;
        var shrunk = MathF.Max(Smallest, Room / MathF.Max(Room, reach));
        var lowest = MathF.Min(-corner.Y, Balloon - Own().Face.Bottom);
        corner.Y += Math.Clamp(Edge - actors.Member.Hands(Own()).Top, 0, MathF.Max(0, lowest));
        var light = _scenes.LightOf(card.Place, card.Time, card.Lit);
        return VectorPainter.Paint((int)(size.Width * scale), (int)(size.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            Place("");
            Shadow(canvas, card, actors.Member, Own(), light);
            Company(canvas, actors, before: false, size, light, At);
            actors.Member.DrawBehind(canvas, size, Own(), light);
            actors.Member.Draw(canvas, size, Own(), light);
            Company(canvas, actors, before: true, size, light, At);
            Place("#front");
            Near(canvas, card, size);

            void Place(string layer)
            {
                canvas.Save();
                canvas.Translate(corner);
                canvas.Scale(Zoom);
                Scene(canvas, card, layout, view, layer, isNear: true);
                canvas.Restore();
            }
        });

        StandingPlace Own() => At(view) with { Scale = At(view).Scale * shrunk };

        StandingPlace At(CardView theirs)
        {
            var place = PlaceOf(layout, theirs);
            return place with { X = corner.X + place.X * Zoom, Y = corner.Y + place.Y * Zoom, Scale = place.Scale * Zoom };
        }
    }

    /// <summary>Whose eyes or mouth one can't see on a card, though one should.</summary>
    public IEnumerable<HiddenFace> Hidden(CardLook card, CardPicture kind)
    {
        using var actors = new CardActors(_members, _views, card);
        var (watch, layout, isIcon) = (new FaceWatch(), Of(kind), kind == CardPicture.Icon);
        var view = ViewOf(actors, card, kind);
        Enter(before: false);
        watch.Enter(isIcon ? actors.Head : actors.Member, PlaceOf(layout, card, actors, view, kind), view.HalfHidden);
        Enter(before: true);
        if (!isIcon)
        {
            watch.Cover("the place", canvas => Scene(canvas, card, layout, view, "#front"));
            watch.Cover("what is near", canvas => Near(canvas, card, new(layout.Width, layout.Height)));
        }
        return watch.Finish(new(layout.Width, layout.Height));

        void Enter(bool before)
        {
            foreach (var (other, theirs) in actors.Company.Where(one => !isIcon && one.View.Before == before))
                watch.Enter(other, PlaceOf(layout, theirs), theirs.Shadow || theirs.HalfHidden);
        }
    }

    /// <summary>Only who stands in a light from one side throws a shadow that one can see.</summary>
    private void Shadow(SKCanvas canvas, CardLook card, Actor member, StandingPlace place, FigureLight light)
    {
        if (card.Casts.Length > 0)
            _shadows.Called(card.Casts, "shadow").Draw(canvas, member, place, light);
    }

    /// <summary>Who else is there, behind the card's member or before.</summary>
    private static void Company(SKCanvas canvas, CardActors actors, bool before, SKSize size, FigureLight light,
        Func<CardView, StandingPlace> at)
    {
        foreach (var (other, view) in actors.Company.Where(one => one.View.Before == before))
            if (view.Shadow)
                other.DrawShadow(canvas, at(view));
            else
            {
                other.DrawBehind(canvas, size, at(view), light);
                other.Draw(canvas, size, at(view), light);
            }
    }

    /// <summary>At the end, as it would slow down everything that is drawn within round corners.</summary>
    /// <param name="margin">With one, the edge stays smooth when the picture sways.</param>
    private static void CutEdge(SKCanvas canvas, SKSize size, float corner, float margin)
    {
        using var whole = new SKRoundRect(SKRect.Inflate(SKRect.Create(size), 1, 1));
        using var card = new SKRoundRect(SKRect.Inflate(SKRect.Create(size), -margin, -margin), corner);
        using var nothing = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawRoundRectDifference(whole, card, nothing);
    }

    /// <summary>
    /// Icons are small, so they show a face, and of a precious card what its member does near it: no two of those look alike. On a
    /// narrow card nobody stands at the edge.
    /// </summary>
    private static CardView ViewOf(CardActors actors, CardLook card, CardPicture kind)
    {
        if (kind == CardPicture.Tall)
            return actors.View with { Right = Math.Clamp(actors.View.Right, -0.14f, 0.14f) };
        if (kind != CardPicture.Icon)
            return actors.View;
        var (view, turn) = (actors.View, card.Rarity > 2 ? 32 : 16);
        var seen = new CardView(1, 0, 0, Math.Clamp(view.Turn, -turn, turn), default, view.Mirrored, HalfHidden: view.HalfHidden);
        return card.Rarity > 2
            ? seen with { Size = Math.Clamp(view.Size, 0.82f, 1.06f), Right = Math.Clamp(view.Right, -0.1f, 0.1f) }
            : seen;
    }

    /// <summary>Whoever has somebody before them stays where one sees their face.</summary>
    private StandingPlace PlaceOf(Layout layout, CardLook card, CardActors actors, CardView view, CardPicture kind)
    {
        var isIcon = kind == CardPicture.Icon;
        var place = _members.Below(PlaceOf(layout, view), card.Member, layout.Height, isIcon ? 150 : 300);
        return isIcon || actors.Company.Any(one => one.View.Before)
            ? place
            : actors.Member.WithHands(place, new(layout.Width, layout.Height), 18 * layout.Ornament, Smallest * layout.Scale);
    }

    private static StandingPlace PlaceOf(Layout layout, CardView view) => new(
        layout.HeadX + view.Right * layout.Width, layout.HeadY + view.Down * layout.Height, layout.Scale * view.Size, view.Turn,
        view.Mirrored);

    /// <summary>
    /// What is so close to the eye that one doesn't see it quite sharply. Each drawing keeps to its side of the card, as large as on the
    /// card that one looks at closely.
    /// </summary>
    private void Near(SKCanvas canvas, CardLook card, SKSize picture)
    {
        const float Coarse = 0.5f;
        var (width, height) = (Of(CardPicture.Large).Width, Of(CardPicture.Large).Height);
        foreach (var thing in card.Near)
        {
            var image = folder.Once((thing, card.Time), art =>
            {
                var sketch = new Sketch(art).Add($"cards/near#{thing}", new Sketch.Manner(new Palette(art.Palette)));
                using var drawing = new Drawing(sketch.ToSvg(width, height));
                return VectorPainter.Paint((int)(width * Coarse), (int)(height * Coarse), small =>
                {
                    var soft = Geometry.Number(art.Part($"cards/near#{thing}"), "soft", 5) * Coarse;
                    using var blur = SKImageFilter.CreateBlur(soft, soft);
                    using var paint = new SKPaint { ImageFilter = blur };
                    small.SaveLayer(paint);
                    small.Scale(Coarse);
                    small.DrawPicture(drawing.Picture);
                    small.Restore();
                }).ToImage();
            });
            var size = picture.Height / height;
            // A narrow card would have little left between two things that are near.
            var beyond = MathF.Max(0, (width * size - picture.Width) * 0.4f);
            var left = folder.Part($"cards/near#{thing}").Attribute("side")?.Value == "right"
                ? picture.Width - width * size + beyond
                : -beyond;
            canvas.DrawImage(image, SKRect.Create(left, 0, width * size, picture.Height),
                new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
    }

    private static float Corner(CardPicture kind) =>
        kind switch { CardPicture.Icon => 16, CardPicture.Large or CardPicture.LineUp => 26, _ => 16 };

    /// <summary>
    /// What lies behind the member, or in front of it ("#front"), as far as the place has such things. It is painted once for
    /// all cards that show it, and anew for a picture that shows it from near.
    /// </summary>
    private void Scene(SKCanvas canvas, CardLook card, Layout layout, CardView view, string layer, bool isNear = false)
    {
        if (layer.Length > 0 && !folder.Has($"scenes/{card.Place}{layer}"))
            return;
        // The place moves with the member, only less.
        var size = MathF.Max(layout.Width / SceneArt.Width, layout.Height / SceneArt.Height)
            * (1.02f + MathF.Max(0, view.Size - 1) * 0.5f + MathF.Abs(view.Turn) * 0.02f);
        canvas.Save();
        canvas.RotateDegrees(view.Turn * 0.7f, layout.Width / 2, layout.Height / 2);
        canvas.Translate(layout.Width / 2 - SceneArt.Width * size / 2,
            layout.Height + (size - layout.Height / SceneArt.Height) * 60 - SceneArt.Height * size);
        canvas.Scale(size);
        if (isNear)
            _scenes.Draw(canvas, card.Place + layer, card.Time, card.Season);
        else
            canvas.DrawImage(folder.Once((card.Place + layer, card.Time, card.Season),
                art => new SceneArt(art).Paint(card.Place + layer, card.Time, card.Season).ToImage()),
                SKRect.Create(SceneArt.Width, SceneArt.Height), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    /// <summary>Rays, frame, marks and particles are the same for all cards of a rarity, attribute and season.</summary>
    /// <param name="from">How far down the layer becomes visible, as a part of the height.</param>
    private void Layer(SKCanvas canvas, CardLook card, CardPicture kind, float scale, string layer,
        SKBlendMode blend = SKBlendMode.SrcOver, float from = 0)
    {
        var layout = Of(kind);
        var image = folder.Once((kind, card.Rarity, card.Attribute, AirOf(card), scale, layer), art =>
        {
            var sketch = new Sketch(art);
            var frame = new FramePainter(art, sketch, _tones[$"{card.Rarity}"], card, AirOf(card), layout.Width, layout.Height,
                layout.Ornament, Corner(kind));
            frame.Draw(layer, kind);
            return VectorPainter.Paint(sketch.ToSvg(layout.Width, layout.Height), scale).ToImage();
        });
        using var paint = new SKPaint { BlendMode = blend };
        // The layer has the card's own pixels.
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.ResetMatrix();
        if (from == 0)
        {
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
            return;
        }
        canvas.SaveLayer(new SKRect(0, image.Height * from, image.Width, image.Height), paint);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        using var shader = SKShader.CreateLinearGradient(new(0, image.Height * from), new(0, image.Height * (from + 0.1f)),
            [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(fade);
    }

    /// <summary>Leaves and snow fall outdoors; under lamps there is dust in the light.</summary>
    private string AirOf(CardLook card) =>
        card.Air.Length > 0 ? card.Air : folder.Part($"scenes/{card.Place}").Attribute("light") is null ? card.Season : "glow";
}
