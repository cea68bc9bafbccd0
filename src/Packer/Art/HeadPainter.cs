using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>Puts a head together, layer by layer, around the point (0, 0) between the cheeks.</summary>
/// <param name="changesHats">Behind its own hat, too, there is hair, for another that sits higher or is none.</param>
internal sealed class HeadPainter(
    ArtFolder folder, Sketch sketch, MemberLook look, Palette colours, HeadTurn turn, float hairLength = 1, Bend? wind = null,
    bool changesHats = false)
{
    private const float EyeX = 38, EyeY = 22, MouthY = 73, HatWidth = 84, Line = 4.4f;

    /// <summary>What a face speaks with, and where it is on a head that looks at us.</summary>
    public static readonly (string Name, SKRect At)[] FeaturePlaces =
    [
        ("left eye", new(-EyeX - 21, EyeY - 18, -EyeX + 21, EyeY + 20)),
        ("right eye", new(EyeX - 21, EyeY - 18, EyeX + 21, EyeY + 20)),
        ("mouth", new(-19, MouthY - 8, 19, MouthY + 12)),
    ];

    /// <summary>How far the iris moves when somebody looks to a side.</summary>
    private const float Glance = 7;

    /// <summary>Hair below the cheeks may be shorter than drawn, for a figure with a short body.</summary>
    private Sketch.Manner Hair(Bend layer, bool isBefore = false)
    {
        if (wind is not null)
            return new(colours, p => isBefore ? Held(layer(p), wind) : wind(layer(p)), 4.4f, Pieces: 3);
        return new(colours, p => layer(p.Y > 60 ? new SKPoint(p.X, 60 + (p.Y - 60) * hairLength) : p), 4.4f);
    }

    /// <summary>The wind takes hair off a shoulder, but what it presses against the neck hardly moves, and never lies across it.</summary>
    private static SKPoint Held(SKPoint still, Bend wind)
    {
        var isPressed = still.X * wind(new(0, 250)).X < 0;
        return Pen.Between(still, wind(still), isPressed ? 1 - 0.75f * Math.Clamp(still.Y / 60, 0, 1) : 1);
    }

    /// <summary>Hair over the face. On a head turned far it lies close to the temples, and gets narrow where it goes round them.</summary>
    private Sketch.Manner Fringed => turn.IsFar
        ? Hair(Falling(1.08f, 1, -30, 20), isBefore: true) with { Shows = p => !turn.Hides(p), Breadth = turn.Breadth }
        : Hair(turn.Layer(1.08f), isBefore: true);

    /// <summary>
    /// Hair behind the head. A bun or a tail stays where it is tied, on the crown, and only what hangs below moves with the back.
    /// </summary>
    private Sketch.Manner Hanging => Hair(turn.IsFar ? Falling(0.8f, -0.5f, -30, 60) : Falling(0.8f, -0.5f, -100, -20));

    /// <summary>The movement of hair that passes from one depth to another between two heights.</summary>
    private Bend Falling(float above, float below, float from, float to)
    {
        var (upper, lower) = (turn.Layer(above), turn.Layer(below));
        return p => Pen.Between(upper(p), lower(p), Math.Clamp((p.Y - from) / (to - from), 0, 1));
    }

    /// <summary>What lies behind the neck and shoulders.</summary>
    public void Back()
    {
        Accessory("-back", -0.3f, 10);
        if (turn.IsFar)
            UnderHat(() => sketch.Add("members/hair/base#behind", new Sketch.Manner(colours, Placed(0, 0, -0.25f))), HatWidth);
        UnderHat(() => sketch.Add($"members/hair/{look.Hair}#back", Hanging), HatWidth);
    }

    /// <summary>The head of somebody who looks away: hair all over.</summary>
    public void FromBehind()
    {
        Ear(-1);
        Ear(1);
        var lit = new Palette(colours);
        foreach (var shade in new[] { "hair-dark", "hair-deep" })
            lit[shade] = colours.Resolve("hair");
        UnderHat(() => sketch.Add($"members/hair/{look.Hair}#back", Hanging with { Palette = lit }), HatWidth);
        // Most hair lies smooth there.
        var own = $"members/hair/{look.Hair}#behind";
        UnderHat(() => sketch.Add(folder.Has(own) ? own : "members/hair/base#behind", new Sketch.Manner(colours)));
        foreach (var hat in look.Accessories.Select(a => $"members/accessories#{a}").Where(folder.Has))
            sketch.Add(folder.Has(hat + "-behind") ? hat + "-behind" : hat, new Sketch.Manner(colours, Placed(0, 10, 0.7f), 4.4f));
    }

    public void Front(Mood mood, FaceState state)
    {
        Skull();
        Features(mood, state);
        Cover();
        Brows(mood);
        Hat();
    }

    /// <summary>The bare head, with the shadow that the fringe throws on it.</summary>
    public void Skull()
    {
        Ear(-1);
        Ear(1);
        if (turn.IsFar)
            UnderHat(() => sketch.Add(Fringe, Hair(turn.Layer(0.8f)) with { Shows = turn.Hides }));
        var (face, edge) = ($"members/faces#{look.Face}", new Sketch.Manner(colours, turn.Face, 4.4f));
        sketch.Add(face, edge);
        sketch.Within(face, edge, () =>
        {
            sketch.Write("<g transform=\"translate(3 13)\">");
            sketch.Silhouette(Fringe, Fringed, "skin-dark/0.8");
            sketch.Write("</g>");
        });
        sketch.Add("members/faces#nose", new Sketch.Manner(colours, Placed(0, 50, 1.12f)));
    }

    /// <summary>Everything that moves with the mood.</summary>
    public void Features(Mood mood, FaceState state)
    {
        Cheeks(mood);
        Eyes(mood, state);
        AroundEyes(mood);
        Mouth(mood, state);
    }

    public void Cheeks(Mood mood)
    {
        Blush(-1, mood.Blush);
        Blush(1, mood.Blush);
    }

    public void Eyes(Mood mood, FaceState state)
    {
        Eye(-1, mood, state);
        Eye(1, mood, state);
    }

    /// <summary>The brows, and glasses.</summary>
    public void AroundEyes(Mood mood)
    {
        Brows(mood, 0.95f);
        Accessory("-face", 1.04f, 0);
    }

    /// <summary>The hair over the face, lit from above.</summary>
    public void Cover()
    {
        UnderHat(() =>
        {
            sketch.Add(Fringe, Fringed);
            sketch.Within(Fringe, Fringed, () => sketch.Add("members/hair/base#light", new Sketch.Manner(colours)));
        }, edge: () => sketch.Silhouette(Fringe, Fringed, "ink"));
    }

    /// <summary>
    /// Draws hair, without the part that a hat presses down. Tails begin beside it. What looks out of the hat has a line on top,
    /// which is the "edge" behind it.
    /// </summary>
    private void UnderHat(Action draw, float width = 900, Action? edge = null)
    {
        foreach (var name in look.Accessories.Select(a => $"members/accessories#{a}").Where(folder.Has))
            if (folder.Part(name).Attribute("hides")?.Value is { } hidden)
            {
                if (edge is not null)
                    sketch.Below(Rows.Number(hidden) - Line, width, edge);
                sketch.Below(Rows.Number(hidden), width, draw, changesHats ? (name, Worn(name)) : null);
                return;
            }
        draw();
    }

    private string Fringe => $"members/hair/{look.Hair}#front";

    public void Mouth(Mood mood, FaceState state)
    {
        var mouth = (state & FaceState.MouthOpen) != 0 ? mood.Talking : mood.Mouth;
        sketch.Add($"members/mouths#{mouth}", new Sketch.Manner(colours, Placed(0, MouthY, 1), 4.4f));
        if (mood.Tears)
        {
            sketch.Add("members/eyes#tear", new Sketch.Manner(colours, Placed(-EyeX, EyeY, 1, -1)));
            sketch.Add("members/eyes#tear", new Sketch.Manner(colours, Placed(EyeX, EyeY, 1)));
        }
    }

    public void Hat() => Accessory("", 0.7f, 10);

    /// <summary>What lies over the hair: only the hats, which press it down, or all else.</summary>
    public void Worn(bool hats) => Accessory("", 0.7f, 10, name => folder.Part(name).Attribute("hides") is not null == hats);

    private void Accessory(string layer, float depth, float lower, Predicate<string>? wanted = null)
    {
        foreach (var name in look.Accessories.Select(a => $"members/accessories#{a}"))
            if (wanted is not null && folder.Has(name) && !wanted(name))
                continue;
            else if (folder.Has(name + layer))
                sketch.Add(name + layer, Worn(name, lower, depth));
            else if (!folder.Has(name) && !folder.Has(name + "-face"))
                throw new InvalidDataException($"There is no accessory {name.Split('#')[1]}.");
    }

    private Sketch.Manner Worn(string name, float lower = 10, float depth = 0.7f)
    {
        var isHat = folder.Has(name) && folder.Part(name).Attribute("hides") is not null;
        var bend = turn.IsFar && isHat ? turn.Hat(depth) : turn.Layer(depth);
        var hangs = folder.Has(name) && folder.Part(name).Attribute("hangs") is not null;
        return new(colours, p => bend(new SKPoint(p.X, lower + p.Y)), 4.4f, Shows: hangs ? p => !turn.HidesEar(p) : null);
    }

    private Bend Placed(float x, float y, float depth, float side = 1, Func<SKPoint, SKPoint>? first = null)
    {
        var onFace = turn.Layer(depth);
        return p =>
        {
            if (first is not null)
                p = first(p);
            return onFace(new SKPoint(x + p.X * side, y + p.Y));
        };
    }

    private void Ear(float side) =>
        sketch.Add("members/faces#ear", new Sketch.Manner(colours, Placed(78 * side, 26, 0, side), 4));

    private void Blush(float side, float strength) =>
        sketch.Write($"<g opacity=\"{Pen.Text(MathF.Min(1, strength))}\">")
            .Add("members/faces#blush", new Sketch.Manner(colours, Placed(52 * side, 56, 1, side)))
            .Write("</g>");

    private void Eye(float side, Mood mood, FaceState state)
    {
        var eyes = mood.Eyes == "wink" ? side < 0 ? "smile" : "1" : mood.Eyes;
        if ((state & FaceState.EyesClosed) != 0 && eyes is not ("smile" or "tight"))
            eyes = "closed";
        if (eyes is "closed" or "smile" or "tight")
        {
            sketch.Add($"members/eyes#{eyes}", new Sketch.Manner(colours, Placed(EyeX * side, EyeY + 4, 1, side)));
            return;
        }
        // The lids close towards the lower one; the iris behind them keeps its shape.
        var open = Rows.Number(eyes);
        SKPoint Lid(SKPoint p) => new(p.X, 20 + (p.Y - 20) * open);
        var lids = new Sketch.Manner(colours, Placed(EyeX * side, EyeY, 1, side, Lid));
        sketch.Silhouette($"members/eyes#{look.Eyes}-white", lids, "white");
        sketch.Within($"members/eyes#{look.Eyes}-white", lids, () =>
        {
            var aside = (state & FaceState.LooksLeft) != 0 ? -Glance : (state & FaceState.LooksRight) != 0 ? Glance : 0;
            var iris = new Sketch.Manner(colours, Placed(EyeX * side + 1.5f * side + aside, EyeY + 1, 1));
            sketch.Add("members/eyes#iris", iris);
            sketch.Write("<g transform=\"translate(0 7)\">");
            sketch.Silhouette($"members/eyes#{look.Eyes}-lash", lids, "pupil/0.28");
            sketch.Write("</g>");
            sketch.Add("members/eyes#glint", iris);
        });
        sketch.Add($"members/eyes#{look.Eyes}-line", lids);
        sketch.Add($"members/eyes#{look.Eyes}-lash", lids);
    }

    /// <summary>Brows are drawn on the skin, and once more, faintly, over the fringe.</summary>
    public void Brows(Mood mood, float strength = 0.4f)
    {
        sketch.Write($"<g opacity=\"{Pen.Text(strength)}\">");
        Brow(-1, mood);
        Brow(1, mood);
        sketch.Write("</g>");
    }

    private void Brow(float side, Mood mood)
    {
        var y = EyeY - 46;
        var (inner, outer) = (y - mood.BrowIn, y + 3 - mood.BrowOut);
        var middle = (inner + outer) / 2 - mood.BrowArch - 4;
        var bend = turn.Layer(1.05f);
        // Some fringes part where a brow begins, and would leave a stub of it.
        var from = folder.Part(Fringe).Attribute("brows-from") is { } place ? Rows.Number(place.Value) : 17;
        using var line = SKPath.ParseSvgPathData(
            $"M{Pen.Text(from * side)} {Pen.Text(inner)} Q{Pen.Text(40 * side)} {Pen.Text(middle)} {Pen.Text(62 * side)} " +
            $"{Pen.Text(outer)}");
        using var bent = Pen.Bent(line!, bend);
        sketch.Write($"<path fill=\"{colours.Resolve("hair-deep")}\" d=\"" +
            Pen.Band(bent, Thick, Thick, roundEnds: true) + "\"/>");
        static float Thick(float t) => 3.4f * MathF.Min(1, 0.55f + t * 2) * MathF.Max(0.16f, 1 - MathF.Pow(t, 2.2f));
    }
}
