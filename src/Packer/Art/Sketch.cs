using System.Globalization;
using System.Text;
using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Writes one drawing as plain SVG from the parts in content/art. Parts are SVG with colour roles for colours and a few
/// elements of our own for what a pen does and plain SVG cannot (content/art/README.md lists them): every surface gets
/// the same outline, shadow and light, and a person can still edit a part as text. Costs about a millisecond a part.
/// </summary>
sealed class Sketch(ArtFolder folder)
{
    readonly StringBuilder _svg = new();
    int _lastId;

    /// <summary>How to draw a part: with which colours and pen, and moved in which way.</summary>
    public readonly record struct Manner(Palette Palette, Bend? Bend = null, float Line = 3, string Scope = "");

    public string ToSvg(float width, float height, string? box = null) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{Pen.Text(width)}\" height=\"{Pen.Text(height)}\" " +
        $"viewBox=\"{box ?? $"0 0 {Pen.Text(width)} {Pen.Text(height)}"}\">{_svg}</svg>";

    /// <summary>Plain SVG, as it is.</summary>
    public Sketch Write(string svg)
    {
        _svg.Append(svg);
        return this;
    }

    /// <summary>A part by its place in content/art ("members/hands#open"), with its own names kept apart from others'.</summary>
    public void Add(string part, Manner manner) => Children(folder.Part(part), manner with { Scope = $"s{++_lastId}-" });

    /// <summary>Like <see cref="Add"/>, in a row of writing.</summary>
    public Sketch Part(string part, Manner manner)
    {
        Add(part, manner);
        return this;
    }

    /// <summary>All surfaces of a part in one colour: a shadow that it throws, or the ground it stands on.</summary>
    public void Silhouette(string part, Manner manner, string fill)
    {
        var paint = Paint(fill, manner, out var through);
        _svg.Append($"<path fill=\"{paint}\"{through} d=\"{Silhouette(folder.Part(part), manner)}\"/>");
    }

    /// <summary>Draws something that shows only where the surfaces of a part are.</summary>
    public void Within(string part, Manner manner, Action draw)
    {
        var id = $"w{++_lastId}";
        _svg.Append($"<clipPath id=\"{id}\"><path d=\"{Silhouette(folder.Part(part), manner)}\"/></clipPath><g clip-path=\"url(#{id})\">");
        draw();
        _svg.Append("</g>");
    }

    /// <summary>Draws something without what would lie above a height: a head of hair under a hat.</summary>
    public void Below(float height, Action draw)
    {
        var id = $"w{++_lastId}";
        _svg.Append($"<clipPath id=\"{id}\"><rect x=\"-1000\" y=\"{Pen.Text(height)}\" width=\"2000\" height=\"2000\"/></clipPath><g clip-path=\"url(#{id})\">");
        draw();
        _svg.Append("</g>");
    }

    public void Children(XElement parent, Manner manner)
    {
        foreach (var child in parent.Elements())
            Element(child, manner);
    }

    void Element(XElement e, Manner manner)
    {
        switch (e.Name.LocalName)
        {
            case "part": Include(e, manner); break;
            case "shape": Shape(e, manner); break;
            case "weld": Weld(e, manner); break;
            case "ink": Ink(e, manner); break;
            case "lock": Lock(e, manner); break;
            case "limb": Plain("path", Limb(e, manner), e, manner); break;
            case "ring": Ring(e, manner); break;
            case "letters": Letters(e, manner); break;
            case "later" or "metadata" or "title" or "desc": break;
            default: Copy(e, manner); break;
        }
    }

    /// <summary>&lt;part name x y scale turn&gt;: another part, placed; its attributes of the form role-NAME set colours.</summary>
    void Include(XElement e, Manner manner)
    {
        var palette = manner.Palette;
        if (e.Attributes().Any(a => a.Name.LocalName.StartsWith("role-", StringComparison.Ordinal)))
        {
            palette = new Palette(palette);
            foreach (var a in e.Attributes().Where(a => a.Name.LocalName.StartsWith("role-", StringComparison.Ordinal)))
                palette[a.Name.LocalName[5..]] = manner.Palette.Resolve(a.Value);
        }
        _svg.Append($"<g transform=\"translate({Value(e, "x", "0")} {Value(e, "y", "0")}) rotate({Value(e, "turn", "0")}) " +
            $"scale({Value(e, "scale", "1")})\"");
        Attributes(e, manner, "opacity");
        _svg.Append('>');
        Add(Value(e, "name", ""), manner with { Palette = palette });
        _svg.Append("</g>");
    }

