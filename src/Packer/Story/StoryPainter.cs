using K7.Engine.Assets;
using K7.Packer.Art;
using K7.Packer.World.Pictures;
using SkiaSharp;

namespace K7.Packer.Story;

/// <summary>Draws what scripts ask for. Any number of threads may draw.</summary>
public sealed class StoryPainter(ArtFolder folder)
{
    /// <summary>Pixels for a unit. The story's templates scale by it.</summary>
    private const float Fineness = 1.5f;

    /// <summary>A figure is drawn down to a little below the edge of the screen.</summary>
    private const int FigureWidth = (int)(900 * Fineness), FigureHeight = (int)(760 * Fineness);

    private static readonly SKColor Brass = new(0xffe9b44c), Cream = new(0xfffff7ea), Sand = new(0xfff1dcba),
        Shadow = new(0x553d1426);

    private readonly MemberArt _members = new(folder);

    public byte[] Scenery(string place, string time, string season) =>
        new SceneArt(folder).Paint(place, time, season, Fineness).ToPhoto();

    public byte[] Group(Poster poster) => new PosterPainter(folder).Paint(poster);

    public byte[] Prop(string name) => PropPixels(name, Fineness).ToPhoto();

    /// <summary>A thing for all to see, on a round plate.</summary>
    public byte[] Shown(string name, bool isProp) =>
        Framed(isProp ? PropPixels(name, 3).Trimmed() : Thing(name), 290, 170, Plate);

    private static void Plate(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        (SKColor, int, int)[] rings = [(Shadow, 136, 6), (Brass, 136, 0), (Cream, 130, 0), (Sand, 120, 0), (Cream, 118, 0)];
        foreach (var (colour, radius, down) in rings)
        {
            paint.Color = colour;
            canvas.DrawCircle(0, down, radius, paint);
        }
    }

    public byte[] Stamp(MemberLook look) => Framed(_members.PaintHead(look).Trimmed(), 140, 136);

    public byte[] Stamp(string sign) => Framed(Part([$"ui/feelings#{sign}"], 120, 4), 140, 110);

    /// <summary>
    /// A figure's body, and a sheet with the faces of these numbers, each of which knows where it lies on the body.
    /// </summary>
    public (byte[] Body, AtlasData Faces) Figure(Figure figure, IEnumerable<int> faces)
    {
        // A sheet keeps its borders in steps of two pixels.
        var down = (int)(figure.Who.Drop * Fineness) & ~1;
        using var drawing = new Drawing(_members.Figure(figure.Look));
        var whole = VectorPainter.Paint(FigureWidth, FigureHeight, canvas =>
        {
            canvas.Translate(0, down);
            canvas.Scale(Fineness);
            canvas.DrawPicture(drawing.Picture);
        });
        // What is empty costs as much to show as what is drawn. The middle stays the middle.
        var margin = EmptyMargin(whole) & ~1;
        using var image = whole.ToImage();
        var body = VectorPainter.Paint(FigureWidth - 2 * margin, FigureHeight,
            canvas => canvas.DrawImage(image, -margin, 0, SKSamplingOptions.Default));
        return (body.ToPhoto(), SheetBuilder.Build([.. _members.PaintFaces(figure.Look, faces, Fineness).Select(face => face with
        {
            Left = 0,
            Top = 0,
            Right = (FigureWidth - margin - face.Pixels.Width) / SheetBuilder.PixelsPerUnit - face.Left,
            Bottom = (FigureHeight - down - face.Pixels.Height) / SheetBuilder.PixelsPerUnit - face.Top,
        })], sheet => sheet.ToWebp()));
    }

    private static int EmptyMargin(Pixels pixels)
    {
        var margin = pixels.Width / 2 - 200;
        for (var y = 0; y < pixels.Height; y++)
            for (var x = 0; x < margin; x++)
                if (pixels.Bytes[(y * pixels.Width + x) * 4 + 3] != 0 || pixels.Bytes[((y + 1) * pixels.Width - x) * 4 - 1] != 0)
                    margin = x;
        return margin;
    }

    private Pixels PropPixels(string name, float scale)
    {
        var part = folder.Part($"story/{name}");
        return VectorPainter.Paint(new Sketch(folder).Add($"story/{name}", new Sketch.Manner(folder.Palette))
            .ToSvg(Rows.Number(part.Attribute("width")!.Value), Rows.Number(part.Attribute("height")!.Value)), scale);
    }

    private Pixels Thing(string name) =>
        Part([.. new[] { "-back", "", "-over" }.Select(layer => $"members/things#{name}{layer}").Where(folder.Has)], 900, 1.6f);

    /// <summary>Parts that are drawn around the point (0, 0), within a square.</summary>
    private Pixels Part(string[] parts, int side, float scale)
    {
        var palette = new Palette(folder.Palette) { ["skin"] = new MemberLook().Skin };
        foreach (var (i, cloth) in new MemberLook().Cloth.Index())
            palette[$"cloth-{(char)('a' + i)}"] = cloth;
        var sketch = new Sketch(folder);
        foreach (var part in parts)
            sketch.Add(part, new Sketch.Manner(palette));
        return VectorPainter.Paint(sketch.ToSvg(side, side, $"{-side / 2} {-side / 2} {side} {side}"), scale).Trimmed();
    }

    /// <summary>A square picture with the motif fitted into its middle.</summary>
    private static byte[] Framed(Pixels motif, int side, int room, Action<SKCanvas>? ground = null)
    {
        using var image = motif.ToImage();
        var half = room / 2f / Math.Max(motif.Width, motif.Height);
        return VectorPainter.Paint((int)(side * Fineness), (int)(side * Fineness), canvas =>
        {
            canvas.Scale(Fineness);
            canvas.Translate(side / 2f, side / 2f);
            ground?.Invoke(canvas);
            canvas.DrawImage(image,
                new SKRect(-motif.Width * half, -motif.Height * half, motif.Width * half, motif.Height * half),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }).ToPhoto();
    }
}
