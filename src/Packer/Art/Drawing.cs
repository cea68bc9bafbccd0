using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// An SVG text read once, to be painted as often and in as many sizes as wanted. It knows what <see cref="Sketch"/> writes: shapes,
/// groups, and the cuts and gradients that stand before their use. What it doesn't know is an error. Pictures are made of
/// thousands of these, and a library for all of SVG takes ten times as long.
/// </summary>
internal sealed class Drawing : IDisposable
{
    private readonly Dictionary<string, SKPath> _cuts = [];
    private readonly Dictionary<string, Gradient> _gradients = [];
    private readonly XmlReader _reader;

    public Drawing(string svg)
    {
        using (_reader = XmlReader.Create(new StringReader(svg)))
        {
            _reader.MoveToContent();
            Size = new SKSize(Number("width"), Number("height"));
            var box = _reader.GetAttribute("viewBox") is { } given ? Numbers(given) : [0, 0, Size.Width, Size.Height];
            Picture = Record(canvas =>
            {
                canvas.ClipRect(SKRect.Create(Size));
                var scale = MathF.Min(Size.Width / box[2], Size.Height / box[3]);
                canvas.Translate((Size.Width - box[2] * scale) / 2, (Size.Height - box[3] * scale) / 2);
                canvas.Scale(scale);
                canvas.Translate(-box[0], -box[1]);
                Inside(() => Element(canvas, new Ink()));
            });
        }
        foreach (var cut in _cuts.Values)
            cut.Dispose();
    }

    public SKSize Size { get; }

    public SKPicture Picture { get; }

    public void Dispose() => Picture.Dispose();

    /// <summary>How shapes are filled and outlined. A group hands it on to what stands inside.</summary>
    private readonly record struct Ink()
    {
        public string Fill { get; init; } = "#000000";
        public float FillOpacity { get; init; } = 1;
        public string Stroke { get; init; } = "none";
        public float StrokeOpacity { get; init; } = 1;
        public float Width { get; init; } = 1;
        public float Miter { get; init; } = 4;
        public SKStrokeCap Cap { get; init; }
        public SKStrokeJoin Join { get; init; }
        public float[] Dashes { get; init; } = [];
        public SKPathFillType Rule { get; init; }
        public bool StrokeFirst { get; init; }
    }

    private sealed record Gradient(bool IsRound, SKPoint To, SKColor[] Colours, float[] Places);

