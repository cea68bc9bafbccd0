using System.Collections;
using System.ComponentModel;
using System.Globalization;
using System.Reflection;

namespace K7.Play.Walking;

/// <summary>
/// Turns the words of a script into values, and reaches members by their names, so that no member needs a word of its own.
/// </summary>
public static class Values
{
    private const BindingFlags ByName = BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase;

    /// <summary>"on" and "off" are yes and no, and "off" is also nothing and zero. Times are written 90s, 5m, 2h or 3d.</summary>
    public static object? Parse(string text, Type type)
    {
        if (text == "off")
            return type.IsValueType ? Activator.CreateInstance(type) : null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(bool) && text is ("on" or ""))
            return true;
        if (type == typeof(TimeSpan))
            return Time(text);
        try
        {
            return TypeDescriptor.GetConverter(type).ConvertFromInvariantString(text);
        }
        catch (Exception problem) when (problem is ArgumentException or NotSupportedException)
        {
            throw new FormatException($"\"{text}\" is no {type.Name}.");
        }
    }

    public static float Number(string text) => (float)Parse(text, typeof(float))!;

    public static TimeSpan Time(string text) => text switch
    {
        [.. var number, 'd'] => TimeSpan.FromDays(Number(number)),
        [.. var number, 'h'] => TimeSpan.FromHours(Number(number)),
        [.. var number, 'm'] => TimeSpan.FromMinutes(Number(number)),
        _ => TimeSpan.FromSeconds(Number(text.TrimEnd('s'))),
    };

    /// <summary>
    /// What lies at a path like "u_status.coin". In a list, a step is a place from 0, "count", or a row's key as in "item_id=13".
    /// </summary>
    public static object? Get(object? from, string path) => path.Split('.').Aggregate(from, (at, step) => at switch
    {
        null => null,
        IList list when step == "count" => list.Count,
        IList list when int.TryParse(step, out var place) => place < list.Count ? list[place] : null,
        IList list when step.Split('=') is [var key, var value] =>
            list.Cast<object>().FirstOrDefault(row => Text(Get(row, key)) == value),
        _ => MemberOf(at, step) is var member && member is FieldInfo field
            ? field.GetValue(at) : ((PropertyInfo)member).GetValue(at),
    });

    public static void Set(object from, string path, string text)
    {
        var dot = path.LastIndexOf('.');
        var owner = dot < 0 ? from : Get(from, path[..dot]) ?? throw new FormatException($"There is no {path[..dot]}.");
        switch (MemberOf(owner, path[(dot + 1)..]))
        {
            case FieldInfo field:
                field.SetValue(owner, Parse(text, field.FieldType));
                break;
            case PropertyInfo property:
                property.SetValue(owner, Parse(text, property.PropertyType));
                break;
        }
    }

    public static string Text(object? value) =>
        value is null ? "nothing" : Convert.ToString(value, CultureInfo.InvariantCulture)!;

    private static MemberInfo MemberOf(object owner, string name)
    {
        var members = owner.GetType().GetMembers(ByName).Where(member => member is FieldInfo or PropertyInfo).ToList();
        return members.Find(member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"There is no \"{name}\", only {string.Join(", ", members.Select(one => one.Name))}.");
    }
}
