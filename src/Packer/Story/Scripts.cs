/*
 * Compiles each story script against one shared stock and gathers slips instead of stopping at the
 * first. The constructor does all the work, and Check runs it for the command line, prints the
 * outcome and turns it into an exit code.
 */
using K7.Packer.Packing;
using K7.Packer.Text;
using K7.Packer.World;

namespace K7.Packer.Story;

/// <summary>All scripts in content/story, compiled. A slip in one episode leaves the others whole.</summary>
public sealed class Scripts
{
    public Scripts(ContentFolder content, WorldContent world)
    {
        // Must come first, as compiling and the search for unwritten episodes both read it. It
        // stands outside Try, so a ContentException here ends the constructor.
        Stock = new StoryStock(content, world);
        var written = new HashSet<string>();
        foreach (var file in content.Under("story").Where(file => file.EndsWith(".story", StringComparison.Ordinal)))
            Try(() =>
            {
                // The outer Try gives up the rest of a file, the inner one only a single script.
                // The key is noted before compiling, so a script that fails still counts as
                // written, and a second one for that key is refused.
                foreach (var script in SourceLine.Read(content.FullPath(file), content.Text(file), isProse: true))
                    Try(() => Episodes.Add(written.Add(ScriptCompiler.KeyOf(script))
                        ? ScriptCompiler.Compile(Stock, script)
                        : throw script.Error("This episode has a script already.")));
            });
        Unwritten = [.. Stock.Listed.Values.Where(episode => !written.Contains(episode.Key))];
        // Three unwritten episodes add one error, not three, yet that is enough for Check to
        // return 1, whatever keys it was given.
        if (Unwritten is [var first, ..])
            Errors.Add(new(content.FullPath("story/README.md"), 1, $"The episode {first.Key}, \"{first.Title}\", has no script."));
    }

    public StoryStock Stock { get; }

    public List<Episode> Episodes { get; } = [];

    public List<ContentException> Errors { get; } = [];

    public ListedEpisode[] Unwritten { get; }

    /// <summary>For writers: tells the slips, and which episodes whose keys begin so are still to be written.</summary>
    public static int Check(string folder, string keys)
    {
        var scripts = new Scripts(new ContentFolder(folder), WorldContent.Read(folder));
        foreach (var episode in scripts.Unwritten.Where(episode => episode.Key.StartsWith(keys, StringComparison.Ordinal)))
            Console.WriteLine($"No script: {episode.Key} {episode.Title}");
        foreach (var error in scripts.Errors)
            Console.Error.WriteLine(error.Message);
        var figures = scripts.Episodes.SelectMany(episode => episode.Faces).DistinctBy(face => face.Figure.Label).Count();
        Console.WriteLine($"{scripts.Episodes.Count} episodes, {figures} figures, {scripts.Errors.Count} slips.");
        return scripts.Errors.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Other exceptions than ContentException pass through and end the run.
    /// </summary>
    private void Try(Action read)
    {
        try
        {
            read();
        }
        catch (ContentException slip)
        {
            Errors.Add(slip);
        }
    }
}