    /// <summary>&lt;shape d fill line w&gt;: a surface. What stands inside it (shadow, light, pattern) is cut to its edge.</summary>
    void Shape(XElement e, Manner manner, bool welded = false)
    {
        var outline = Outline(e, manner);
        Plain("path", outline, e, manner, "fill", "opacity");
        if (e.HasElements)
        {
            var id = $"{++_lastId}";
            _svg.Append($"<clipPath id=\"c{id}\"><path d=\"{outline}\"/></clipPath><g clip-path=\"url(#c{id})\">");
            Children(e, manner);
            _svg.Append("</g>");
        }
        var line = Value(e, "line", welded ? "none" : "ink");
        if (line == "none")
            return;
        _svg.Append($"<path d=\"{outline}\" fill=\"none\" stroke-linejoin=\"round\" stroke-linecap=\"round\" " +
            $"stroke=\"{manner.Palette.Resolve(line)}\" stroke-width=\"{Value(e, "w", Pen.Text(manner.Line))}\"/>");
    }

    /// <summary>&lt;weld line w&gt;: surfaces that belong together get one outline around them all and none between.</summary>
    void Weld(XElement e, Manner manner)
    {
        var width = Number(e, "w", manner.Line);
        var line = manner.Palette.Resolve(Value(e, "line", "ink"));
        _svg.Append($"<path fill=\"{line}\" stroke=\"{line}\" stroke-width=\"{Pen.Text(width * 2)}\" stroke-miterlimit=\"8\" " +
            $"stroke-linejoin=\"{Value(e, "join", "round")}\" d=\"{Silhouette(e, manner)}\"/>");
        Welded(e, manner);
    }

    void Welded(XElement parent, Manner manner)
    {
        foreach (var child in parent.Elements())
            if (child.Name.LocalName == "shape")
                Shape(child, manner, welded: true);
            else if (child.Name.LocalName == "part")
                Welded(folder.Part(Value(child, "name", "")), manner);
            else
                Element(child, manner);
    }

    /// <summary>The outlines of all surfaces in one path. They run the same way round, so that none cuts a hole into another.</summary>
    string Silhouette(XElement parent, Manner manner)
    {
        var data = new StringBuilder();
        foreach (var child in parent.Elements())
            data.Append(child.Name.LocalName switch
            {
                "shape" or "lock" or "limb" or "path" => Outline(child, manner),
                "weld" or "g" => Silhouette(child, manner),
                "part" => Silhouette(folder.Part(Value(child, "name", "")), manner),
                _ => "",
            });
        return data.ToString();
    }

    /// <summary>&lt;ink d w taper fill&gt;: a pen line that gets thin at its start ("in"), its end ("out") or "both".</summary>
    void Ink(XElement e, Manner manner)
    {
        var half = Number(e, "w", manner.Line) / 2;
        var taper = Value(e, "taper", "both");
        var (thinStart, thinEnd) = (taper is "in" or "both", taper is "out" or "both");
        float Half(float t)
        {
            var a = thinStart ? MathF.Sin(MathF.Min(t / 0.55f, 1) * MathF.PI / 2) : 1;
            var b = thinEnd ? MathF.Sin(MathF.Min((1 - t) / 0.55f, 1) * MathF.PI / 2) : 1;
            return half * MathF.Max(MathF.Min(a, b), 0.06f);
        }
        using var spine = Path(e, manner);
        Plain("path", Pen.Band(spine, Half, Half, roundEnds: true), e, manner, "fill=ink", "opacity");
    }

