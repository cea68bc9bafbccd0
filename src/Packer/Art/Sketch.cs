using System.Text;
using System.Xml.Linq;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Writes one drawing as plain SVG from the parts in content/art. Parts are SVG with colour roles for colours and a few
/// elements of our own for what a pen does and plain SVG cannot (content/art/README.md lists them): every surface gets
/// the same outline, shadow and light, and a person can still edit a part as text. Costs about a millisecond a part.
/// </summary>
internal sealed class Sketch(ArtFolder folder)
{
    private readonly StringBuilder _svg = new(), _gradients = new();
    private int _lastId;

    /// <summary>
    /// How to draw a part: with which colours and pen, and moved in which way, after cutting its lines into so many pieces. What
    /// will be seen mirrored has its letters written backwards.
    /// </summary>
    /// <param name="Shows">Which surfaces and lines to draw, by their middle in the part.</param>
    /// <param name="Breadth">How much of its width a lock of hair has, by its middle in the part.</param>
    public readonly record struct Manner(
        Palette Palette, Bend? Bend = null, float Line = 3, string Scope = "", int Pieces = 1, bool Backwards = false,
        Predicate<SKPoint>? Shows = null, Func<SKPoint, float>? Breadth = null);

    public string ToSvg(float width, float height, string? box = null) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{Pen.Text(width)}\" height=\"{Pen.Text(height)}\" " +
        $"viewBox=\"{box ?? $"0 0 {Pen.Text(width)} {Pen.Text(height)}"}\"><defs>{_gradients}</defs>{_svg}</svg>";

    /// <summary>Plain SVG, as it is.</summary>
    public Sketch Write(string svg)
    {
        _svg.Append(svg);
        return this;
    }

    /// <summary>A part by its place in content/art ("members/hands#open"). Names inside it are kept apart from others'.</summary>
    public Sketch Add(string part, Manner manner) => Add(folder.Part(part), manner with { Scope = $"s{++_lastId}-" });

    /// <summary>All that stands inside an element.</summary>
    public Sketch Add(XElement parent, Manner manner)
    {
        foreach (var child in parent.Elements())
            Element(child, manner);
        return this;
    }

    /// <summary>All surfaces of a part in one colour: a shadow that it throws, or the ground it stands on.</summary>
    public void Silhouette(string part, Manner manner, string fill) =>
        _svg.Append($"<path{Colour("fill", fill, manner)} d=\"{Silhouette(folder.Part(part), manner)}\"/>");

    /// <summary>Draws something that shows only where the surfaces of a part are.</summary>
    public void Within(string part, Manner manner, Action draw) =>
        Clipped($"<path d=\"{Silhouette(folder.Part(part), manner)}\"/>", draw);

    /// <summary>
    /// Draws something without what would lie above a height, within a width to either side: a head of hair under a hat.
    /// </summary>
    /// <param name="cover">Behind the surfaces of this part it is drawn all the same.</param>
    public void Below(float height, float width, Action draw, (string Part, Manner Manner)? cover = null) => Clipped(
        $"<path d=\"M-1000 -1000 H{Pen.Text(-width)} V{Pen.Text(height)} H{Pen.Text(width)} V-1000 H1000 V2000 H-1000 Z\"/>" +
        (cover is var (part, manner) ? $"<path d=\"{Silhouette(folder.Part(part), manner)}\"/>" : ""), draw);

    private void Clipped(string shape, Action draw)
    {
        var id = $"c{++_lastId}";
        _svg.Append($"<clipPath id=\"{id}\">{shape}</clipPath><g clip-path=\"url(#{id})\">");
        draw();
        _svg.Append("</g>");
    }

