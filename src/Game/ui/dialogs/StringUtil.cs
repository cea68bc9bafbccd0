namespace K7.Game;

/// <summary>Small jobs on the paths and texts of dialogs.</summary>
public static class StringUtil
{
    /// <summary>The path without its ending, wherever that stands in it.</summary>
    public static string GetPathWithoutExtension(string path) =>
        Path.GetExtension(path) is { Length: > 0 } ending ? path.Replace(ending, "") : path;

    public static string GetLineText(IReadOnlyCollection<string> texts) => string.Join('\n', texts);

    /// <summary>The same, with a line feed for each text that is lacking to <paramref name="rowNum"/>.</summary>
    public static string GetLineText(IReadOnlyCollection<string> texts, int rowNum) =>
        GetLineText(texts) + new string('\n', Math.Max(0, rowNum - texts.Count));
}