    /// <summary>
    /// &lt;lock d w root belly tip shade from&gt;: a lock of hair around its middle line, from the root to the tip. Shadow and
    /// edge lines come out softly below the root, so that locks grow out of one head of hair.
    /// </summary>
    void Lock(XElement e, Manner manner)
    {
        using var spine = Path(e, manner);
        var half = LockWidth(e);
        var fill = Value(e, "fill", "hair");
        Plain("path", Pen.Band(spine, half, half), e, manner, "fill=hair", "opacity");
        var from = Number(e, "from", 0.3f);
        float Out(float t) => Math.Clamp((t - from) / 0.3f, 0, 1);
        var shade = Value(e, "shade", "right");
        if (shade != "none")
        {
            float Inner(float t) => half(t) * (1 - Out(t) * (1.15f - 0.35f * t));
            float Outer(float t) => -Inner(t);
            var side = shade == "left" ? Pen.Band(spine, half, Outer) : Pen.Band(spine, Outer, half);
            _svg.Append($"<path d=\"{side}\" fill=\"{manner.Palette.Resolve(fill + "-dark")}\" opacity=\"{Value(e, "depth", ".75")}\"/>");
        }
        var line = Value(e, "line", fill + "-line");
        if (line == "none")
            return;
        var pen = Number(e, "pen", manner.Line * 0.4f);
        float Thin(float t) => pen * Out(t) * (0.5f + 0.5f * t);
        _svg.Append($"<path fill=\"{manner.Palette.Resolve(line)}\" d=\"" +
            Pen.Band(spine, t => half(t) + Thin(t), t => -half(t) + Thin(t)) +
            Pen.Band(spine, t => -half(t) + Thin(t), t => half(t) + Thin(t)) + "\"/>");
    }

    /// <summary>
    /// &lt;ring d w teeth&gt;: the light on a head of hair, a band along a curve with an uneven lower edge where it runs over the
    /// locks.
    /// </summary>
    void Ring(XElement e, Manner manner)
    {
        using var spine = Path(e, manner);
        var (width, teeth) = (Number(e, "w", 14), Number(e, "teeth", 9));
        float Ends(float t) => MathF.Pow(MathF.Sin(MathF.PI * Math.Clamp(t, 0.001f, 0.999f)), 0.6f);
        float Lower(float t)
        {
            var place = (t + 0.03f * MathF.Sin(t * 17)) * teeth;
            var tooth = MathF.Floor(place);
            var length = 0.3f + 0.7f * MathF.Abs(MathF.Sin(tooth * 2.4f + 1));
            return width * Ends(t) * (0.12f + length * MathF.Pow(MathF.Sin((place - tooth) * MathF.PI), 1.4f));
        }
        Plain("path", Pen.Band(spine, t => width * 0.35f * Ends(t), Lower, steps: 96), e, manner, "fill=hair-shine", "opacity=.7");
    }

    static Func<float, float> LockWidth(XElement e)
    {
        var half = Number(e, "w", 20) / 2;
        var (root, belly, tip) = (Number(e, "root", 0.55f), Number(e, "belly", 0.35f), Number(e, "tip", 0));
        return t => half * (t < belly
            ? root + (1 - root) * MathF.Sin(t / belly * MathF.PI / 2)
            : tip + (1 - tip) * MathF.Pow(MathF.Max(0, MathF.Cos((t - belly) / (1 - belly) * MathF.PI / 2)), 1.15f));
    }

    /// <summary>&lt;limb d w="14 12 9"&gt;: a round-ended tube whose width runs through the given numbers.</summary>
    static string Limb(XElement e, SKPath spine)
    {
        var widths = Value(e, "w", "10").Split(' ').Select(w => float.Parse(w, CultureInfo.InvariantCulture) / 2).ToArray();
        float Half(float t)
        {
            var place = t * (widths.Length - 1);
            var i = Math.Min((int)place, widths.Length - 2);
            if (i < 0)
                return widths[0];
            var u = place - i;
            return widths[i] + (widths[i + 1] - widths[i]) * u * u * (3 - 2 * u);
        }
        return Pen.Band(spine, Half, Half, roundEnds: true);
    }

    string Limb(XElement e, Manner manner)
    {
        using var spine = Path(e, manner);
        return Limb(e, spine);
    }