    private void Element(XElement e, Manner manner)
    {
        if (!Geometry.Shows(e, manner))
            return;
        switch (e.Name.LocalName)
        {
            case "part":
                Include(e, manner);
                break;
            case "lights":
                Add(e, manner with { Palette = new Palette(manner.Palette) { Dim = null } });
                break;
            case "shape":
                Shape(e, manner, "ink");
                break;
            case "weld":
                Weld(e, manner);
                break;
            case "lock":
                Lock(e, manner);
                break;
            case "letters":
                Letters(e, manner);
                break;
            case "limb":
                Surface(e, manner, Geometry.Outline(e, manner), "skin");
                break;
            case "ink":
                using (var line = Geometry.Path(e, manner))
                    Surface(e, manner, Geometry.Ink(e, line, manner.Line), "ink");
                break;
            case "ring":
                using (var line = Geometry.Path(e, manner))
                    Surface(e, manner, Geometry.Ring(e, line), "hair-shine/0.7");
                break;
            case "later" or "metadata" or "title" or "desc":
                break;
            case "path" or "circle" or "ellipse" or "rect" or "line" when manner.Bend is not null:
                string[] shape = ["d", "x", "y", "width", "height", "cx", "cy", "r", "rx", "ry", "x1", "y1", "x2", "y2"];
                _svg.Append($"<path d=\"{Geometry.Outline(e, manner)}\"{Attributes(e, manner, without: shape)}/>");
                break;
            default:
                Copy(e, manner);
                break;
        }
    }

    /// <summary>
    /// &lt;part name x y scale turn&gt;: another part, placed; its attributes of the form role-NAME set colours.
    /// </summary>
    private void Include(XElement e, Manner manner)
    {
        var palette = new Palette(manner.Palette);
        foreach (var a in e.Attributes().Where(a => a.Name.LocalName.StartsWith("role-", StringComparison.Ordinal)))
            palette[a.Name.LocalName[5..]] = manner.Palette.Plain(a.Value);
        string Text(string name, string otherwise) => Geometry.Text(e, name, otherwise);
        _svg.Append($"<g transform=\"translate({Text("x", "0")} {Text("y", "0")}) rotate({Text("turn", "0")}) " +
            $"scale({Text("scale", "1")})\" " +
            $"opacity=\"{Text("opacity", "1")}\">");
        Add(Text("name", ""), manner with { Palette = palette });
        _svg.Append("</g>");
    }

    /// <summary>
    /// &lt;shape d fill line w&gt;: a surface. What stands inside it (shadow, light, pattern) is cut to its edge.
    /// </summary>
    private void Shape(XElement e, Manner manner, string line)
    {
        var outline = Geometry.Outline(e, manner);
        Surface(e, manner, outline, "none");
        if (e.HasElements)
            Clipped($"<path d=\"{outline}\"/>", () => Add(e, manner with { Shows = null }));
        line = Geometry.Text(e, "line", line);
        if (line != "none")
            _svg.Append($"<path d=\"{outline}\" fill=\"none\" stroke-linejoin=\"round\" stroke-linecap=\"round\" " +
                $"stroke=\"{manner.Palette.Resolve(line)}\" stroke-width=\"{Geometry.Text(e, "w", Pen.Text(manner.Line))}\"/>");
    }

    /// <summary>
    /// &lt;weld line w join&gt;: surfaces that belong together get one outline around them all and none between.
    /// </summary>
    private void Weld(XElement e, Manner manner)
    {
        var line = manner.Palette.Resolve(Geometry.Text(e, "line", "ink"));
        _svg.Append(
            $"<path fill=\"{line}\" stroke=\"{line}\" stroke-width=\"{Pen.Text(Geometry.Number(e, "w", manner.Line) * 2)}\" " +
            $"stroke-miterlimit=\"8\" stroke-linejoin=\"{Geometry.Text(e, "join", "round")}\" d=\"{Silhouette(e, manner)}\"/>");
        Welded(e, manner);
    }

    private void Welded(XElement parent, Manner manner)
    {
        foreach (var child in parent.Elements())
            if (child.Name.LocalName == "shape" && Geometry.Shows(child, manner))
                Shape(child, manner, "none");
            else if (child.Name.LocalName == "part")
                Welded(folder.Part(Geometry.Text(child, "name", "")), manner);
            else
                Element(child, manner);
    }

