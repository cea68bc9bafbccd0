using System.Collections.Concurrent;
using K7.Engine.Graphics;

namespace K7.Engine.Templates;

/// <summary>How texts in templates become values of types that are no assets, such as colours.</summary>
public static class TextValues
{
    private static readonly ConcurrentDictionary<Type, Func<string, object?>> Parsers = new()
    {
        [typeof(Color)] = text => Color.TryParse(text, out var color) ? color : null,
    };

    public static void Add<T>(Func<string, T> parse) => Parsers[typeof(T)] = text => parse(text);

    internal static object? Parse(Type type, string text) => Parsers.TryGetValue(type, out var parse) ? parse(text) : null;
}
