using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Follows how a picture is put together, from back to front, and tells whose eyes and mouth are covered in the end. It paints only
/// these few spots, so that it costs little beside the picture.
/// </summary>
internal sealed class FaceWatch
{
    /// <summary>Each spot is looked at in so many pixels, however small it is on the picture.</summary>
    private const int Detail = 20;

    /// <summary>As much as a hair or a fingertip may take.</summary>
    private const float Harmless = 0.2f;

    private sealed record Spot(string Who, string What, SKMatrix ToPixels, bool[] Shape)
    {
        public bool[] Covered { get; } = new bool[Shape.Length];

        public Dictionary<string, int> Coverers { get; } = [];
    }

    private readonly List<Spot> _spots = [];

    /// <summary>Somebody comes into the picture, before all that is there.</summary>
    /// <param name="mayHide">Whether the picture means to hide something of this face.</param>
    public void Enter(Actor actor, StandingPlace place, bool mayHide)
    {
        Cover(actor.Name, canvas => actor.DrawShadow(canvas, place));
        if (mayHide)
            return;
        var known = _spots.Count;
        foreach (var (what, outline) in actor.Features(place))
            using (outline)
                Add(actor.Name, what, outline);
        Cover("an arm of their own", canvas => actor.DrawArms(canvas, place), known);
    }

    /// <summary>Something is laid over all that is there.</summary>
    public void Cover(string by, Action<SKCanvas> draw) => Cover(by, draw, 0);

    /// <summary>The picture is finished, and what lies outside can't be seen.</summary>
    public IEnumerable<HiddenFace> Finish(SKSize picture)
    {
        Cover("the edge", canvas =>
        {
            canvas.ClipRect(SKRect.Create(picture), SKClipOperation.Difference);
            canvas.Clear(SKColors.Black);
        });
        foreach (var spot in _spots)
            if ((float)spot.Covered.Count(covered => covered) / spot.Shape.Count(inside => inside) is > Harmless and var share)
                yield return new(spot.Who, spot.What, spot.Coverers.MaxBy(by => by.Value).Key, share);
    }

    private void Add(string who, string what, SKPath outline)
    {
        var box = outline.TightBounds;
        var matrix = SKMatrix.CreateScale(Detail / box.Width, Detail / box.Height).PreConcat(
            SKMatrix.CreateTranslation(-box.Left, -box.Top));
        _spots.Add(new(who, what, matrix, Paint(matrix, canvas =>
        {
            using var black = new SKPaint();
            canvas.DrawPath(outline, black);
        })));
    }

    private void Cover(string by, Action<SKCanvas> draw, int from)
    {
        foreach (var spot in _spots.Skip(from))
        {
            var drawn = Paint(spot.ToPixels, draw);
            for (var i = 0; i < drawn.Length; i++)
                if (drawn[i] && spot.Shape[i] && !spot.Covered[i])
                {
                    spot.Covered[i] = true;
                    spot.Coverers[by] = spot.Coverers.GetValueOrDefault(by) + 1;
                }
        }
    }

    /// <summary>Where something is drawn that one can't see through.</summary>
    private static bool[] Paint(SKMatrix place, Action<SKCanvas> draw)
    {
        var pixels = VectorPainter.Paint(Detail, Detail, canvas =>
        {
            canvas.Concat(place);
            draw(canvas);
        });
        var full = new bool[Detail * Detail];
        for (var i = 0; i < full.Length; i++)
            full[i] = pixels.Bytes[i * 4 + 3] > 127;
        return full;
    }
}
