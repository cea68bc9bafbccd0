namespace K7.Packer.Sound;

/// <summary>
/// The text of one cue sheet. A cue is a piece from the music folder ("cue 11 music home"), a spoken line ("cue 3 says wick
/// Hello!"), or a small score of its own in the lines below it, which begins with the lines above the first cue.
/// </summary>
internal sealed class SheetSource
{
    private SheetSource(string file)
    {
        File = file;
        Text = System.IO.File.ReadAllText(file);
    }

    public string File { get; }

    public string Name => Path.GetFileNameWithoutExtension(File);

    public string Text { get; }

    public List<CueSource> Cues { get; } = [];

    /// <summary>The cues with a score of their own.</summary>
    public IEnumerable<CueSource> Effects => Cues.Where(cue => cue.Piece == null && cue.Says == null);

    /// <summary>A cue for each recording of music that the sheet needs.</summary>
    public IEnumerable<CueSource> Pieces => Cues.Where(cue => cue.Piece != null).DistinctBy(cue => cue.Recording);

    /// <summary>False ("stream no") for a sheet without a stream file: its music then lies in the bank, too.</summary>
    public bool Streams { get; private set; } = true;

    /// <param name="folder">The sound folder, if there is one.</param>
    public static IEnumerable<SheetSource> All(string folder) => Directory.Exists(folder)
        ? Directory.EnumerateFiles(folder, "Sound*_*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Select(Read)
        : [];

    public static SheetSource Read(string file)
    {
        var sheet = new SheetSource(file);
        var common = new List<(int, string)>();
        var lines = common;
        var number = 0;
        foreach (var line in sheet.Text.Split('\n'))
        {
            number++;
            var text = SoundText.WithoutComment(line);
            if (text.Split((char[]?)null, 5, StringSplitOptions.RemoveEmptyEntries)
                is ["cue", var cue, "says", var speaker, var says])
            {
                sheet.Cues.Add(new CueSource(cue, null, null, false, []) { Says = (speaker, says) });
                continue;
            }
            var words = new Words(file, number, text);
            if (words.Text("stream") == "no")
            {
                sheet.Streams = false;
                continue;
            }
            if (words.Peek() != "cue")
            {
                lines.Add((number, line));
                continue;
            }
            words.Next();
            var name = words.Next();
            var once = words.Flag("once");
            var piece = words.Text("music");
            if (piece != null && !System.IO.File.Exists(Path.Combine(Path.GetDirectoryName(file)!, "..", "music", piece + ".txt")))
                throw words.Error($"there is no piece {piece}");
            string? order = null;
            if (words.Flag("play"))
                for (order = ""; !words.IsEmpty;)
                    order += words.Next() + " ";
            words.Finish();
            lines = [.. common];
            sheet.Cues.Add(new CueSource(name, piece, order, once, lines));
        }
        return sheet;
    }
}
