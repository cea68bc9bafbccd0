using System.Collections.Concurrent;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws cards: a scene, the member in front of it, light and particles, and the frame of the rarity. All pictures of one
/// card together cost some 300 ms; cards may be drawn on many threads at once.
/// </summary>
public sealed class CardArt(ArtFolder folder)
{
    /// <summary>One kind of picture: its size in units, the figure's head (its middle and scale), and how large corners are.</summary>
    readonly record struct Layout(float Width, float Height, float HeadX, float HeadY, float Scale, float Ornament);

    readonly MemberArt _members = new(folder);
    readonly SceneArt _scenes = new(folder);
    readonly Dictionary<string, string[]> _tones = Rows.Read(folder.Text("cards/tones.txt"), row => row);
    readonly Dictionary<string, CardView> _views = CardView.Read(folder.Text("cards/views.txt"));
    readonly ConcurrentDictionary<(string, string, string), Lazy<SKImage>> _grounds = [];
    readonly ConcurrentDictionary<(CardPicture, int, string, string, float, string), Lazy<SKImage>> _layers = [];

    static Layout Of(CardPicture kind) => kind switch
    {
        CardPicture.Icon => new(120, 120, 60, 64, 0.42f, 0.2f),
        CardPicture.Small => new(240, 336, 116, 112, 0.5f, 0.42f),
        CardPicture.Large => new(440, 616, 213, 205, 0.917f, 0.77f),
        CardPicture.Wide => new(300, 150, 86, 82, 0.46f, 0.26f),
        _ => new(150, 330, 73, 96, 0.44f, 0.3f),
    };

    /// <summary>How many pixels a unit of a picture gets: the large one fills the screen and is fine enough with fewer.</summary>
    static float Fineness(CardPicture kind) => kind == CardPicture.Large ? 1.5f : SheetBuilder.PixelsPerUnit;

    /// <summary>One picture of a card.</summary>
    public Pixels Paint(CardLook card, CardPicture kind, float scale)
    {
        using var figure = new Drawing(_members.Figure(card.Member, depth: MemberArt.Depth.Figure));
        return Paint(card, kind, figure, scale);
    }

    /// <summary>Every picture of a card; the figure is put together only once.</summary>
    public Dictionary<CardPicture, Pixels> PaintAll(CardLook card)
    {
        using var figure = new Drawing(_members.Figure(card.Member, depth: MemberArt.Depth.Figure));
        return Enum.GetValues<CardPicture>().ToDictionary(kind => kind, kind => Paint(card, kind, figure, Fineness(kind)));
    }

    Pixels Paint(CardLook card, CardPicture kind, Drawing figure, float scale)
    {
        var layout = Of(kind);
        var view = CardView.Sum(_views, card.Seen);
        var size = new SKSize(layout.Width, layout.Height);
        return VectorPainter.Paint((int)(layout.Width * scale), (int)(layout.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            using var edge = new SKRoundRect(SKRect.Create(size), Corner(kind));
            canvas.ClipRoundRect(edge, SKClipOperation.Intersect, true);
            if (kind == CardPicture.Icon)
                Layer(canvas, card, kind, scale, "ground");
            else
            {
                Scene(canvas, card, layout, view, "");
                Layer(canvas, card, kind, scale, "light", SKBlendMode.Screen);
                Layer(canvas, card, kind, scale, "behind");
            }
            Extra(MemberArt.Depth.Behind);
            // The most precious ones step out of their frame; only their feet stay in it.
            var stepsOut = card.Rarity == 4 && kind != CardPicture.Icon;
            if (stepsOut)
                Layer(canvas, card, kind, scale, "frame");
            Figure(canvas, card, kind, layout, view, figure, size);
            Extra(MemberArt.Depth.Light);
            if (kind != CardPicture.Icon)
                Scene(canvas, card, layout, view, "#front");
            Layer(canvas, card, kind, scale, "front");
            Layer(canvas, card, kind, scale, "frame", from: stepsOut ? 0.7f : 0);
            Layer(canvas, card, kind, scale, "marks");

            void Extra(MemberArt.Depth depth)
            {
                if (!_members.Has(card.Member, depth))
                    return;
                using var drawing = new Drawing(_members.Figure(card.Member, depth: depth));
                Figure(canvas, card, kind, layout, view, drawing, size, isLight: depth == MemberArt.Depth.Light);
            }
        });
    }

