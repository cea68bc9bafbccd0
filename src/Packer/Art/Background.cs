namespace K7.Packer.Art;

/// <summary>A place that lies behind a screen: a row of content/art/scenes/backgrounds.txt.</summary>
/// <param name="Path">Below "Img".</param>
/// <param name="Curtain">The colour of the curtains, if they have one of their own.</param>
public sealed record Background(string Path, string Place, string Time, string Season, string Curtain)
{
    public static Background[] Read(string text) => [.. Rows.Read(text, row => row).Values.SelectMany(row => row[2].Split(',').Select((time, i) =>
        new Background(row[0].EndsWith('_') ? $"{row[0]}{i + 1:00}" : row[0], row[1], time, row[3], row.ElementAtOrDefault(4) ?? "")))];
}
