/*
 * Lays a plate, a sign and the outlined name over each other in one SVG sketch and has it painted
 * at the sheets' resolution.
 */
using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>Draws the plates of titles, 280 by 52 units, in some milliseconds each.</summary>
public static class TitlePlatePainter
{
    private const float Width = 280, Height = 52, Letters = 21, Room = 196;

    public static Pixels Paint(ArtFolder folder, TitlePlate plate)
    {
        var manner = new Sketch.Manner(new Palette(folder.Palette) { ["face"] = "#ffffff", ["mark"] = "#7a4a34" });
        var sketch = new Sketch(folder).Add($"plates#{plate.Metal}", manner)
            .Write("<g transform=\"translate(26 24) scale(.62)\">").Add($"ui/glyphs#{plate.Sign}", manner).Write("</g>");
        if (plate.Name.Length > 0)
        {
            var (outline, width) = Lettering.Outline(plate.Name, Letters, 0);
            using var letters = outline;
            // Long names shrink to fit and short ones keep their size: a width of 245 gives 196 /
            // 245 = 0.8.
            var scale = MathF.Min(1, Room / width);
            // Centered on x = 154. The dark, thickly stroked outline must come before the light
            // letters, or it would cover them.
            sketch.Write($"<g transform=\"translate(154 {Pen.Text(24 + Letters * 0.36f * scale)}) scale({Pen.Text(scale)}) " +
                $"translate({Pen.Text(-width / 2)} 0)\">" +
                $"<path d=\"{Pen.Data(letters)}\" fill=\"#4a2736\" stroke=\"#4a2736\" stroke-width=\"5\" " +
                $"stroke-linejoin=\"round\"/>" +
                $"<path d=\"{Pen.Data(letters)}\" fill=\"#fffaf0\"/></g>");
        }
        return VectorPainter.Paint(sketch.ToSvg(Width, Height), SheetBuilder.PixelsPerUnit);
    }
}
