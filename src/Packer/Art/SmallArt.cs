namespace K7.Packer.Art;

/// <summary>
/// Draws the small figure of a member, in parts, onto a sheet whose layout is the same for everyone: an animation made for
/// one member moves them all. A sheet costs some 100 ms.
/// </summary>
public sealed class SmallArt(ArtFolder folder)
{
    public const int SheetWidth = 1104, SheetHeight = 704;

    /// <summary>The sheet is drawn this much smaller than the parts of a large figure.</summary>
    private const float Scale = 0.8f;

    /// <summary>Where the pivots of head and torso lie in a drawing around the middle of the head.</summary>
    private const float Neck = 100, Hips = 240;

    private readonly Dictionary<string, string[]> _faces = Rows.Read(folder.Text("members/small-faces.txt"), row => row);
    private readonly MemberArt _members = new(folder);

    /// <summary>From back to front.</summary>
    public SmallPart[] Parts { get; } = SmallPart.Read(folder.Text("members/small.txt"));

    public IReadOnlyCollection<string> Faces => _faces.Keys;

    /// <summary>Where a face lies on the sheet.</summary>
    public SmallPart Face(string name)
    {
        var (first, i) = (Parts.First(p => p.Name == "face"), _faces.Keys.ToList().IndexOf(name));
        return first with { X = first.X + i % 4 * first.Width, Y = first.Y + i / 4 * first.Height };
    }

    public Pixels Paint(MemberLook look)
    {
        var sheet = Pixels.Empty(SheetWidth, SheetHeight);
        var small = _members.Small(look);
        foreach (var part in Parts)
            if (part.Name == "face")
                foreach (var (name, face) in _faces)
                    Put(sheet, Face(name), Neck, small.Face(face[1], State(face[2])));
            else
                Put(sheet, part, part.Parent == "head" || part.Name == "head" ? Neck : part.Name is "torso" or "cape" ? Hips : 0,
                    small.Part(part.Name));
        return sheet;
    }

    private static FaceState State(string word) =>
        word switch { "talk" => FaceState.MouthOpen, "closed" => FaceState.EyesClosed, _ => FaceState.Rest };

    /// <summary>Paints a drawing so that its point (0, pivot) lies on the part's pivot.</summary>
    private static void Put(Pixels sheet, SmallPart part, float pivot, Sketch sketch)
    {
        var (width, height) = (part.Width / Scale, part.Height / Scale);
        var box =
            $"{Pen.Text(-part.PivotX / Scale)} {Pen.Text(pivot - part.PivotY / Scale)} {Pen.Text(width)} {Pen.Text(height)}";
        using var drawing = new Drawing(sketch.ToSvg(width, height, box));
        sheet.Put(VectorPainter.Paint(part.Width, part.Height, canvas =>
        {
            canvas.Scale(Scale);
            canvas.DrawPicture(drawing.Picture);
        }), part.X, part.Y);
    }
}
