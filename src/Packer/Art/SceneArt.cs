namespace K7.Packer.Art;

/// <summary>
/// Draws places: the backgrounds of stories, screens and cards, 1136 by 640 units. A place is a file in
/// content/art/scenes; the time of day and the season change its colours. A picture costs some 50 ms.
/// </summary>
public sealed class SceneArt(ArtFolder folder)
{
    public const float Width = 1136, Height = 640;

    readonly Dictionary<string, string[]> _times = Rows.Read(folder.Text("scenes/times.txt"), row => row);
    readonly Dictionary<string, string[]> _seasons = Rows.Read(folder.Text("scenes/seasons.txt"), row => row);

    public IEnumerable<string> Places => Directory.GetFiles(Path.Combine(folder.Root, "scenes"), "*.svg")
        .Select(f => Path.GetFileNameWithoutExtension(f)!).Where(n => n != "props").Order(StringComparer.Ordinal);

    public IEnumerable<string> Times => _times.Keys;

    public IEnumerable<string> Seasons => _seasons.Keys;

    /// <param name="colours">Other colours for some roles.</param>
    public Pixels Paint(
        string place, string time = "day", string season = "spring", float scale = 1, IReadOnlyDictionary<string, string>? colours = null)
    {
        var sketch = new Sketch(folder);
        Draw(sketch, place, time, season, colours);
        return VectorPainter.Paint(sketch.ToSvg(Width, Height), scale);
    }

    /// <summary>Adds a place to a larger drawing, over (0, 0) to (1136, 640).</summary>
    internal void Draw(Sketch sketch, string place, string time, string season, IReadOnlyDictionary<string, string>? colours = null)
    {
        var (light, plants) = (_times[time], _seasons[season]);
        var palette = new Palette(folder.Palette)
        {
            ["sky-a"] = light[1],
            ["sky-b"] = light[2],
            ["sky-c"] = light[3],
            ["cloud"] = light[4],
            ["far"] = light[5],
            ["window"] = light[6],
            ["glow"] = light[7],
            ["sea-a"] = Palette.Mix(light[2], "#3f9fd0", 0.45),
            ["sea-b"] = Palette.Mix(light[1], "#2f8fc0", 0.5),
            ["sea-c"] = Palette.Mix(light[3], "#5fc0d0", 0.5),
            ["leaf"] = plants[1],
            ["leaf-light"] = plants[2],
            ["grass"] = plants[3],
            ["petal"] = plants[4],
        };
        foreach (var (role, colour) in colours ?? new Dictionary<string, string>())
            palette[role] = folder.Palette.Resolve(colour);
        var manner = new Sketch.Manner(palette);
        sketch.Add($"scenes/{place}", manner);
        var veil = light[8].Split('/');
        sketch.Write($"<rect width=\"1136\" height=\"640\" fill=\"{veil[0]}\" fill-opacity=\"{veil[1]}\"/>");
        if (folder.Has($"scenes/{place}#lights"))
            sketch.Add($"scenes/{place}#lights", manner);
    }
}