    /// <summary>
    /// The outlines of all surfaces in one path. They run the same way round, so that none cuts a hole into another.
    /// </summary>
    private string Silhouette(XElement parent, Manner manner)
    {
        var data = new StringBuilder();
        foreach (var child in parent.Elements().Where(e => Geometry.Shows(e, manner)))
            data.Append(child.Name.LocalName switch
            {
                "shape" or "lock" or "limb" or "path" => Geometry.Outline(child, manner),
                "weld" or "g" => Silhouette(child, manner),
                "part" => Silhouette(folder.Part(Geometry.Text(child, "name", "")), manner),
                _ => "",
            });
        return data.ToString();
    }

    /// <summary>
    /// &lt;lock d w root belly tip shade from&gt;: a lock of hair around its middle line, from the root to the tip. Shadow and
    /// edge lines come out softly below the root, so that locks grow out of one head of hair.
    /// </summary>
    private void Lock(XElement e, Manner manner)
    {
        using var spine = Geometry.Path(e, manner);
        var half = Geometry.LockWidth(e, manner);
        Surface(e, manner, Pen.Band(spine, half, half), "hair");

        var fill = Geometry.Text(e, "fill", "hair");
        var from = Geometry.Number(e, "from", 0.3f);
        float Out(float t) => Math.Clamp((t - from) / 0.3f, 0, 1);
        float Near(float t) => half(t) * (1 - Out(t) * (1.15f - 0.35f * t));
        float Far(float t) => -Near(t);
        var shade = Geometry.Text(e, "shade", "right");
        if (shade != "none")
            _svg.Append($"<path fill=\"{manner.Palette.Resolve(fill + "-dark")}\" opacity=\".75\" d=\"" +
                (shade == "left" ? Pen.Band(spine, half, Far) : Pen.Band(spine, Far, half)) + "\"/>");

        float Thin(float t) => manner.Line * 0.4f * Out(t) * (0.5f + 0.5f * t);
        float Outside(float t) => half(t) + Thin(t);
        float Inside(float t) => -half(t) + Thin(t);
        _svg.Append($"<path fill=\"{manner.Palette.Resolve(fill + "-line")}\" " +
            $"d=\"{Pen.Band(spine, Outside, Inside)}{Pen.Band(spine, Inside, Outside)}\"/>");
    }

    /// <summary>
    /// &lt;letters x y size anchor slant fill round edge edge-w&gt;: words; round makes them plump, edge rims them.
    /// </summary>
    private void Letters(XElement e, Manner manner)
    {
        var (outline, width) = Lettering.Outline(e.Value, Geometry.Number(e, "size", 20), Geometry.Number(e, "spacing", 0));
        using (outline)
        {
            var x = Geometry.Number(e, "x", 0)
                - width * Geometry.Text(e, "anchor", "middle") switch { "start" => 0, "end" => 1, _ => 0.5f };
            var slant = MathF.Tan(Geometry.Number(e, "slant", 0) * MathF.PI / 180);
            var place = SKMatrix.CreateTranslation(x, Geometry.Number(e, "y", 0)).PreConcat(SKMatrix.CreateSkew(slant, 0));
            if (manner.Backwards)
                place = SKMatrix.CreateScale(-1, 1, x + width / 2, 0).PreConcat(place);
            using var placed = Pen.Bent(outline, p => manner.Bend is null ? place.MapPoint(p) : manner.Bend(place.MapPoint(p)));
            var data = Pen.Data(placed);
            var round = Geometry.Number(e, "round", 0);
            if (e.Attribute("edge") is { } edge)
                Plump(data, Colour("fill", edge.Value, manner) + Colour("stroke", edge.Value, manner),
                    Geometry.Number(e, "edge-w", 4) + round);
            var fill = Colour("fill", Geometry.Text(e, "fill", "ink"), manner);
            Plump(data, fill + fill.Replace("fill", "stroke", StringComparison.Ordinal), round);
        }
    }

