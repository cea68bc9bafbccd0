using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// A member ready to be put into pictures: what lies far behind, such as an open umbrella, the figure, and the light of what it
/// holds. Put together once, some 30 ms, and then painted in as many sizes as wanted.
/// </summary>
internal sealed class Actor : IDisposable
{
    private readonly Drawing? _behind, _shine;
    private readonly Drawing _figure;
    private readonly Lazy<Drawing> _hands;
    private readonly MemberArt _members;
    private readonly MemberLook _look;
    private readonly FigureView _view;

    public Actor(MemberArt members, MemberLook look, FigureView view = default)
    {
        (_members, _look, _view) = (members, look, view);
        _behind = Layer(MemberArt.Depth.Behind);
        _figure = new Drawing(members.Layer(look, MemberArt.Depth.Figure, view));
        _shine = Layer(MemberArt.Depth.Light);
        _hands = new(() => new Drawing(members.Layer(look, MemberArt.Depth.Hands, view)));

        Drawing? Layer(MemberArt.Depth depth) =>
            members.Has(look, depth) ? new Drawing(members.Layer(look, depth, view)) : null;
    }

    public string Name => _look.Name;

    public void Dispose()
    {
        _behind?.Dispose();
        _figure.Dispose();
        _shine?.Dispose();
        if (_hands.IsValueCreated)
            _hands.Value.Dispose();
    }

    public void DrawBehind(SKCanvas canvas, SKSize size, StandingPlace place, FigureLight light)
    {
        if (_behind is not null)
            light.Draw(canvas, _behind.Picture, Matrix(place), size, place.Scale);
    }

    public void Draw(SKCanvas canvas, SKSize size, StandingPlace place, FigureLight light)
    {
        light.Draw(canvas, _figure.Picture, Matrix(place), size, place.Scale);
        if (_shine is null)
            return;
        // Lines stay dark in the brightest light.
        using var shine = new SKPaint { BlendMode = SKBlendMode.ColorDodge };
        canvas.SaveLayer(shine);
        canvas.Concat(Matrix(place));
        canvas.DrawPicture(_shine.Picture);
        canvas.Restore();
    }

    /// <summary>Only the shape, dark against what is behind it: somebody's back, or who stands out of the light.</summary>
    public void DrawShadow(SKCanvas canvas, StandingPlace place)
    {
        using var dark = SKColorFilter.CreateBlendMode(new SKColor(0xff2a1638), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = dark };
        canvas.SaveLayer(paint);
        DrawShape(canvas, place);
        canvas.Restore();
    }

    /// <summary>The figure without any light, for whoever makes something else of it.</summary>
    public void DrawShape(SKCanvas canvas, StandingPlace place)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(Matrix(place));
        canvas.DrawPicture(_figure.Picture);
    }

    /// <summary>Only the arms that reach in front of the face.</summary>
    public void DrawArms(SKCanvas canvas, StandingPlace place)
    {
        using var arms = new Drawing(_members.Layer(_look, MemberArt.Depth.Arms, _view));
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(Matrix(place));
        canvas.DrawPicture(arms.Picture);
    }

    /// <summary>
    /// Where one sees in a picture what the hands do: further aside, lower, or a little smaller, but nobody goes to the edge for
    /// it. Arms that are wider than that leave the picture on both sides.
    /// </summary>
    public StandingPlace WithHands(StandingPlace place, SKSize picture, float edge, float smallest)
    {
        const float Head = 108, MostShrunk = 0.6f, MostAside = 0.3f;
        var (hands, head) = (Hands(place), Head * place.Scale);
        var (left, right) = (MathF.Max(place.X - hands.Left, head), MathF.Max(hands.Right - place.X, head));
        var (first, last) = (MathF.Min(place.X, picture.Width * MostAside), MathF.Max(place.X, picture.Width * (1 - MostAside)));
        var room = picture.Width - 2 * edge;
        var size = new[] { 1, room / (left + right), (last - edge) / left, (edge + room - first) / right }.Min();
        if (size >= MostShrunk && size * place.Scale >= smallest)
            place = place with
            {
                X = MathF.Max(edge + left * size, MathF.Min(place.X, picture.Width - edge - right * size)),
                Scale = place.Scale * size,
            };
        else
            size = 1;
        var above = edge - place.Y - (hands.Top - place.Y) * size;
        return place with { Y = place.Y + Math.Clamp(above, 0, picture.Height * 0.1f) };
    }

    /// <summary>What the hands that one sees take of the picture, with what they hold; the head's middle, if there are none.</summary>
    public SKRect Hands(StandingPlace place)
    {
        var taken = Taken(_hands.Value, place with { X = 0, Y = 0 }, 0.4f);
        taken.Offset(place.X, place.Y);
        return taken;
    }

    /// <summary>How far down the figure reaches, which may be below the picture.</summary>
    public float Feet(StandingPlace place) =>
        place.Y + Taken(_figure, place with { X = 0, Y = 0, Scale = 1 }, 0.2f).Bottom * place.Scale;

    /// <summary>What a drawing takes of the room around the head, nothing if it is empty.</summary>
    private static SKRect Taken(Drawing drawing, StandingPlace place, float coarse)
    {
        const int Width = 640, Height = 480;
        var drawn = VectorPainter.Paint(Width, Height, canvas =>
        {
            canvas.Translate(Width / 2, Height / 2);
            canvas.Scale(coarse);
            canvas.Concat(Matrix(place));
            canvas.DrawPicture(drawing.Picture);
        }).Differences(Pixels.Empty(Width, Height));
        return drawn.IsEmpty ? SKRect.Empty : new(X(drawn.Left), Y(drawn.Top), X(drawn.Right), Y(drawn.Bottom));

        float X(int pixel) => (pixel - Width / 2) / coarse;
        float Y(int pixel) => (pixel - Height / 2) / coarse;
    }

    /// <summary>Where the eyes and the mouth are, as far as the head shows them.</summary>
    public IEnumerable<(string Name, SKPath Outline)> Features(StandingPlace place)
    {
        var matrix = Matrix(place);
        foreach (var (name, outline) in _members.Features(_look))
        {
            outline.Transform(matrix);
            yield return (name, outline);
        }
    }

    private static SKMatrix Matrix(StandingPlace place) =>
        SKMatrix.CreateTranslation(place.X, place.Y).PreConcat(SKMatrix.CreateRotationDegrees(place.Turn))
            .PreConcat(SKMatrix.CreateScale(place.Mirrored ? -place.Scale : place.Scale, place.Scale))
            .PreConcat(SKMatrix.CreateTranslation(-MemberArt.Room, -MemberArt.Room));
}
