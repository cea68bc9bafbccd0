using System.Globalization;
using K7.Engine.Text;

namespace K7.Game;

/// <summary>
/// How values come into a text. Numbers have their thousands set apart, and a text can choose its word by a count:
/// "{0} more {0:act|acts}". Every other place is filled as usual.
/// </summary>
internal sealed class Plurals : IFormatProvider, ICustomFormatter
{
    public static Plurals Instance { get; } = new();

    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

    public string Format(string? format, object? arg, IFormatProvider? formatProvider) => format?.Split('|') switch
    {
        // Many counts come as text already, and some of them in colour.
        [var one, var many] => new MarkedText($"{arg}", true).Text == "1" ? one : many,
        null when arg is int or uint or long or ulong or float or double =>
            ((IFormattable)arg).ToString("#,0.######", CultureInfo.InvariantCulture),
        _ => null!,
    };
}
