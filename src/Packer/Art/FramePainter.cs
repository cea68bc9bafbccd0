/*
 * Writes the ornament of a card as SVG into a sketch, one layer for each call of Draw. The
 * caller's order of calls decides which layer covers which, and within a layer what is written
 * later lies on top. Rarity steers how much is drawn, while width, height and ornament set the
 * scale. Scattered things get their places from Chance, which keeps no state, so the same card
 * comes out the same again. Blank stands apart: it is static and needs neither a card nor tones.
 */
namespace K7.Packer.Art;

/// <summary>Draws what surrounds the member of a card: rays behind it, particles and foil before it, frame and marks.</summary>
internal sealed class FramePainter(ArtFolder folder, Sketch sketch, string[] tones, CardLook card, string air, float width,
    float height, float ornament, float corner)
{
    /// <summary>
    /// Indexed by rarity, so the empty first entry keeps 1 at "N" and 4 at "SSR"; a rarity above 4
    /// would throw.
    /// </summary>
    private static readonly string[] Names = ["", "N", "R", "SR", "SSR"];

    /// <summary>
    /// Built anew on each access, with "tone" set to the colour of the card's attribute, so that
    /// shared drawings take on that colour.
    /// </summary>
    private Sketch.Manner Manner => new(new Palette(folder.Palette) { ["tone"] = folder.Palette.Resolve(card.Attribute) });

    /// <summary>
    /// A card has these layers beside its member: "ground" for icons, "light", which brightens the scene, "behind" the member,
    /// "front", "frame" and "marks".
    /// </summary>
    public void Draw(string layer, CardPicture kind)
    {
        // A layer or kind that matches no case writes nothing and raises no error.
        switch (layer)
        {
            case "ground":
                Rays();
                break;
            case "light":
                Light();
                break;
            case "behind":
                Behind();
                break;
            case "front":
                Front(kind);
                break;
            case "frame":
                Border();
                break;
            case "marks" when kind == CardPicture.Icon:
                // x is the middle of the word, so longer names start further from the right edge:
                // 31 units for "SSR", 23 for "SR", 16 for a single letter.
                Letters(width - card.Rarity switch { 4 => 31, 3 => 23, _ => 16 }, height * 0.92f, 0.68f);
                break;
            case "marks" when kind is CardPicture.Small or CardPicture.Large:
                Marks();
                break;
        }
    }

    /// <summary>A card without anybody: paper, a stitched edge, and the sign of the troupe in the middle.</summary>
    public static void Blank(Sketch sketch, ArtFolder folder, float width, float height, float corner)
    {
        // Both follow the shorter side. On a card of 240 by 336 the edge is 10, so the stitches
        // are 5 thick and 15 long with gaps of 12; their round ends add 2.5 on each side, which
        // leaves 7 of a gap to be seen.
        var (edge, sign) = (MathF.Min(width, height) / 24, MathF.Min(width, height) / 46);
        sketch.Write(
            $"<rect width=\"{T(width)}\" height=\"{T(height)}\" rx=\"{T(corner)}\" fill=\"{folder.Palette.Resolve("sand")}\"/>")
            .Write($"<rect x=\"{T(edge)}\" y=\"{T(edge)}\" width=\"{T(width - edge * 2)}\" height=\"{T(height - edge * 2)}\" " +
                $"rx=\"{T(corner - edge)}\" ")
            .Write($"fill=\"{folder.Palette.Resolve("paper")}\" stroke=\"{folder.Palette.Resolve("tan")}\" " +
                $"stroke-width=\"{T(edge * 0.5f)}\" ")
            .Write($"stroke-dasharray=\"{T(edge * 1.5f)} {T(edge * 1.2f)}\" stroke-linecap=\"round\"/>")
            .Write($"<g transform=\"translate({T(width / 2)} {T(height / 2)}) scale({T(sign)})\">")
            .Add("ui/glyphs#mask", new Sketch.Manner(new Palette(folder.Palette)
            {
                ["face"] = folder.Palette.Resolve("sand"),
                ["mark"] = folder.Palette.Resolve("paper"),
            })).Write("</g>");
    }

    /// <summary>The ground of an icon, which is too small for a scene.</summary>
    private void Rays()
    {
        sketch.Write("<defs><radialGradient id=\"rays\">" + Stop(0, tones[4]) + Stop(1, tones[5]) + "</radialGradient></defs>")
            .Write($"<rect width=\"{T(width)}\" height=\"{T(height)}\" fill=\"url(#rays)\"/>");
        // From 12 rays at rarity 1 to 18 at rarity 4, stronger from rarity 3 on.
        Burst(10 + card.Rarity * 2, card.Rarity > 2 ? ".42" : ".26", tones[6], 0.55f);
        if (card.Rarity == 4)
            Sparks(9, 0.16f);
    }

    /// <summary>
    /// Each ray is a triangle that fills 0.42 of its step and leaves the rest open: with 18 rays a
    /// step is 20 degrees, the ray 8.4 of them.
    /// </summary>
    private void Burst(int count, string opacity, string colour, float middle)
    {
        // Width plus height is longer than the diagonal, so the outer ends of the rays lie beyond
        // the corners.
        var (x, y, far) = (width / 2, height * middle, width + height);
        for (var i = 0; i < count; i++)
        {
            var (a, b) = (MathF.Tau * i / count, MathF.Tau * (i + 0.42f) / count);
            sketch.Write($"<path d=\"M{T(x)} {T(y)} L{T(x + far * MathF.Cos(a))} {T(y + far * MathF.Sin(a))} " +
                $"L{T(x + far * MathF.Cos(b))} {T(y + far * MathF.Sin(b))} Z\" fill=\"{colour}\" fill-opacity=\"{opacity}\"/>");
        }
    }

    private void Light()
    {
        if (card.Rarity > 2)
            sketch.Write("<defs><radialGradient id=\"burst\">" + Stop(0, tones[4], 0.3f)
                + Stop(0.5f, tones[2], 0.1f) + Stop(1, tones[2], 0) + "</radialGradient></defs>")
                .Write(
                    $"<circle cx=\"{T(width / 2)}\" cy=\"{T(height * 0.4f)}\" r=\"{T(height * 0.52f)}\" fill=\"url(#burst)\"/>");
        // Only rarity 4 gets the foil, which is written after the glow and so lies over it.
        if (card.Rarity < 4)
            return;
        Foil();
    }

    private void Behind()
    {
        // Starts at number 0 and reaches 23 at most, so these never share a number, and thus a
        // place, with those in front, which start at 40.
        if (card.Rarity > 1)
            Particles(6 * card.Rarity, 0);
        if (card.Rarity > 2)
            Sparks(card.Rarity * 4, ornament * 0.62f);
    }

    private void Front(CardPicture kind)
    {
        if (kind != CardPicture.Icon && card.Rarity > 2)
            Particles(4 * card.Rarity, 40);
        // Comes after the particles, so the foot darkens them too. An icon has no particles here
        // but a darker foot.
        Shade(kind == CardPicture.Icon ? 0.9f : 0.62f);
    }

    /// <summary>A dark foot, so that marks and belts can be read on any scene.</summary>
    private void Shade(float opacity) => sketch
        .Write("<defs><linearGradient id=\"foot\" x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\"><stop offset=\"0\" " +
            "stop-color=\"#3d1426\" stop-opacity=\"0\"/>")
        .Write($"<stop offset=\"1\" stop-color=\"#3d1426\" stop-opacity=\"{T(opacity)}\"/></linearGradient></defs>")
        .Write($"<rect y=\"{T(height * 0.78f)}\" width=\"{T(width)}\" height=\"{T(height * 0.22f)}\" fill=\"url(#foot)\"/>");

    /// <summary>Bands of coloured light across the most precious cards.</summary>
    private void Foil()
    {
        string[] colours = ["#ffe27a", "#ff9ab8", "#b48cff", "#7fd0ff", "#9ff0c8"];
        for (var i = 0; i < 9; i++)
        {
            // The bands lean to the right by half the height on their way down, so the first must
            // start left of the card: at 240 by 336 it starts at -168 and arrives at the bottom at
            // 0.
            var x = width * (i * 0.24f - 0.7f);
            sketch.Write($"<path d=\"M{T(x)} 0 h{T(width * 0.1f)} l{T(height * 0.5f)} {T(height)} h{T(-width * 0.1f)} Z\" " +
                $"fill=\"{colours[i % 5]}\" fill-opacity=\".07\"/>");
        }
    }

    private void Border()
    {
        // With ornament 1 this is 12 at rarity 1 and 18 at rarity 4.
        var band = 4 + card.Rarity * 2f * ornament + 6 * ornament;
        sketch.Write("<defs><linearGradient id=\"band\" x1=\"0\" y1=\"0\" x2=\"1\" y2=\"1\">")
            .Write(Stop(0, tones[1]) + Stop(0.3f, tones[2]) + Stop(0.5f, tones[1]) + Stop(0.72f, tones[2]) + Stop(1, tones[3])
                + "</linearGradient></defs>");
        // A stroke lies half on each side of its path, so twice the band on the card's edge shows
        // one band inside. It must come first, or it would cover the thin lines.
        Line(0, band * 2, "url(#band)", 1);
        Line(band, 1.6f, tones[3], 0.9f);
        Line(band + 1.8f, 1.8f, "#ffffff", 0.85f);
        Line(0, 2.4f, tones[3], 0.8f);
        // One corner drawing serves all four: a negative scale mirrors it towards the inside of
        // the card.
        foreach (var (x, y, sx, sy) in new[] { (0f, 0f, 1, 1), (width, 0f, -1, 1), (0f, height, 1, -1), (width, height, -1, -1) })
            sketch.Write($"<g transform=\"translate({T(x)} {T(y)}) scale({T(sx * ornament)} {T(sy * ornament)})\">")
                .Add($"cards/frames#corner{card.Rarity}", Manner).Write("</g>");
    }

    /// <summary>
    /// The radius shrinks with the inset so that the curves stay parallel, but not below 4: a
    /// corner of 20 with an inset of 18 gives 4.
    /// </summary>
    private void Line(float inset, float stroke, string colour, float opacity) =>
        sketch.Write(
            $"<rect x=\"{T(inset)}\" y=\"{T(inset)}\" width=\"{T(width - inset * 2)}\" height=\"{T(height - inset * 2)}\" " +
            $"rx=\"{T(MathF.Max(4, corner - inset))}\" fill=\"none\" stroke=\"{colour}\" stroke-width=\"{T(stroke)}\" " +
            $"stroke-opacity=\"{T(opacity)}\"/>");

    private void Marks()
    {
        // At a height of 336 the crest is drawn at 0.5, the sign within it at 0.75 and the letters
        // at 1.
        var scale = height / 336 * 0.5f;
        sketch.Write($"<g transform=\"translate({T(width * 0.135f)} {T(height * 0.098f)}) scale({T(scale)})\">")
            .Add("cards/frames#crest", Manner).Write("<g transform=\"scale(1.5)\">");
        var sign = new Palette(Manner.Palette) { ["face"] = "#ffffff" };
        // Resolved from this very palette, because it holds the card's "tone".
        sign["mark"] = sign.Resolve("tone-dark");
        sketch.Add($"ui/glyphs#{card.Attribute}", new Sketch.Manner(sign)).Write("</g></g>");
        Letters(width * 0.5f, height * 0.952f, scale * 2);
    }

    /// <summary>The name of the rarity, its middle at x and its foot at y.</summary>
    private void Letters(float x, float y, float scale) => sketch
        .Write($"<g transform=\"translate({T(x)} {T(y)}) scale({T(scale)})\">")
        .Add($"cards/letters#{Names[card.Rarity]}", Manner).Write("</g>");

    /// <summary>Petals, leaves or flakes in the air, larger the nearer they are.</summary>
    private void Particles(int count, int first)
    {
        for (var i = first; i < first + count; i++)
        {
            // The nearer ones in front of the member leave the face free.
            if (first > 0 && MathF.Abs(Chance(i, 1) - 0.5f) < 0.34f && Chance(i, 2) < 0.62f)
                continue;
            // From 0.5 to 1.4 times the ornament behind the member, and 0.3 more in front. A first
            // number above 0 is what marks the front.
            var size = ornament * (0.5f + Chance(i, 3) * 0.9f + (first > 0 ? 0.3f : 0));
            // Rain is not turned, so its drops all fall the same way.
            sketch.Write($"<g transform=\"translate({T(width * Chance(i, 1))} {T(height * Chance(i, 2))}) " +
                $"rotate({T(air == "rain" ? 0 : 360 * Chance(i, 4))}) scale({T(size)})\" " +
                $"opacity=\"{T(0.55f + 0.45f * Chance(i, 5))}\">")
                .Add($"cards/air#{air}", Manner).Write("</g>");
        }
    }

    /// <summary>
    /// Uses columns 6 to 8 of Chance, where the particles use 1 to 5, so that sparks don't land on
    /// particles of the same number.
    /// </summary>
    private void Sparks(int count, float scale)
    {
        for (var i = 0; i < count; i++)
        {
            var size = scale * (0.5f + Chance(i, 8));
            // The inner shift is applied before the scale and puts the point (24, 24) of the
            // drawing on the chosen place.
            sketch.Write($"<g transform=\"translate({T(width * Chance(i, 6))} {T(height * Chance(i, 7))}) scale({T(size)}) " +
                $"translate(-24 -24)\">")
                .Add("ui/effects/Spark", Manner).Write("</g>");
        }
    }

    /// <summary>The same scattered numbers between 0 and 1 on every run.</summary>
    private static float Chance(int i, int column)
    {
        // Depends on number and column alone, so a higher count adds things without moving those
        // already there.
        var value = MathF.Sin(i * 12.9898f + column * 78.233f) * 43758.547f;
        // Floor rounds down for negative values too, so -2.3 gives 0.7 and not -0.3.
        return value - MathF.Floor(value);
    }

    private static string Stop(float at, string colour, float opacity = 1) =>
        $"<stop offset=\"{T(at)}\" stop-color=\"{colour}\" stop-opacity=\"{T(opacity)}\"/>";

    private static string T(float value) => Pen.Text(value);
}
