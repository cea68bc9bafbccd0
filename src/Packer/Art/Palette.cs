using System.Globalization;

namespace K7.Packer.Art;

/// <summary>
/// The colours of a drawing by role. Art names a role ("wine", "hair", "cloth-a") in place of a colour, and may ask for
/// a shade of it: "hair-dark" and "hair-deep" fall into the same violet shadow everywhere, "hair-light" and "hair-pale"
/// turn to warm white, "hair-line" is the thin pen for lines inside a surface.
/// </summary>
public sealed class Palette
{
    readonly Dictionary<string, string> _colours = [];

    public Palette(Palette? basis = null)
    {
        if (basis is not null)
            foreach (var (role, colour) in basis._colours)
                _colours[role] = colour;
    }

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

    /// <summary>The colour of a role or of a shade of it; a text that names none comes back as it is.</summary>
    public string Resolve(string name)
    {
        if (_colours.TryGetValue(name, out var colour))
            return colour == name || colour.StartsWith('#') ? colour : Resolve(colour);
        var cut = name.LastIndexOf('-');
        if (cut < 0)
            return name;
        var whole = Resolve(name[..cut]);
        return whole.Length == 7 && whole[0] == '#' ? Shade(whole, name[(cut + 1)..]) ?? name : name;
    }

    static string? Shade(string colour, string shade) => shade switch
    {
        "dark" => Multiply(colour, 0.82, 0.70, 0.80),
        "deep" => Multiply(colour, 0.60, 0.46, 0.60),
        "line" => Mix(Multiply(colour, 0.50, 0.36, 0.46), "#4b2a34", 0.35),
        "light" => Mix(colour, "#fff3dc", 0.30),
        "pale" => Mix(colour, "#fffaf0", 0.62),
        _ => null,
    };

    public static string Mix(string a, string b, double t)
    {
        var (ar, ag, ab) = Split(a);
        var (br, bg, bb) = Split(b);
        return Join(ar + (br - ar) * t, ag + (bg - ag) * t, ab + (bb - ab) * t);
    }

    static string Multiply(string colour, double red, double green, double blue)
    {
        var (r, g, b) = Split(colour);
        return Join(r * red, g * green, b * blue);
    }

    static (double, double, double) Split(string colour)
    {
        var value = int.Parse(colour.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return (value >> 16, (value >> 8) & 255, value & 255);
    }

    static string Join(double r, double g, double b) => $"#{(int)Math.Round(r):x2}{(int)Math.Round(g):x2}{(int)Math.Round(b):x2}";
}
