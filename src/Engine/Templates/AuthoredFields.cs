using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.Serialization;

namespace K7.Engine.Templates;

/// <summary>The authored fields of a type and its bases, looked up once for each type.</summary>
public static class AuthoredFields
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = [];
    private static readonly ConcurrentDictionary<Type, bool> Blocks = [];

    public static FieldInfo[] Of(Type type)
    {
        if (Known.TryGetValue(type, out var fields))
            return fields;
        var found = new List<FieldInfo>();
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            var isBlock = IsBlock(at);
            foreach (var field in at.GetFields(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (isBlock || field.IsDefined(typeof(AuthoredAttribute), false))
                    found.Add(field);
        }
        return Known[type] = [.. found];
    }

    /// <summary>
    /// The field that a template means: "label" finds <c>label</c>, <c>_label</c>, <c>m_label</c> and <c>Label</c>.
    /// </summary>
    public static FieldInfo? Find(Type type, string name)
    {
        foreach (var field in Of(type))
            if (PlainName(field.Name).Equals(name, StringComparison.OrdinalIgnoreCase))
                return field;
        return null;
    }

    /// <summary>A field's name without its prefix, or without what the compiler puts around a property's field.</summary>
    private static ReadOnlySpan<char> PlainName(string name)
    {
        if (name[0] == '<')
            return name.AsSpan(1, name.IndexOf('>') - 1);
        return name.StartsWith("m_", StringComparison.Ordinal) ? name.AsSpan(2) : name.AsSpan().TrimStart('_');
    }

    /// <summary>The names that a template may use for the type's fields.</summary>
    public static IEnumerable<string> NamesOf(Type type) => Of(type).Select(field => PlainName(field.Name).ToString());

    /// <summary>Plain rows from a project that doesn't know the engine say so by being a data contract.</summary>
    public static bool IsBlock(Type type) => Blocks.GetOrAdd(type,
        static type => type.IsDefined(typeof(AuthoredAttribute), false) || type.IsDefined(typeof(DataContractAttribute), false));
}