    /// <summary>&lt;letters x y size anchor fill round edge edge-w&gt;: words as outlines; round makes them plump, edge rims them.</summary>
    void Letters(XElement e, Manner manner)
    {
        var (outline, width) = Lettering.Outline(e.Value, Number(e, "size", 20), Number(e, "spacing", 0));
        using (outline)
        {
            var x = Number(e, "x", 0) - width * Value(e, "anchor", "middle") switch { "start" => 0, "end" => 1, _ => 0.5f };
            var slant = MathF.Tan(Number(e, "slant", 0) * MathF.PI / 180);
            using var placed = new SKPath(outline);
            placed.Transform(SKMatrix.CreateTranslation(x, Number(e, "y", 0)).PreConcat(SKMatrix.CreateSkew(slant, 0)));
            using var bent = manner.Bend is null ? new SKPath(placed) : Pen.Bent(placed, manner.Bend);
            var data = Pen.Data(bent);
            var round = Number(e, "round", 0);
            if (e.Attribute("edge") is { } edge)
                _svg.Append($"<path d=\"{data}\" fill=\"{manner.Palette.Resolve(edge.Value)}\" stroke=\"{manner.Palette.Resolve(edge.Value)}\" " +
                    $"stroke-linejoin=\"round\" stroke-width=\"{Pen.Text(Number(e, "edge-w", 4) + round)}\"/>");
            var fill = Paint(Value(e, "fill", "ink"), manner, out var opacity);
            _svg.Append($"<path d=\"{data}\" fill=\"{fill}\"{opacity}");
            if (round > 0)
                _svg.Append($" stroke=\"{fill}\" stroke-linejoin=\"round\" stroke-width=\"{Pen.Text(round)}\"");
            _svg.Append("/>");
        }
    }

    /// <summary>Any element of plain SVG: its colours replaced, its points moved when the drawing bends.</summary>
    void Copy(XElement e, Manner manner)
    {
        var name = e.Name.LocalName;
        if (manner.Bend is not null && name is "path" or "circle" or "ellipse" or "rect" or "line")
        {
            Plain("path", Outline(e, manner), e, manner);
            return;
        }
        var attributes = new StringBuilder();
        foreach (var a in e.Attributes().Where(a => !a.IsNamespaceDeclaration))
            attributes.Append(Attribute(a.Name.LocalName, a.Value, manner));
        _svg.Append('<').Append(name).Append(attributes);
        if (!e.HasElements)
        {
            _svg.Append("/>");
            return;
        }
        _svg.Append('>');
        Children(e, manner);
        _svg.Append("</").Append(name).Append('>');
    }

    static readonly string[] Geometry = ["d", "x", "y", "width", "height", "cx", "cy", "r", "rx", "ry", "x1", "y1", "x2", "y2"];

    /// <summary>Writes a path with the attributes asked for ("fill=ink" gives a default), or with all but the geometry.</summary>
    void Plain(string name, string data, XElement e, Manner manner, params ReadOnlySpan<string> only)
    {
        var attributes = new StringBuilder();
        foreach (var wanted in only)
        {
            var cut = wanted.IndexOf('=');
            var key = cut < 0 ? wanted : wanted[..cut];
            if ((e.Attribute(key)?.Value ?? (cut < 0 ? null : wanted[(cut + 1)..])) is { } value)
                attributes.Append(Attribute(key, value, manner));
        }
        if (only.IsEmpty)
            foreach (var a in e.Attributes().Where(a => !Geometry.Contains(a.Name.LocalName) && !(name == "path" && a.Name.LocalName == "w")))
                attributes.Append(Attribute(a.Name.LocalName, a.Value, manner));
        _svg.Append($"<{name} d=\"{data}\"{attributes}/>");
    }

    void Attributes(XElement e, Manner manner, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            if (e.Attribute(name) is { } a)
                _svg.Append(Attribute(name, a.Value, manner));
    }

