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
    readonly ConcurrentDictionary<(string, string, string), Lazy<SKImage>> _grounds = [];
    readonly ConcurrentDictionary<(CardPicture, int, string, string, float, string), Lazy<SKImage>> _layers = [];

    static Layout Of(CardPicture kind) => kind switch
    {
        CardPicture.Icon => new(120, 120, 60, 60, 0.4f, 0.2f),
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
        using var figure = new Drawing(_members.Figure(card.Member));
        return Paint(card, kind, figure, scale);
    }

    /// <summary>Every picture of a card; the figure is put together only once.</summary>
    public Dictionary<CardPicture, Pixels> PaintAll(CardLook card)
    {
        using var figure = new Drawing(_members.Figure(card.Member));
        return Enum.GetValues<CardPicture>().ToDictionary(kind => kind, kind => Paint(card, kind, figure, Fineness(kind)));
    }

    /// <summary>What stands in the place of a card that nobody has: its back.</summary>
    public Pixels PaintBlank(CardPicture kind)
    {
        var layout = Of(kind);
        var sketch = new Sketch(folder);
        FramePainter.Blank(sketch, folder, layout.Width, layout.Height, Corner(kind));
        return VectorPainter.Paint(sketch.ToSvg(layout.Width, layout.Height), Fineness(kind));
    }

    Pixels Paint(CardLook card, CardPicture kind, Drawing figure, float scale)
    {
        var layout = Of(kind);
        var head = _members.HeadAt(card.Member);
        var light = SKColor.Parse(_tones[$"{card.Rarity}"][7]);
        return VectorPainter.Paint((int)(layout.Width * scale), (int)(layout.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            using var edge = new SKRoundRect(new SKRect(0, 0, layout.Width, layout.Height), Corner(kind));
            canvas.ClipRoundRect(edge, SKClipOperation.Intersect, true);
            if (kind != CardPicture.Icon)
            {
                Ground(canvas, card, layout);
                Layer(canvas, card, kind, scale, "light", SKBlendMode.Screen);
            }
            Layer(canvas, card, kind, scale, "behind");
            var place = SKMatrix.CreateScaleTranslation(layout.Scale, layout.Scale, layout.HeadX, layout.HeadY)
                .PreConcat(SKMatrix.CreateTranslation(-head.X, -head.Y));
            Halo.Draw(canvas, figure.Picture, place, new SKSize(layout.Width, layout.Height), 7 * layout.Scale, light);
            Layer(canvas, card, kind, scale, "front");
        });
    }

    static float Corner(CardPicture kind) => kind switch { CardPicture.Icon => 16, CardPicture.Large => 26, _ => 16 };

    /// <summary>The scene, a little soft as if the eye rested on the member. It is painted once for all cards that show it.</summary>
    void Ground(SKCanvas canvas, CardLook card, Layout layout)
    {
        var ground = _grounds.GetOrAdd((card.Place, card.Time, card.Season), key => new Lazy<SKImage>(() =>
            _scenes.Paint(key.Item1, key.Item2, key.Item3).ToImage())).Value;
        var size = MathF.Max(layout.Width / SceneArt.Width, layout.Height / SceneArt.Height) * 1.02f;
        canvas.DrawImage(ground, SKRect.Create(layout.Width / 2 - SceneArt.Width * size / 2, layout.Height - SceneArt.Height * size,
            SceneArt.Width * size, SceneArt.Height * size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <summary>Rays, frame, marks and particles are the same for all cards of a rarity, attribute and season.</summary>
    void Layer(SKCanvas canvas, CardLook card, CardPicture kind, float scale, string layer, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        var layout = Of(kind);
        var image = _layers.GetOrAdd((kind, card.Rarity, card.Attribute, card.Season, scale, layer), _ => new Lazy<SKImage>(() =>
        {
            var sketch = new Sketch(folder);
            var frame = new FramePainter(folder, sketch, _tones[$"{card.Rarity}"], card, layout.Width, layout.Height, layout.Ornament, Corner(kind));
            frame.Draw(layer, kind);
            return VectorPainter.Paint(sketch.ToSvg(layout.Width, layout.Height), scale).ToImage();
        })).Value;
        using var paint = new SKPaint { BlendMode = blend };
        canvas.DrawImage(image, new SKRect(0, 0, layout.Width, layout.Height), SKSamplingOptions.Default, paint);
    }
}