    private void Plump(string data, string colours, float width) =>
        _svg.Append($"<path d=\"{data}\"{colours} stroke-linejoin=\"round\" stroke-width=\"{Pen.Text(width)}\"/>");

    /// <summary>A surface in the element's own fill, or in another if it has none.</summary>
    private void Surface(XElement e, Manner manner, string outline, string fill) =>
        _svg.Append($"<path d=\"{outline}\"{Colour("fill", Geometry.Text(e, "fill", fill), manner)} " +
            $"opacity=\"{Geometry.Text(e, "opacity", "1")}\"/>");

    /// <summary>Any other element of SVG, with its colours replaced.</summary>
    private void Copy(XElement e, Manner manner)
    {
        _svg.Append($"<{e.Name.LocalName}{Attributes(e, manner, [])}>");
        Add(e, manner);
        _svg.Append($"</{e.Name.LocalName}>");
    }

    private string Attributes(XElement e, Manner manner, ReadOnlySpan<string> without)
    {
        var text = new StringBuilder();
        foreach (var a in e.Attributes().Where(a => !a.IsNamespaceDeclaration))
            if (!without.Contains(a.Name.LocalName))
                text.Append(a.Name.LocalName switch
                {
                    "fill" or "stroke" or "stop-color" => Colour(a.Name.LocalName, a.Value, manner),
                    "id" => $" id=\"{manner.Scope}{a.Value}\"",
                    "clip-path" or "mask" or "filter" =>
                        $" {a.Name.LocalName}=\"{a.Value.Replace("url(#", "url(#" + manner.Scope, StringComparison.Ordinal)}\"",
                    _ => $" {a.Name.LocalName}=\"{a.Value}\"",
                });
        return text.ToString();
    }

    /// <summary>
    /// An attribute with a colour role, "role/0.5" for one that lets half through, or a gradient in words: "down A B C" from
    /// top to bottom, "right A B" from left to right, "slant A B" to the lower right corner, "round A B" from the middle.
    /// </summary>
    private string Colour(string attribute, string value, Manner manner)
    {
        var words = value.Split(' ');
        if (words.Length < 3)
        {
            var (colour, through) = Role(value, manner.Palette);
            return $" {attribute}=\"{colour}\""
                + (through == "1" ? "" : $" {attribute.Replace("-color", "")}-opacity=\"{through}\"");
        }
        var id = $"g{++_lastId}";
        var (kind, way) = words[0] switch
        {
            "down" => ("linear", "x1=\"0\" y1=\"0\" x2=\"0\" y2=\"1\""),
            "right" => ("linear", "x1=\"0\" y1=\"0\" x2=\"1\" y2=\"0\""),
            "slant" => ("linear", "x1=\"0\" y1=\"0\" x2=\"1\" y2=\"1\""),
            "round" => ("radial", ""),
            _ => throw new InvalidDataException($"No colour: {value}"),
        };
        _gradients.Append($"<{kind}Gradient id=\"{id}\" {way}>");
        for (var i = 1; i < words.Length; i++)
        {
            var (colour, through) = Role(words[i], manner.Palette);
            _gradients.Append($"<stop offset=\"{Pen.Text((i - 1f) / (words.Length - 2))}\" stop-color=\"{colour}\" " +
                $"stop-opacity=\"{through}\"/>");
        }
        _gradients.Append($"</{kind}Gradient>");
        return $" {attribute}=\"url(#{id})\"";
    }

    private static (string Colour, string Through) Role(string word, Palette palette)
    {
        var cut = word.IndexOf('/');
        return cut < 0 ? (palette.Resolve(word), "1") : (palette.Resolve(word[..cut]), word[(cut + 1)..]);
    }
}