    string Attribute(string name, string value, Manner manner)
    {
        switch (name)
        {
            case "fill" or "stroke" or "stop-color" or "flood-color":
                var paint = Paint(value, manner, out var opacity);
                return $" {name}=\"{paint}\"{opacity.Replace("fill-", name == "fill" ? "fill-" : name.Split('-')[0] + "-")}";
            case "id":
                return $" id=\"{manner.Scope}{value}\"";
            case "href":
                return $" href=\"#{manner.Scope}{value.TrimStart('#')}\"";
            case "clip-path" or "mask" or "filter":
                return $" {name}=\"{value.Replace("url(#", "url(#" + manner.Scope)}\"";
            default:
                return $" {name}=\"{value}\"";
        }
    }

    /// <summary>
    /// A colour role, "role/0.5" for one that lets half through, or a gradient in words: "down A B C" from top to bottom,
    /// "right A B" from left to right, "slant A B" to the lower right corner, "round A B" from the middle outwards.
    /// </summary>
    string Paint(string value, Manner manner, out string opacity)
    {
        opacity = "";
        if (value.StartsWith("url(#", StringComparison.Ordinal))
            return "url(#" + manner.Scope + value[5..];
        var words = value.Split(' ');
        if (words.Length < 3)
        {
            var (colour, through) = Colour(value, manner.Palette);
            if (through is not null)
                opacity = $" fill-opacity=\"{through}\"";
            return colour;
        }
        var id = $"g{++_lastId}";
        var end = words[0] switch { "down" => "x2=\"0\" y2=\"1\"", "right" => "x2=\"1\" y2=\"0\"", _ => "x2=\"1\" y2=\"1\"" };
        var kind = words[0] == "round" ? "radialGradient" : "linearGradient";
        _svg.Append($"<{kind} id=\"{id}\" {(words[0] == "round" ? "" : "x1=\"0\" y1=\"0\" " + end)}>");
        for (var i = 1; i < words.Length; i++)
        {
            var (colour, through) = Colour(words[i], manner.Palette);
            _svg.Append($"<stop offset=\"{Pen.Text((i - 1f) / (words.Length - 2))}\" stop-color=\"{colour}\" stop-opacity=\"{through ?? "1"}\"/>");
        }
        _svg.Append($"</{kind}>");
        return $"url(#{id})";
    }

    static (string Colour, string? Through) Colour(string word, Palette palette)
    {
        var cut = word.IndexOf('/');
        return cut < 0 ? (palette.Resolve(word), null) : (palette.Resolve(word[..cut]), word[(cut + 1)..]);
    }

    /// <summary>The edge of an element as path data, in its final place.</summary>
    string Outline(XElement e, Manner manner)
    {
        using var path = Path(e, manner);
        switch (e.Name.LocalName)
        {
            case "lock":
                var half = LockWidth(e);
                return Pen.Band(path, half, half);
            case "limb":
                return Limb(e, path);
            default:
                return manner.Bend is null && e.Attribute("d") is { } d ? d.Value : Pen.Data(path);
        }
    }

    static SKPath Path(XElement e, Manner manner)
    {
        var path = Path(e);
        if (manner.Bend is null)
            return path;
        using (path)
            return Pen.Bent(path, manner.Bend);
    }

    static SKPath Path(XElement e)
    {
        if (e.Attribute("d") is { } d)
            return SKPath.ParseSvgPathData(d.Value) ?? throw new InvalidDataException($"Not a path: {d.Value}");
        var path = new SKPathBuilder();
        var (cx, cy) = (Number(e, "cx", 0), Number(e, "cy", 0));
        var (x, y) = (Number(e, "x", 0), Number(e, "y", 0));
        switch (e.Name.LocalName)
        {
            case "circle":
                path.AddCircle(cx, cy, Number(e, "r", 0), SKPathDirection.Clockwise);
                break;
            case "ellipse":
                var (rx, ry) = (Number(e, "rx", 0), Number(e, "ry", 0));
                path.AddOval(new SKRect(cx - rx, cy - ry, cx + rx, cy + ry), SKPathDirection.Clockwise);
                break;
            case "line":
                path.MoveTo(Number(e, "x1", 0), Number(e, "y1", 0));
                path.LineTo(Number(e, "x2", 0), Number(e, "y2", 0));
                break;
            default:
                var round = Number(e, "rx", 0);
                path.AddRoundRect(new SKRect(x, y, x + Number(e, "width", 0), y + Number(e, "height", 0)), round, round, SKPathDirection.Clockwise);
                break;
        }
        return path.Detach();
    }

    static string Value(XElement e, string name, string otherwise) => e.Attribute(name)?.Value ?? otherwise;

    static float Number(XElement e, string name, float otherwise) =>
        e.Attribute(name) is { } a ? float.Parse(a.Value, CultureInfo.InvariantCulture) : otherwise;
}
