using K7.Engine.Text;

namespace K7.Game;

/// <summary>Lets a text choose its word by a count: "{0} more {0:act|acts}". Every other place is filled as usual.</summary>
internal sealed class Plurals : IFormatProvider, ICustomFormatter
{
    public static Plurals Instance { get; } = new();

    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

    // Many counts come as text already, and some of them in colour.
    public string Format(string? format, object? arg, IFormatProvider? formatProvider) =>
        format?.Split('|') is not [var one, var many] ? null!
        : new MarkedText($"{arg}", true).Text == "1" ? one : many;
}
