using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The shapes of a part's elements, those of plain SVG and our own, as path data in their final place. Costs some
/// microseconds an element.
/// </summary>
internal static class Geometry
{
    public static string Text(XElement e, string name, string otherwise) => e.Attribute(name)?.Value ?? otherwise;

    public static float Number(XElement e, string name, float otherwise) =>
        e.Attribute(name) is { } a ? float.Parse(a.Value, CultureInfo.InvariantCulture) : otherwise;

    /// <summary>The edge of an element that has a surface.</summary>
    public static string Outline(XElement e, Sketch.Manner manner)
    {
        if (manner.Bend is null && e.Name.LocalName is not ("lock" or "limb") && e.Attribute("d") is { } d)
            return d.Value;
        using var path = Path(e, manner);
        return e.Name.LocalName switch
        {
            "lock" => Pen.Band(path, LockWidth(e, manner), LockWidth(e, manner)),
            "limb" => Limb(e, path),
            _ => Pen.Data(path),
        };
    }

    /// <summary>The path of an element: for a line of the pen the one through its middle.</summary>
    public static SKPath Path(XElement e, Sketch.Manner manner)
    {
        var path = Path(e);
        if (manner.Bend is null)
            return path;
        using (path)
            return Pen.Bent(path, manner.Bend, manner.Pieces);
    }

    /// <summary>Whether an element is drawn in this manner. What only holds others always is.</summary>
    public static bool Shows(XElement e, Sketch.Manner manner) =>
        manner.Shows is null || e.Name.LocalName is "weld" or "part" or "g" || manner.Shows(Middle(e));

    private static SKPoint Middle(XElement e)
    {
        using var path = Path(e);
        return new(path.Bounds.MidX, path.Bounds.MidY);
    }

    /// <summary>A pen line that gets thin at its start ("in"), its end ("out") or "both".</summary>
    public static string Ink(XElement e, SKPath spine, float width)
    {
        var half = Number(e, "w", width) / 2;
        var taper = Text(e, "taper", "both");
        float Half(float t)
        {
            var start = taper is "in" or "both" ? Swell(t) : 1;
            var end = taper is "out" or "both" ? Swell(1 - t) : 1;
            return half * MathF.Max(MathF.Min(start, end), 0.06f);
        }
        return Pen.Band(spine, Half, Half, roundEnds: true);

        static float Swell(float t) => MathF.Sin(MathF.Min(t / 0.55f, 1) * MathF.PI / 2);
    }

    /// <summary>Half the width of a lock of hair from root to tip; it is widest at its belly.</summary>
    public static Func<float, float> LockWidth(XElement e, Sketch.Manner manner)
    {
        var half = Number(e, "w", 20) / 2 * (manner.Breadth is { } breadth ? breadth(Middle(e)) : 1);
        var (root, belly, tip) = (Number(e, "root", 0.55f), Number(e, "belly", 0.35f), Number(e, "tip", 0));
        return t => half * (t < belly
            ? root + (1 - root) * MathF.Sin(t / belly * MathF.PI / 2)
            : tip + (1 - tip) * MathF.Pow(MathF.Max(0, MathF.Cos((t - belly) / (1 - belly) * MathF.PI / 2)), 1.15f));
    }

    /// <summary>The band of light on hair: smooth above, and uneven below where it runs over the locks.</summary>
    public static string Ring(XElement e, SKPath spine)
    {
        var (width, teeth) = (Number(e, "w", 14), Number(e, "teeth", 9));
        float Lower(float t)
        {
            var place = (t + 0.03f * MathF.Sin(t * 17)) * teeth;
            var tooth = MathF.Floor(place);
            var length = 0.3f + 0.7f * MathF.Abs(MathF.Sin(tooth * 2.4f + 1));
            return width * Ends(t) * (0.12f + length * MathF.Pow(MathF.Sin((place - tooth) * MathF.PI), 1.4f));
        }
        return Pen.Band(spine, t => width * 0.35f * Ends(t), Lower, steps: 96);

        static float Ends(float t) => MathF.Pow(MathF.Sin(MathF.PI * Math.Clamp(t, 0.001f, 0.999f)), 0.6f);
    }

    /// <summary>A round-ended tube whose width runs softly through the given numbers.</summary>
    private static string Limb(XElement e, SKPath spine)
    {
        var widths = Text(e, "w", "10 10").Split(' ').Select(w => float.Parse(w, CultureInfo.InvariantCulture) / 2).ToArray();
        float Half(float t)
        {
            var place = t * (widths.Length - 1);
            var i = Math.Min((int)place, widths.Length - 2);
            var u = place - i;
            return widths[i] + (widths[i + 1] - widths[i]) * u * u * (3 - 2 * u);
        }
        return Pen.Band(spine, Half, Half, roundEnds: true);
    }

    private static SKPath Path(XElement e)
    {
        if (e.Attribute("d") is { } d)
            return SKPath.ParseSvgPathData(d.Value) ?? throw new InvalidDataException($"Not a path: {d.Value}");
        var path = new SKPathBuilder();
        var (x, y) = (Number(e, "x", 0), Number(e, "y", 0));
        var (cx, cy) = (Number(e, "cx", 0), Number(e, "cy", 0));
        var round = Number(e, "r", 0);
        var (rx, ry) = (Number(e, "rx", round), Number(e, "ry", round));
        switch (e.Name.LocalName)
        {
            case "circle" or "ellipse":
                path.AddOval(new SKRect(cx - rx, cy - ry, cx + rx, cy + ry), SKPathDirection.Clockwise);
                break;
            case "line":
                path.MoveTo(Number(e, "x1", 0), Number(e, "y1", 0));
                path.LineTo(Number(e, "x2", 0), Number(e, "y2", 0));
                break;
            case "rect":
                path.AddRoundRect(
                    new SKRect(x, y, x + Number(e, "width", 0), y + Number(e, "height", 0)), rx, rx, SKPathDirection.Clockwise);
                break;
            default:
                throw new InvalidDataException($"The element {e.Name.LocalName} needs a path.");
        }
        return path.Detach();
    }
}
