using K7.Engine.Text;

namespace K7.Game;

/// <summary>
/// How values come into a text. It can choose its word by a count: "{0} more {0:act|acts}". What an event collects has a
/// heading's name, such as Apples, and is a word like any other in "Collect {0:word} to open the story"; Event Points stay
/// what they are. Every other place is filled as usual.
/// </summary>
internal sealed class Plurals : IFormatProvider, ICustomFormatter
{
    public static Plurals Instance { get; } = new();

    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

    public string Format(string? format, object? arg, IFormatProvider? formatProvider) => format?.Split('|') switch
    {
        // Many counts come as text already, and some of them in colour.
        ["word"] when arg is string name && !name.Contains(' ') => name.ToLowerInvariant(),
        [var one, var many] => new MarkedText($"{arg}", true).Text == "1" ? one : many,
        _ => null!,
    };
}