    void Figure(SKCanvas canvas, CardLook card, CardPicture kind, Layout layout, CardView view, Drawing figure, SKSize size, bool isLight = false)
    {
        var head = _members.HeadAt(card.Member);
        // Icons are small, so they show a face and nothing else; the others leave room for hats and raised arms.
        if (kind == CardPicture.Icon)
            view = new CardView(1, 0, 0, 0, view.Mirrored);
        var scale = layout.Scale * view.Size;
        var down = layout.HeadY + view.Down * layout.Height;
        // A high hat pushes the head down a little, and then makes the member smaller.
        var hat = MathF.Min(-_members.TopOf(card.Member), kind == CardPicture.Icon ? 178 : 300) + 6;
        down += Math.Clamp(hat * scale - down, 0, layout.Height * 0.07f);
        scale = MathF.Min(scale, down / hat);
        var place = SKMatrix.CreateTranslation(layout.HeadX + view.Right * layout.Width, down)
            .PreConcat(SKMatrix.CreateRotationDegrees(view.Turn))
            .PreConcat(SKMatrix.CreateScale(view.Mirrored ? -scale : scale, scale))
            .PreConcat(SKMatrix.CreateTranslation(-head.X, -head.Y));
        if (isLight)
        {
            // Lines stay dark in the brightest light.
            using var shine = new SKPaint { BlendMode = SKBlendMode.ColorDodge };
            canvas.SaveLayer(shine);
            canvas.Concat(place);
            canvas.DrawPicture(figure.Picture);
            canvas.Restore();
            return;
        }
        var light = kind == CardPicture.Icon ? _scenes.LightOf("", "day") : _scenes.LightOf(card.Place, card.Time);
        (light with { Around = SKColor.Parse(_tones[$"{card.Rarity}"][7]).WithAlpha(0x88) }).Draw(canvas, figure.Picture, place, size, scale);
    }

    static float Corner(CardPicture kind) => kind switch { CardPicture.Icon => 16, CardPicture.Large => 26, _ => 16 };

    /// <summary>
    /// What lies behind the member, or in front of it ("#front"), as far as the place has such things. It is painted once for
    /// all cards that show it.
    /// </summary>
    void Scene(SKCanvas canvas, CardLook card, Layout layout, CardView view, string layer)
    {
        if (layer.Length > 0 && !folder.Has($"scenes/{card.Place}{layer}"))
            return;
        var picture = _grounds.GetOrAdd((card.Place + layer, card.Time, card.Season), key => new Lazy<SKImage>(() =>
            _scenes.Paint(key.Item1, key.Item2, key.Item3).ToImage())).Value;
        // The place moves with the member, only less.
        var size = MathF.Max(layout.Width / SceneArt.Width, layout.Height / SceneArt.Height) * (1.02f + MathF.Max(0, view.Size - 1) * 0.5f + MathF.Abs(view.Turn) * 0.02f);
        canvas.Save();
        canvas.RotateDegrees(view.Turn * 0.7f, layout.Width / 2, layout.Height / 2);
        canvas.DrawImage(picture, SKRect.Create(layout.Width / 2 - SceneArt.Width * size / 2, layout.Height + (size - layout.Height / SceneArt.Height) * 60 - SceneArt.Height * size,
            SceneArt.Width * size, SceneArt.Height * size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Restore();
    }

    /// <summary>Rays, frame, marks and particles are the same for all cards of a rarity, attribute and season.</summary>
    /// <param name="from">How far down the layer becomes visible, as a part of the height.</param>
    void Layer(SKCanvas canvas, CardLook card, CardPicture kind, float scale, string layer, SKBlendMode blend = SKBlendMode.SrcOver, float from = 0)
    {
        var layout = Of(kind);
        var image = _layers.GetOrAdd((kind, card.Rarity, card.Attribute, AirOf(card), scale, layer), _ => new Lazy<SKImage>(() =>
        {
            var sketch = new Sketch(folder);
            var frame = new FramePainter(folder, sketch, _tones[$"{card.Rarity}"], card, AirOf(card), layout.Width, layout.Height, layout.Ornament, Corner(kind));
            frame.Draw(layer, kind);
            return VectorPainter.Paint(sketch.ToSvg(layout.Width, layout.Height), scale).ToImage();
        })).Value;
        using var paint = new SKPaint { BlendMode = blend };
        canvas.SaveLayer(paint);
        canvas.DrawImage(image, new SKRect(0, 0, layout.Width, layout.Height), SKSamplingOptions.Default);
        if (from > 0)
        {
            using var shader = SKShader.CreateLinearGradient(new(0, layout.Height * from), new(0, layout.Height * (from + 0.1f)), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
            using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawPaint(fade);
        }
        canvas.Restore();
    }

    static string AirOf(CardLook card) => card.Air.Length > 0 ? card.Air : card.Season;
}
