using K7.Engine.Graphics;

namespace K7.Play.Walking;

/// <summary>
/// The pictures of one subject on a tour: each at full size in the subject's folder, and all on sheets beside it.
/// </summary>
public sealed class Album
{
    public const int StripFrames = 8;

    /// <summary>More would be too small to judge when a sheet is seen whole.</summary>
    private const int OnASheet = 12;

    private readonly List<(string Caption, PixelImage Picture)> _small = [];
    private readonly HashSet<string> _screens = [];
    private readonly string _folder;
    private string _walk = "";
    private int _count;

    public Album(string tourFolder, string subject)
    {
        _folder = Path.Combine(tourFolder, subject);
        Directory.CreateDirectory(_folder);
    }

    public void Begin(Walk walk) => (_walk, _count) = (Path.GetFileName(walk.Name), 0);

    public void Add(string name, PixelImage picture) => _small.Add((Save(name, picture), ContactSheet.Shrink(picture)));

    /// <summary>Every screen is kept once, as it is when a walk first waits for it.</summary>
    public void AddScreen(string screen, Driver driver)
    {
        if (_screens.Add(screen))
            Add(screen, driver.Capture());
    }

    public void AddStrip(string name, List<PixelImage> frames) => Add(
        $"{name} strip", ContactSheet.Of([.. frames.Select((frame, i) => ($"{i + 1}", ContactSheet.Shrink(frame)))], columns: 4));

    public void SaveSheets()
    {
        foreach (var (i, pictures) in _small.Chunk(OnASheet).Index())
            ContactSheet.Of(pictures, columns: 3).SavePng(i == 0 ? $"{_folder}.png" : $"{_folder}-{i + 1}.png");
    }

    private string Save(string name, PixelImage picture)
    {
        var file = $"{_walk}-{++_count:00}-{string.Concat(name.Select(letter => char.IsLetterOrDigit(letter) ? letter : '_'))}";
        picture.SavePng(Path.Combine(_folder, $"{file}.png"));
        return file;
    }
}