    /// <summary>The picture finds by place what is in it, so that painting a part of it costs no more than that part.</summary>
    private static SKPicture Record(Action<SKCanvas> draw)
    {
        const int far = 100_000;
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new SKRect(-far, -far, far, far), useRTree: true));
        return recorder.EndRecording();
    }

    /// <summary>Reads one after the other what stands inside the element at which the reader is.</summary>
    private void Inside(Action read)
    {
        if (_reader.IsEmptyElement)
            return;
        var depth = _reader.Depth;
        while (_reader.Read() && _reader.Depth > depth)
            if (_reader.NodeType == XmlNodeType.Element)
                read();
    }

    private void Element(SKCanvas canvas, Ink ink)
    {
        switch (_reader.LocalName)
        {
            case "defs":
                Inside(() => Element(canvas, ink));
                return;
            case "linearGradient" or "radialGradient":
                AddGradient();
                return;
            case "clipPath":
                AddCut();
                return;
        }
        canvas.Save();
        var opacity = Attributes(canvas, ref ink);
        if (_reader.LocalName == "g")
            Through(canvas, opacity, layer => Inside(() => Element(layer, ink)));
        else
            Shape(canvas, ink, opacity);
        canvas.Restore();
    }

    /// <summary>Draws something as a whole that lets through what is behind it.</summary>
    private static void Through(SKCanvas canvas, float opacity, Action<SKCanvas> draw)
    {
        if (opacity >= 1)
        {
            draw(canvas);
            return;
        }
        using var picture = Record(draw);
        using var paint = new SKPaint { ColorF = new SKColorF(0, 0, 0, opacity) };
        canvas.SaveLayer(picture.CullRect, paint);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    private void Shape(SKCanvas canvas, Ink ink, float opacity)
    {
        using var path = Path();
        path.FillType = ink.Rule;
        var (fills, strokes) = (ink.Fill != "none", ink.Stroke != "none" && ink.Width > 0);
        if (fills && strokes)
            Through(canvas, opacity, layer =>
            {
                if (ink.StrokeFirst)
                    Stroke(layer, path, ink, 1);
                Fill(layer, path, ink, 1);
                if (!ink.StrokeFirst)
                    Stroke(layer, path, ink, 1);
            });
        else if (fills)
            Fill(canvas, path, ink, opacity);
        else if (strokes)
            Stroke(canvas, path, ink, opacity);
    }

    private void Fill(SKCanvas canvas, SKPath path, in Ink ink, float opacity)
    {
        using var paint = Paint(ink.Fill, path, ink.FillOpacity * opacity);
        canvas.DrawPath(path, paint);
    }

    private void Stroke(SKCanvas canvas, SKPath path, in Ink ink, float opacity)
    {
        using var dashes = ink.Dashes.Length > 0 ? SKPathEffect.CreateDash(ink.Dashes, 0) : null;
        using var paint = Paint(ink.Stroke, path, ink.StrokeOpacity * opacity);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = ink.Width;
        paint.StrokeCap = ink.Cap;
        paint.StrokeJoin = ink.Join;
        paint.StrokeMiter = ink.Miter;
        paint.PathEffect = dashes;
        canvas.DrawPath(path, paint);
    }

    private SKPaint Paint(string colour, SKPath path, float opacity)
    {
        var paint = new SKPaint { IsAntialias = true };
        if (!colour.StartsWith("url(#", StringComparison.Ordinal))
        {
            paint.ColorF = ((SKColorF)Colour(colour)).WithAlpha(opacity);
            return paint;
        }
        var gradient = _gradients[colour[5..^1]];
        var bounds = path.TightBounds;
        var fit = SKMatrix.CreateScaleTranslation(bounds.Width, bounds.Height, bounds.Left, bounds.Top);
        using var shader = gradient.IsRound
            ? SKShader.CreateRadialGradient(
                new(0.5f, 0.5f), 0.5f, gradient.Colours, gradient.Places, SKShaderTileMode.Clamp, fit)
            : SKShader.CreateLinearGradient(default, gradient.To, gradient.Colours, gradient.Places, SKShaderTileMode.Clamp, fit);
        paint.Shader = shader;
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
        return paint;
    }

    private static SKColor Colour(string? text) => SKColor.TryParse(text, out var colour)
        ? colour
        : throw new InvalidDataException($"Neither a colour nor the role of one: {text}");

    private void AddCut()
    {
        var id = _reader.GetAttribute("id")!;
        using var cut = new SKPathBuilder();
        Inside(() =>
        {
            using var path = Path();
            cut.AddPath(path);
        });
        _cuts[id] = cut.Detach();
    }

    private void AddGradient()
    {
        var (id, isRound) = (_reader.GetAttribute("id")!, _reader.LocalName == "radialGradient");
        var to = new SKPoint(Number("x2", 1), Number("y2"));
        var (colours, places) = (new List<SKColor>(), new List<float>());
        Inside(() =>
        {
            var opacity = Number("stop-opacity", 1);
            colours.Add(Colour(_reader.GetAttribute("stop-color")).WithAlpha((byte)MathF.Round(opacity * 255)));
            places.Add(Number("offset"));
        });
        _gradients[id] = new(isRound, to, [.. colours], [.. places]);
    }

    /// <summary>The outline of the element at which the reader is.</summary>
    private SKPath Path()
    {
        if (_reader.LocalName == "path")
            return SKPath.ParseSvgPathData(_reader.GetAttribute("d") ?? "")
                ?? throw new InvalidDataException($"Not a path: {_reader.GetAttribute("d")}");
        using var path = new SKPathBuilder();
        var round = Number("r");
        var (x, y, rx) = (Number("x"), Number("y"), Number("rx", round));
        var ry = Number("ry", rx);
        switch (_reader.LocalName)
        {
            case "circle" or "ellipse":
                path.AddOval(SKRect.Create(Number("cx") - rx, Number("cy") - ry, rx * 2, ry * 2));
                break;
            case "rect" when rx > 0:
                path.AddRoundRect(SKRect.Create(x, y, Number("width"), Number("height")), rx, ry);
                break;
            case "rect":
                path.AddRect(SKRect.Create(x, y, Number("width"), Number("height")));
                break;
            case "line":
                path.MoveTo(Number("x1"), Number("y1"));
                path.LineTo(Number("x2"), Number("y2"));
                break;
            default:
                throw new InvalidDataException($"Drawings have no element {_reader.LocalName}.");
        }
        return path.Detach();
    }

    /// <summary>Moves and cuts the canvas as the element says, and takes over its ink. Returns its opacity.</summary>
    private float Attributes(SKCanvas canvas, ref Ink ink)
    {
        var (opacity, cut) = (1f, "");
        while (_reader.MoveToNextAttribute())
        {
            var value = _reader.Value;
            switch (_reader.LocalName)
            {
                case "transform":
                    canvas.Concat(Transform(value));
                    break;
                case "clip-path":
                    cut = value;
                    break;
                case "opacity":
                    opacity = Number(value.AsSpan());
                    break;
                case "fill":
                    ink = ink with { Fill = value };
                    break;
                case "fill-opacity":
                    ink = ink with { FillOpacity = Number(value.AsSpan()) };
                    break;
                case "fill-rule":
                    ink = ink with { Rule = value == "evenodd" ? SKPathFillType.EvenOdd : SKPathFillType.Winding };
                    break;
                case "stroke":
                    ink = ink with { Stroke = value };
                    break;
                case "stroke-opacity":
                    ink = ink with { StrokeOpacity = Number(value.AsSpan()) };
                    break;
                case "stroke-width":
                    ink = ink with { Width = Number(value.AsSpan()) };
                    break;
                case "stroke-miterlimit":
                    ink = ink with { Miter = Number(value.AsSpan()) };
                    break;
                case "stroke-dasharray":
                    ink = ink with { Dashes = Numbers(value) };
                    break;
                case "stroke-linecap":
                    ink = ink with { Cap = Enum.Parse<SKStrokeCap>(value, ignoreCase: true) };
                    break;
                case "stroke-linejoin":
                    ink = ink with { Join = Enum.Parse<SKStrokeJoin>(value, ignoreCase: true) };
                    break;
                case "paint-order":
                    ink = ink with { StrokeFirst = value == "stroke" };
                    break;
                case "id" or "d" or "x" or "y" or "x1" or "y1" or "x2" or "y2" or "cx" or "cy" or "r" or "rx" or "ry"
                    or "width" or "height":
                    break;
                default:
                    throw new InvalidDataException($"Drawings have no attribute {_reader.LocalName}.");
            }
        }
        _reader.MoveToElement();
        if (cut != "")
            canvas.ClipPath(_cuts[cut[5..^1]], antialias: true);
        return opacity;
    }

    /// <summary>"translate(x y) rotate(degrees x y) scale(x y)" and the like, in any order.</summary>
    private static SKMatrix Transform(string text)
    {
        var all = SKMatrix.Identity;
        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var cut = step.IndexOf('(');
            all = all.PreConcat((step[..cut], Numbers(step[(cut + 1)..])) switch
            {
                ("translate", [var x]) => SKMatrix.CreateTranslation(x, 0),
                ("translate", [var x, var y]) => SKMatrix.CreateTranslation(x, y),
                ("rotate", [var turn]) => SKMatrix.CreateRotationDegrees(turn),
                ("rotate", [var turn, var x, var y]) => SKMatrix.CreateRotationDegrees(turn, x, y),
                ("scale", [var both]) => SKMatrix.CreateScale(both, both),
                ("scale", [var x, var y]) => SKMatrix.CreateScale(x, y),
                ("skewX", [var turn]) => SKMatrix.CreateSkew(MathF.Tan(turn * MathF.PI / 180), 0),
                ("skewY", [var turn]) => SKMatrix.CreateSkew(0, MathF.Tan(turn * MathF.PI / 180)),
                ("matrix", [var a, var b, var c, var d, var x, var y]) => new SKMatrix(a, c, x, b, d, y, 0, 0, 1),
                _ => throw new InvalidDataException($"Drawings can't be moved by {text}."),
            });
        }
        return all;
    }

    private float Number(string attribute, float otherwise = 0) =>
        _reader.GetAttribute(attribute) is { } text ? Number(text.AsSpan()) : otherwise;

    private static float Number(ReadOnlySpan<char> text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static float[] Numbers(string text) =>
        Array.ConvertAll(text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries), word => Number(word.AsSpan()));
}
