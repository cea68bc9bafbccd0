using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Reads the cells of a scenario, which are all text. One that is empty or unreadable counts as not given.</summary>
internal static class StoryCells
{
    public static float? AsFloat(this string? cell) =>
        float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    public static int? AsInt(this string? cell) =>
        int.TryParse(cell, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>Six hexadecimal digits.</summary>
    public static Color? AsColor(this string? cell) =>
        cell is { Length: 6 } && Color.TryParse(cell, out var color) ? color : null;

    public static Vector3 Position(this StoryLayerData layer) =>
        new(layer.mX.AsFloat() ?? 0, layer.mY.AsFloat() ?? 0, layer.mZ.AsFloat() ?? 0);

    /// <summary>A label is named with a mark before it, as in "*Answer2".</summary>
    public static string AsLabel(this string cell) => cell.Length > 0 ? cell[1..] : "";
}
