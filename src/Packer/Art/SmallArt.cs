using K7.Engine.Animation;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws the small figure of a member, in parts, onto a sheet whose layout is the same for everyone: an animation made for
/// one member moves them all. A sheet costs some 100 ms.
/// </summary>
public sealed class SmallArt(ArtFolder folder)
{
    public const int SheetWidth = 1104, SheetHeight = 784;

    /// <summary>The part that a figure shows only while it is turned round.</summary>
    public const string Letters = "letters";

    /// <summary>The part that a figure shows only in a costume: its lower arm and hand, without a sleeve of its own.</summary>
    public const string BareArm = "bare-arm";

    /// <summary>What hangs below the hips. It belongs to the torso's drawing, and gets short when the figure sits down.</summary>
    public const string Skirt = "skirt";

    /// <summary>The hair that a hat hides. It belongs to the front hair's drawing, and is gone below a costume's hat.</summary>
    public const string Crown = "hair-crown";

    /// <summary>What lies on the shoulders, and over the near sleeve.</summary>
    public const string Collar = "collar";

    /// <summary>The sheet is drawn this much smaller than the parts of a large figure.</summary>
    private const float Scale = 0.8f;

    /// <summary>Where the pivots of head and torso lie in a drawing around the middle of the head.</summary>
    private const float Neck = 100, Hips = 240;

    /// <summary>How far below the hips the feet stand, and how far a drawing may reach to every side.</summary>
    private const float Feet = 106, Room = 600;

    private readonly Dictionary<string, string[]> _faces = Rows.Read(folder.Text("members/small-faces.txt"), row => row);
    private readonly MemberArt _members = new(folder);

    /// <summary>From back to front.</summary>
    public SmallPart[] Parts { get; } = SmallPart.Read(folder.Text("members/small.txt"));

    /// <summary>Those one sees while the figure looks to the right, as it is drawn.</summary>
    public IEnumerable<SmallPart> Seen => Parts.Where(part => part.Name is not (Letters or BareArm));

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
                Put(sheet, part, PivotOf(part), small.Part(part.Name));
        return sheet;
    }

    /// <summary>What anybody may put on, laid out like a figure's own sheet: clothes and a hat.</summary>
    public Pixels PaintCostume(MemberLook look)
    {
        var sheet = Pixels.Empty(SheetWidth, SheetHeight);
        var small = _members.Small(look, isCostume: true);
        foreach (var part in Parts.Where(part => part.Name is "hat" || part.Parent != "head" && part.Name != "head"))
            Put(sheet, part, PivotOf(part), small.Part(part.Name));
        return sheet;
    }

    /// <summary>
    /// The whole figure on nothing, as it looks at one moment of an act. Its feet stand in the middle of the picture's lower edge.
    /// </summary>
    /// <param name="size">Of the picture, in units.</param>
    /// <param name="scale">Of the figure, which is 220 units tall.</param>
    public Pixels PaintMoment(MemberLook look, Motion act, float time, SKSize size, float scale) => VectorPainter.Paint(
        (int)(size.Width * SheetBuilder.PixelsPerUnit), (int)(size.Height * SheetBuilder.PixelsPerUnit), canvas =>
        {
            var small = _members.Small(look);
            canvas.Translate(size.Width, size.Height * SheetBuilder.PixelsPerUnit - Feet * scale);
            canvas.Scale(scale);
            foreach (var part in Seen)
            {
                using var drawing = Whole(part.Name == "face" ? small.Face(look.Mood, FaceState.Rest) : small.Part(part.Name));
                canvas.Save();
                foreach (var joint in JointsOf(part))
                {
                    canvas.Translate(joint.JointX + Value(joint, "x", 0) * 2, joint.JointY - Value(joint, "y", 0) * 2);
                    canvas.RotateDegrees(-Value(joint, "angle", 0));
                    canvas.Scale(1, Value(joint, "scaleY", 1));
                }
                if (part.Name is "torso" or Skirt or Collar or "hair-front" or Crown)
                    canvas.ClipRect(SKRect.Create(-part.PivotX, -part.PivotY, part.Width, part.Height));
                canvas.Scale(Scale);
                canvas.Translate(-Room, -Room - PivotOf(part));
                canvas.DrawPicture(drawing.Picture);
                canvas.Restore();
            }

            float Value(SmallPart joint, string property, float otherwise) => Array.Find(act.Tracks, track =>
                track.Property == property && track.Path.Split('/')[^1] == joint.Name)?.ValueAt(time) ?? otherwise;
        });

    /// <summary>The part and all that it hangs on, the torso first.</summary>
    private IEnumerable<SmallPart> JointsOf(SmallPart part) => Array.Find(Parts, other => other.Name == part.Parent) is { } parent
        ? JointsOf(parent).Append(part)
        : [part];

    private static Drawing Whole(Sketch sketch) =>
        new(sketch.ToSvg(Room * 2, Room * 2, $"{Pen.Text(-Room)} {Pen.Text(-Room)} {Pen.Text(Room * 2)} {Pen.Text(Room * 2)}"));

    /// <summary>Where a part's pivot lies in its drawing, below the middle of the head.</summary>
    private static float PivotOf(SmallPart part) => part.Parent == "head" || part.Name == "head" ? Neck
        : part.Name is "torso" or Skirt or Collar or "cape" or Letters ? Hips : 0;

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
            // Faces lie edge to edge, and a brow at the upper edge of one would show as a line below another.
            if (part.Name == "face")
                canvas.ClipRect(SKRect.Create(1, 1, part.Width - 2, part.Height - 2));
            canvas.Scale(Scale);
            canvas.DrawPicture(drawing.Picture);
        }), part.X, part.Y);
    }
}
