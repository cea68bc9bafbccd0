using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws sleeves, arms and legs as tubes around a curve: their edge, their surface, the shadow on the side away from the
/// light, and folds at a bent joint.
/// </summary>
internal sealed class TubePainter(Sketch sketch, Palette colours)
{
    private const float Line = 4.4f;

    /// <summary>
    /// One piece of a tube along its way (0 to 1). One that grows out of the body begins without an edge; an open one has no
    /// rim at its end, because something follows. Where two halves meet in a joint, the shadow runs on from one to the other.
    /// </summary>
    public void Draw(Limb limb, float from, float to, Func<float, float> width, string fill, bool grows, float bent = 0,
        bool open = false, bool meets = false)
    {
        var (start, end) = (limb.On(from), limb.On(to));
        using var piece = Piece(limb, from, to);
        float Place(float t) => limb.Place(start + (end - start) * t);
        float Half(float t) => width(Place(t)) * limb.Size(Place(t));
        float Edge(float t) => Half(t) + Line * limb.Size(Place(t)) * (grows ? Math.Clamp((t - 0.06f) / 0.16f, 0, 1) : 1);
        float Lit(float t) => Half(t) * (grows ? 1.3f * Begins(t) * Ends(t) - 1 : 0.3f);
        float Begins(float t) => meets && !open ? 1 : Math.Clamp((t - 0.04f) / 0.2f, 0, 1);
        float Ends(float t) => open && !meets ? Math.Clamp((1 - t) / 0.2f, 0, 1) : 1;

        // Nothing runs across an open end: the shadow gets thin before it, and the ink stops a little before the surface does.
        using var inked = open ? Pen.Part(piece, 0, 0.98f) : null;
        Fill(Pen.Band(inked ?? piece, Edge, Edge), "ink");
        if (grows && (open || !meets))
            Disc(piece.Points[0], Half(0), fill);
        else if (from > 0)
            Rim(piece, 0, Half(0));
        if (!open)
            Rim(piece, 1, Half(1));
        Fill(Pen.Band(piece, Half, Half), fill);
        var downwards = piece.Points[^1].Y >= piece.Points[0].Y;
        Fill(downwards ? Pen.Band(piece, Half, Lit) : Pen.Band(piece, Lit, Half), fill + "-dark", fill == "skin" ? 0.6f : 1);
        if (MathF.Abs(bent) > 0.3f)
            Folds(piece, Math.Clamp((limb.On(0.53f) - start) / (end - start), 0, 1), Half, fill + "-line", bent);
    }

    /// <summary>The round end of a tube, or the ink around it.</summary>
    public void Disc(SKPoint middle, float radius, string fill) =>
        sketch.Write($"<circle cx=\"{Pen.Text(middle.X)}\" cy=\"{Pen.Text(middle.Y)}\" r=\"{Pen.Text(radius)}\" " +
            $"fill=\"{colours.Resolve(fill)}\"/>");

    public void Joint(SKPoint middle, float radius) => Disc(middle, radius + Line, "ink");

    /// <summary>A stripe along the outside, as on a track suit.</summary>
    public void Stripe(Limb limb, float to, Func<float, float> width, string fill, int side)
    {
        using var piece = Piece(limb, 0.06f, to - 0.01f);
        float Half(float t) => width(t) * limb.Size(t);
        float Near(float t) => Half(t) * 0.72f;
        float Far(float t) => -Half(t) * 0.42f;
        Fill(side > 0 ? Pen.Band(piece, Near, Far) : Pen.Band(piece, Far, Near), fill);
    }

    private static SKPath Piece(Limb limb, float from, float to) => Pen.Part(limb.Line, limb.On(from), limb.On(to));

    private void Fill(string data, string fill, float opacity = 1) =>
        sketch.Write($"<path d=\"{data}\" fill=\"{colours.Resolve(fill)}\" opacity=\"{Pen.Text(opacity)}\"/>");

    private void Rim(SKPath piece, float at, float half)
    {
        using var measure = new SKPathMeasure(piece);
        measure.GetPositionAndTangent(measure.Length * at, out var p, out var along);
        half += 1.5f;
        sketch.Write($"<path d=\"M{Pen.Text(p.X + along.Y * half)} {Pen.Text(p.Y - along.X * half)} " +
            $"L{Pen.Text(p.X - along.Y * half)} {Pen.Text(p.Y + along.X * half)}\" " +
            $"fill=\"none\" stroke=\"{colours.Resolve("ink")}\" stroke-width=\"{Pen.Text(Line * 2)}\" " +
            $"stroke-linecap=\"round\"/>");
    }

    /// <summary>Folds run out from the inside of the elbow.</summary>
    private void Folds(SKPath piece, float joint, Func<float, float> half, string colour, float bent)
    {
        using var measure = new SKPathMeasure(piece);
        measure.GetPositionAndTangent(measure.Length * joint, out var elbow, out var along);
        var inwards = MathF.Sign(bent) * half(joint);
        SKPoint At(float across, float on) =>
            new(elbow.X + along.Y * inwards * across + along.X * on, elbow.Y - along.X * inwards * across + along.Y * on);
        foreach (var (reach, on) in new[] { (0f, -20f), (-0.35f, 6f) })
        {
            using var line = Pen.Curve(At(0.85f, on * 0.25f), At(0.2f, on * 0.4f), At(reach, on));
            Fill(Pen.Band(line, Thin, Thin), colour);
        }
        static float Thin(float t) => 1.9f * (1 - t) + 0.2f;
    }
}
