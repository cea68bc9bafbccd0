using System.Globalization;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The colours of a drawing by role. Art names a role ("wine", "hair", "cloth-a") in place of a colour, and may ask for
/// a shade of it: "hair-dark" and "hair-deep" fall into the same violet shadow everywhere, "hair-light" and "hair-pale"
/// turn to warm white, "hair-line" is the thin pen for lines inside a surface.
/// </summary>
public sealed class Palette
{
    private readonly Dictionary<string, string> _colours = [];

    private string[] _lit = [];

    public Palette(Palette? basis = null)
    {
        if (basis is null)
            return;
        foreach (var (role, colour) in basis._colours)
            _colours[role] = colour;
        (Dim, _lit) = (basis.Dim, basis._lit);
    }

    /// <summary>What all colours are multiplied by, as at night, except those that shine or were chosen for the hour.</summary>
    public string? Dim { get; init; }

    /// <summary>The roles that <see cref="Dim"/> leaves alone, by how they begin.</summary>
    public string[] Lit { init => _lit = value; }

    public string this[string role]
    {
        set => _colours[role] = value;
    }

    /// <summary>Reads lines of the form "role #rrggbb". A role may also name another one ("edge brass").</summary>
    public static Palette FromText(string text)
    {
        var palette = new Palette();
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = line.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length >= 2 && words[0] != "#")
                palette[words[0]] = words[1];
        }
        return palette;
    }

    /// <summary>The colour of a role or of a shade of it as one sees it; a text that names none comes back as it is.</summary>
    public string Resolve(string name)
    {
        var colour = Plain(name);
        if (Dim is null || colour.Length != 7 || colour[0] != '#'
            || _lit.Any(role => name.StartsWith(role, StringComparison.Ordinal)))
            return colour;
        var (red, green, blue) = Split(Dim);
        return Multiply(colour, red / 255, green / 255, blue / 255);
    }

    /// <summary>The same in plain daylight.</summary>
    public string Plain(string name)
    {
        if (_colours.TryGetValue(name, out var colour))
            return colour == name || colour.StartsWith('#') ? colour : Plain(colour);
        var cut = name.LastIndexOf('-');
        if (cut < 0)
            return name;
        var whole = Plain(name[..cut]);
        if (whole == "none")
            return whole;
        return whole.Length == 7 && whole[0] == '#' ? Shade(whole, name[(cut + 1)..]) ?? name : name;
    }

    private static string? Shade(string colour, string shade) => shade switch
    {
        "dark" => Shadow(colour, 0.80, 8, 0.07),
        "deep" => Shadow(colour, 0.58, 16, 0.12),
        "line" => Mix(Shadow(colour, 0.40, 24, 0.1), "#4b2a34", 0.3),
        "light" => Mix(colour, "#fff3dc", 0.30),
        "pale" => Mix(colour, "#fffaf0", 0.62),
        _ => null,
    };

    /// <summary>
    /// A shadow is darker and fuller, and its hue leans towards violet by the shorter way round. White cloth has no hue of
    /// its own to deepen: its shadows are a cool grey.
    /// </summary>
    private static string Shadow(string colour, double light, double lean, double violet)
    {
        var (r, g, b) = Split(colour);
        new SKColor((byte)r, (byte)g, (byte)b).ToHsl(out var h, out var s, out var l);
        var way = (270 - h + 540) % 360 - 180;
        h = (float)((h + Math.Clamp(way, -lean, lean) + 360) % 360);
        var dark = SKColor.FromHsl(h, Math.Min(100, s * 0.96f), (float)(l * light));
        var full = Mix(Join(dark.Red, dark.Green, dark.Blue), "#5b3a78", violet);
        var pale = Mix(Join(r * (light + 1) / 2, g * (light + 1) / 2, b * (light + 1) / 2), "#a58fc4", 0.24 + violet);
        return Mix(full, pale, Math.Clamp((l - 74) / 18, 0, 1));
    }

    public static string Mix(string a, string b, double t)
    {
        var (ar, ag, ab) = Split(a);
        var (br, bg, bb) = Split(b);
        return Join(ar + (br - ar) * t, ag + (bg - ag) * t, ab + (bb - ab) * t);
    }

    public static string Multiply(string colour, double red, double green, double blue)
    {
        var (r, g, b) = Split(colour);
        return Join(r * red, g * green, b * blue);
    }

    private static (double, double, double) Split(string colour)
    {
        var value = int.Parse(colour.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return (value >> 16, (value >> 8) & 255, value & 255);
    }

    private static string Join(double r, double g, double b) =>
        $"#{(int)Math.Round(r):x2}{(int)Math.Round(g):x2}{(int)Math.Round(b):x2}";
}
