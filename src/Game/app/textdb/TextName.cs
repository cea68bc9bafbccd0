using K7.Game;

namespace TovarLib;

/// <summary>One text of the database, as templates name it: the category, a dot, and the text's name or number.</summary>
public readonly record struct TextName(FixedStringAppCategory.ID Category, int Id)
{
    /// <summary>The text that is meant; no text when there is none of that name.</summary>
    public static TextName Parse(string text)
    {
        var dot = text.IndexOf('.');
        if (dot > 0 && Enum.TryParse<FixedStringAppCategory.ID>(text.AsSpan(0, dot), out var category) &&
            typeof(FixedStringAppCategory).Assembly.GetType($"K7.Game.FixedStringAppString{category}+ID") is { } names &&
            Enum.TryParse(names, text.AsSpan(dot + 1), out var id))
            return new TextName(category, (int)id!);
        Log.Missing("text", text);
        return default;
    }
}
