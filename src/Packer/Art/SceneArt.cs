using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// Draws places: the backgrounds of stories, screens and cards, 1136 by 640 units. A place is a file in
/// content/art/scenes; the time of day and the season change its colours. A picture costs some 50 ms.
/// </summary>
public sealed class SceneArt(ArtFolder folder)
{
    public const float Width = 1136, Height = 640;

    private readonly Dictionary<string, string[]> _times = Rows.Read(folder.Text("scenes/times.txt"), row => row);
    private readonly Dictionary<string, string[]> _seasons = Rows.Read(folder.Text("scenes/seasons.txt"), row => row);
    private readonly Dictionary<string, FigureLight> _lights = FigureLight.Read(folder.Text("scenes/lights.txt"));

    public IEnumerable<string> Places => Directory.GetFiles(Path.Combine(folder.Root, "scenes"), "*.svg")
        .Select(f => Path.GetFileNameWithoutExtension(f)!).Where(n => n != "props").Order(StringComparer.Ordinal);

    public IEnumerable<string> Times => _times.Keys;

    public IEnumerable<string> Seasons => _seasons.Keys;

    /// <summary>How people look there, unless a picture asks for a light of its own.</summary>
    internal FigureLight LightOf(string place, string time, string own = "") =>
        own.Length > 0 ? _lights.Called(own, "light")
        : place.Length > 0 && folder.Part($"scenes/{place}").Attribute("light") is { } light ? _lights[light.Value]
        : _lights[time];

    /// <param name="place">One of <see cref="Places"/>, or "NAME#front" for what stands there nearer than people.</param>
    /// <param name="colours">Other colours for some roles.</param>
    public Pixels Paint(string place, string time = "day", string season = "spring", float scale = 1,
        IReadOnlyDictionary<string, string>? colours = null) =>
        VectorPainter.Paint((int)(Width * scale), (int)(Height * scale), canvas =>
        {
            canvas.Scale(scale);
            Draw(canvas, place, time, season, colours);
        });

    /// <summary>Draws a place over (0, 0) to (1136, 640).</summary>
    internal void Draw(
        SKCanvas canvas, string place, string time, string season, IReadOnlyDictionary<string, string>? colours = null)
    {
        // Where lamps are lit, the hour colours only what one sees through the windows.
        var isLit = folder.Part($"scenes/{place.Split('#')[0]}").Attribute("light") is not null;
        var palette = Colours(time, season, isLit);
        foreach (var (role, colour) in colours ?? new Dictionary<string, string>())
            palette[role] = folder.Palette.Resolve(colour);
        using var drawing =
            new Drawing(new Sketch(folder).Add($"scenes/{place}", new Sketch.Manner(palette)).ToSvg(Width, Height));
        canvas.DrawPicture(drawing.Picture);
    }

    private Palette Colours(string time, string season, bool isLit)
    {
        var (light, plants) = (_times.Called(time, "time of day"), _seasons.Called(season, "season"));
        return new Palette(folder.Palette)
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
            // Snow has the light of the sky, and is bright even at night.
            ["snow"] = isLit || plants[5] == "none" ? plants[5] : Palette.Mix(plants[5], light[3], 0.35),
            Dim = isLit ? null : light[8],
            Lit = ["sky-", "cloud", "far", "window", "glow", "sea-", "shine", "snow"],
        };
    }
}
