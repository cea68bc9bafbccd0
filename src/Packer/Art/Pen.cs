using System.Globalization;
using System.Text;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>Moves the points of a drawing: how a face drawn from the front turns, or a coat fits a broader back.</summary>
public delegate SKPoint Bend(SKPoint point);

/// <summary>
/// The geometry of hand-made lines: a line that swells and tapers, a lock of hair, a finger, each from the curve through
/// its middle. Results are SVG path data. Costs some microseconds a line.
/// </summary>
internal static class Pen
{
    private const int MaxSteps = 96;

    /// <summary>A closed band around a curve, as wide on either side as the functions say for 0 (start) to 1 (end).</summary>
    public static string Band(
        SKPath spine, Func<float, float> left, Func<float, float> right, bool roundEnds = false, int steps = 0)
    {
        var data = new StringBuilder();
        using var measure = new SKPathMeasure(spine);
        Span<SKPoint> leftEdge = stackalloc SKPoint[MaxSteps + 1], rightEdge = stackalloc SKPoint[MaxSteps + 1];
        do
        {
            if (measure.Length <= 0)
                continue;
            var count = steps > 0 ? steps : Math.Clamp((int)(measure.Length / 9), 6, 28);
            var a = leftEdge[..(count + 1)];
            var b = rightEdge[..(count + 1)];
            for (var i = 0; i <= count; i++)
            {
                var t = (float)i / count;
                measure.GetPositionAndTangent(measure.Length * t, out var p, out var along);
                var (l, r) = (left(t), right(t));
                a[i] = new SKPoint(p.X + along.Y * l, p.Y - along.X * l);
                b[count - i] = new SKPoint(p.X - along.Y * r, p.Y + along.X * r);
            }
            data.Append('M').Append(At(a[0]));
            Smooth(data, a);
            if (roundEnds)
                Cap(data, right(1) + left(1), b[0]);
            else if (SKPoint.Distance(a[^1], b[0]) > 0.1f)
                data.Append('L').Append(At(b[0]));
            Smooth(data, b);
            if (roundEnds)
                Cap(data, right(0) + left(0), a[0]);
            data.Append('Z');
        }
        while (measure.NextContour());
        return data.ToString();
    }

    /// <summary>A stretch of a path, from and to a part of its length.</summary>
    public static SKPath Part(SKPath path, float from, float to)
    {
        using var measure = new SKPathMeasure(path);
        return measure.GetSegment(measure.Length * from, measure.Length * to, true)!;
    }

