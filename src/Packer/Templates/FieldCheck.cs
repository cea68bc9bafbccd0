using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>
/// Finds slips in what a template says about the engine's own components, so that they are told with their line when the
/// content is packed. The game's components are unknown here; theirs are logged when the template is built.
/// </summary>
internal static class FieldCheck
{
    /// <summary>What is wrong with the field, or nothing.</summary>
    public static string? Fault(string component, string key, in TemplateValue value)
    {
        if (ComponentTypes.Find(component) is not { } type)
            return null;
        if (AuthoredFields.Find(type, key) is { } field)
            return Fits(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType, value) is { } wanted
                ? $"{component}.{key} takes {wanted}, not \"{value}\"."
                : null;
        return $"{component} has no \"{key}\".{Spelling.Hint(key, AuthoredFields.NamesOf(type))}";
    }

    /// <summary>What the type takes instead, or nothing when the value suits it.</summary>
    private static string? Fits(Type type, in TemplateValue value)
    {
        var isNumber = value.Kind == TemplateValue.Kinds.Number;
        if (type == typeof(bool))
            return value.Kind == TemplateValue.Kinds.Switch ? null : "on or off";
        if (type == typeof(Vector2))
            return IsList(value, 2) ? null : "two numbers";
        if (type == typeof(Vector3))
            return IsList(value, 2) || IsList(value, 3) ? null : "three numbers";
        if (type == typeof(Color))
            return Color.TryParse(value.Text, out _) ? null : "a colour";
        if (type.IsEnum)
            return isNumber || Enum.TryParse(type, value.Text, ignoreCase: true, out _)
                ? null
                : $"one of {string.Join(", ", Enum.GetNames(type))}";
        if (type.IsPrimitive)
            return isNumber ? null : "a number";
        return null;
    }

    private static bool IsList(in TemplateValue value, int count) =>
        value.Items.Length == count && Array.TrueForAll(value.Items, item => item.Kind == TemplateValue.Kinds.Number);
}
