using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The shadow that somebody throws on the ground or up a wall: their own shape, leaning over from the feet, or all of it on a wall
/// behind them.
/// </summary>
/// <param name="Aside">How far its head lies from theirs, and how far above it, in heads.</param>
internal sealed record CastShadow(float Aside, float Above, float Size, float Dark, float Soft, bool IsBehind)
{
    private const float Head = 200;

    /// <summary>The rows are in content/art/cards/shadows.txt.</summary>
    public static Dictionary<string, CastShadow> Read(string text) => Rows.Read(text, row => new CastShadow(
        Rows.Number(row[1]), Rows.Number(row[2]), Rows.Number(row[3]), Rows.Number(row[4]), Rows.Number(row[5]),
        row is [.., "behind"]));

    public void Draw(SKCanvas canvas, Actor actor, StandingPlace place, FigureLight light)
    {
        var (soft, head) = (Soft * place.Scale, Head * place.Scale);
        var (aside, above) = (Aside * head * (light.FromRight ? -1 : 1), Above * head);
        using var blur = SKImageFilter.CreateBlur(soft, soft);
        using var tint = SKColorFilter.CreateBlendMode(light.Around.WithAlpha((byte)(Dark * 255)), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = tint, BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(paint);
        if (IsBehind)
        {
            canvas.Translate(aside, -above);
            canvas.Scale(Size, Size, place.X, place.Y);
        }
        else
        {
            var feet = actor.Feet(place);
            var height = feet - place.Y;
            canvas.Translate(place.X, feet);
            canvas.Concat(new SKMatrix(Size, -aside / height, 0, 0, 1 + above / height, 0, 0, 0, 1));
            canvas.Translate(-place.X, -feet);
        }
        actor.DrawShape(canvas, place);
        canvas.Restore();
    }
}