    /// <summary>
    /// The points of a path moved one by one. Straight lines become curves, so that they can bend; for a strong bend they are
    /// cut into pieces first.
    /// </summary>
    public static SKPath Bent(SKPath path, Bend bend, int pieces = 1)
    {
        if (pieces > 1)
        {
            using var cut = Cut(path, pieces);
            return Bent(cut, bend);
        }
        var result = new SKPathBuilder();
        using var walk = path.CreateRawIterator();
        Span<SKPoint> p = stackalloc SKPoint[4];
        for (var verb = walk.Next(p); verb != SKPathVerb.Done; verb = walk.Next(p))
            switch (verb)
            {
                case SKPathVerb.Move:
                    result.MoveTo(bend(p[0]));
                    break;
                case SKPathVerb.Line:
                    result.CubicTo(bend(Between(p[0], p[1], 1 / 3f)), bend(Between(p[0], p[1], 2 / 3f)), bend(p[1]));
                    break;
                case SKPathVerb.Quad:
                    result.QuadTo(bend(p[1]), bend(p[2]));
                    break;
                case SKPathVerb.Conic:
                    result.ConicTo(bend(p[1]), bend(p[2]), walk.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    result.CubicTo(bend(p[1]), bend(p[2]), bend(p[3]));
                    break;
                case SKPathVerb.Close:
                    result.Close();
                    break;
            }
        return result.Detach();
    }

    private static SKPath Cut(SKPath path, int pieces)
    {
        var result = new SKPathBuilder();
        using var walk = path.CreateRawIterator();
        Span<SKPoint> p = stackalloc SKPoint[4];
        var (start, last) = (default(SKPoint), default(SKPoint));
        for (var verb = walk.Next(p); verb != SKPathVerb.Done; verb = walk.Next(p))
            switch (verb)
            {
                case SKPathVerb.Move:
                    result.MoveTo(start = last = p[0]);
                    break;
                case SKPathVerb.Line:
                    Cubic(p[0], Between(p[0], p[1], 1 / 3f), Between(p[0], p[1], 2 / 3f), p[1]);
                    break;
                case SKPathVerb.Quad:
                    Cubic(p[0], Between(p[0], p[1], 2 / 3f), Between(p[2], p[1], 2 / 3f), p[2]);
                    break;
                case SKPathVerb.Conic:
                    result.ConicTo(p[1], last = p[2], walk.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    Cubic(p[0], p[1], p[2], p[3]);
                    break;
                case SKPathVerb.Close:
                    Cubic(last, Between(last, start, 1 / 3f), Between(last, start, 2 / 3f), start);
                    result.Close();
                    break;
            }
        return result.Detach();

        void Cubic(SKPoint a, SKPoint b, SKPoint c, SKPoint d)
        {
            for (var left = pieces; left > 0; left--)
            {
                var t = 1f / left;
                var (ab, bc, cd) = (Between(a, b, t), Between(b, c, t), Between(c, d, t));
                var (abc, bcd) = (Between(ab, bc, t), Between(bc, cd, t));
                var middle = Between(abc, bcd, t);
                result.CubicTo(ab, abc, middle);
                (a, b, c) = (middle, bcd, cd);
            }
            last = d;
        }
    }

    /// <summary>A path as SVG writes it, to a tenth of a unit.</summary>
    public static string Data(SKPath path)
    {
        var data = new StringBuilder();
        using var walk = path.CreateRawIterator();
        Span<SKPoint> p = stackalloc SKPoint[4];
        for (var verb = walk.Next(p); verb != SKPathVerb.Done; verb = walk.Next(p))
            switch (verb)
            {
                case SKPathVerb.Move:
                    data.Append('M').Append(At(p[0]));
                    break;
                case SKPathVerb.Line:
                    data.Append('L').Append(At(p[1]));
                    break;
                case SKPathVerb.Quad:
                    data.Append('Q').Append(At(p[1])).Append(' ').Append(At(p[2]));
                    break;
                case SKPathVerb.Cubic:
                    data.Append('C').Append(At(p[1])).Append(' ').Append(At(p[2])).Append(' ').Append(At(p[3]));
                    break;
                case SKPathVerb.Close:
                    data.Append('Z');
                    break;
                case SKPathVerb.Conic:
                    var quads = SKPath.ConvertConicToQuads(p[0], p[1], p[2], walk.ConicWeight(), 1);
                    for (var i = 1; i + 1 < quads.Length; i += 2)
                        data.Append('Q').Append(At(quads[i])).Append(' ').Append(At(quads[i + 1]));
                    break;
            }
        return data.ToString();
    }

    /// <summary>A path of one curve that starts at a, leans towards b and ends at c.</summary>
    public static SKPath Curve(SKPoint a, SKPoint b, SKPoint c)
    {
        var path = new SKPathBuilder();
        path.MoveTo(a);
        path.QuadTo(b, c);
        return path.Detach();
    }

    public static SKPoint Between(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);

    /// <summary>A number as SVG writes it, on every machine.</summary>
    public static string Text(float value) => value.ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// A point to a tenth. Every curve of every picture is written here, and the runtime's own formats for fractions took as
    /// long as filling some of the shapes.
    /// </summary>
    private static string At(SKPoint p)
    {
        Span<char> text = stackalloc char[32];
        var length = Write(text, p.X);
        text[length++] = ' ';
        return text[..(length + Write(text[length..], p.Y))].ToString();

        static int Write(Span<char> text, float value)
        {
            var length = 0;
            if (value < 0)
                text[length++] = '-';
            var (whole, tenth) = Math.DivRem((int)MathF.Round(Math.Abs(value) * 10, MidpointRounding.AwayFromZero), 10);
            whole.TryFormat(text[length..], out var digits, provider: CultureInfo.InvariantCulture);
            length += digits;
            if (tenth > 0)
            {
                text[length++] = '.';
                text[length++] = (char)('0' + tenth);
            }
            return length;
        }
    }

    private static void Smooth(StringBuilder data, ReadOnlySpan<SKPoint> points)
    {
        for (var i = 1; i < points.Length - 1; i++)
            data.Append('Q').Append(At(points[i])).Append(' ')
                .Append(At(i == points.Length - 2 ? points[i + 1] : Between(points[i], points[i + 1], 0.5f)));
    }

    private static void Cap(StringBuilder data, float width, SKPoint end)
    {
        var radius = Text(width / 2);
        data.Append('A').Append(radius).Append(' ').Append(radius).Append(" 0 0 1 ").Append(At(end));
    }
}
