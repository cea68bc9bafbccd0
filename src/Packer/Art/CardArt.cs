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
    readonly ConcurrentDictionary<(string, string, string), Lazy<Drawing>> _grounds = [];
    readonly ConcurrentDictionary<(CardPicture, int, string, string, bool), Lazy<Drawing>> _layers = [];

    static Layout Of(CardPicture kind) => kind switch
    {
        CardPicture.Icon => new(120, 120, 60, 64, 0.42f, 0.2f),
        CardPicture.Small => new(240, 336, 116, 112, 0.5f, 0.42f),
        CardPicture.Large => new(440, 616, 213, 205, 0.917f, 0.77f),
        CardPicture.Wide => new(300, 150, 86, 82, 0.46f, 0.26f),
        _ => new(150, 330, 73, 96, 0.44f, 0.3f),
    };

    /// <summary>One picture of a card.</summary>
    public Pixels Paint(CardLook card, CardPicture kind, float scale = SheetBuilder.PixelsPerUnit)
    {
        using var figure = new Drawing(_members.Figure(card.Member));
        return Paint(card, kind, figure, scale);
    }

    /// <summary>Every picture of a card; the figure is put together only once.</summary>
    public Dictionary<CardPicture, Pixels> PaintAll(CardLook card, float scale = SheetBuilder.PixelsPerUnit)
    {
        using var figure = new Drawing(_members.Figure(card.Member));
        return Enum.GetValues<CardPicture>().ToDictionary(kind => kind, kind => Paint(card, kind, figure, scale));
    }

    Pixels Paint(CardLook card, CardPicture kind, Drawing figure, float scale)
    {
        var layout = Of(kind);
        var tones = _tones[$"{card.Rarity}"];
        return VectorPainter.Paint((int)(layout.Width * scale), (int)(layout.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            using var edge = new SKRoundRect(new SKRect(0, 0, layout.Width, layout.Height), Corner(kind));
            canvas.ClipRoundRect(edge, SKClipOperation.Intersect, true);
            if (kind != CardPicture.Icon)
                Ground(canvas, card, layout);
            canvas.DrawPicture(Layer(kind, card, front: false).Picture);
            Figure(canvas, figure, _members.HeadAt(card.Member), layout, tones);
            canvas.DrawPicture(Layer(kind, card, front: true).Picture);
        });
    }

    static float Corner(CardPicture kind) => kind switch { CardPicture.Icon => 16, CardPicture.Large => 26, _ => 16 };

    void Ground(SKCanvas canvas, CardLook card, Layout layout)
    {
        var ground = _grounds.GetOrAdd((card.Place, card.Time, card.Season), key => new Lazy<Drawing>(() =>
        {
            var sketch = new Sketch(folder);
            _scenes.Draw(sketch, key.Item1, key.Item2, key.Item3);
            return new Drawing(sketch.ToSvg(SceneArt.Width, SceneArt.Height));
        })).Value;
        var size = MathF.Max(layout.Width / SceneArt.Width, layout.Height / SceneArt.Height) * 1.02f;
        canvas.Save();
        canvas.Translate(layout.Width / 2 - SceneArt.Width * size / 2, layout.Height - SceneArt.Height * size);
        canvas.Scale(size);
        canvas.DrawPicture(ground.Picture);
        canvas.Restore();
    }

    /// <summary>The member, with a soft light around that lifts it off the scene.</summary>
    static void Figure(SKCanvas canvas, Drawing figure, SKPoint head, Layout layout, string[] tones)
    {
        using var halo = SKImageFilter.CreateDropShadow(0, 0, 7 * layout.Scale, 7 * layout.Scale, SKColor.Parse(tones[7]));
        using var paint = new SKPaint { ImageFilter = halo };
        canvas.SaveLayer(paint);
        canvas.Translate(layout.HeadX, layout.HeadY);
        canvas.Scale(layout.Scale);
        canvas.Translate(-head.X, -head.Y);
        canvas.DrawPicture(figure.Picture);
        canvas.Restore();
    }

    /// <summary>What is the same for all cards of a rarity, attribute and season, behind the member and in front.</summary>
    Drawing Layer(CardPicture kind, CardLook card, bool front) =>
        _layers.GetOrAdd((kind, card.Rarity, card.Attribute, card.Season, front), _ => new Lazy<Drawing>(() =>
        {
            var layout = Of(kind);
            var sketch = new Sketch(folder);
            var frame = new FramePainter(folder, sketch, _tones[$"{card.Rarity}"], card, layout.Width, layout.Height, layout.Ornament, Corner(kind));
            if (front)
                frame.Front(kind);
            else if (kind == CardPicture.Icon)
                frame.Rays();
            else
                frame.Behind();
            return new Drawing(sketch.ToSvg(layout.Width, layout.Height));
        })).Value;
}
