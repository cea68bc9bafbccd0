using K7.Engine.Graphics;
using K7.Engine.Scene;

namespace K7.Engine.Text;

/// <summary>
/// What a colour code is printed in. Light letters stand on a dark ground and dark ones on a light, so a text's own colour
/// tells which of the two tones can be read there.
/// </summary>
public readonly record struct Ink(Color Code, Color OnLight, Color OnDark)
{
    private static readonly PerGame<Ink[]> Known = new(() => []);

    /// <summary>The codes that have an ink; any other is printed as it is written.</summary>
    public static Ink[] All { get => Known.Value; set => Known.Value = value; }

    /// <param name="own">The colour of the text where no code holds.</param>
    public static Color For(Color code, Color own)
    {
        foreach (ref readonly var ink in All.AsSpan())
            if (ink.Code == code.WithAlpha(1))
                return (own.R + own.G + own.B > 2.2f ? ink.OnDark : ink.OnLight).WithAlpha(code.A);
        return code;
    }
}
