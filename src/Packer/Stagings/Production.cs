/*
 * Gathers the lines of a folder's files and turns them into packed files. Add comes first, once
 * for each file, and only parts the pieces from the other lines. Pack then unfolds those lines:
 * Read puts declarations into the shared cast, tables, shows and outings, and sets the headings of
 * scenes aside. Once all of that is known, each scene is rehearsed and written, then the tables,
 * and last the shows and outings, which look up the files made before them.
 */
using K7.Packer.Packing;
using K7.Packer.Templates;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.Stagings;

/// <summary>
/// The stagings of one folder, which share their cast, pieces and tables. Turns their stage directions into sequences,
/// timelines, tables and voice sheets.
/// </summary>
public sealed class Production
{
    private readonly List<SourceLine> _lines = [];
    private readonly List<Playbill> _shows = [];
    private readonly List<OutingBill> _outings = [];
    private readonly Func<string, string?> _read;
    private readonly Kits _kits;
    /// <summary>
    /// Holds what is declared outside the scenes; each scene gets a Cast of its own built upon this
    /// one.
    /// </summary>
    private readonly Cast _cast;

    /// <param name="read">The text of a content file, or nothing.</param>
    /// <param name="members">The numbers of all who may be cast.</param>
    public Production(Kits kits, SpriteIndex? sprites, Func<string, string?> read, VoiceBook voices,
        IReadOnlyCollection<int> members)
    {
        (_kits, _read) = (kits, read);
        (Templates, Library) = (new TemplateCompiler(kits, sprites), new Library(read, kits.Style));
        (Pieces, Tables, _cast) = (new Pieces(kits.Style), new Tables(voices, members), new Cast(null, Library));
    }

    internal TemplateCompiler Templates { get; }

    internal Library Library { get; }

    internal Pieces Pieces { get; }

    internal Tables Tables { get; }

    public void Add(string file, string text)
    {
        // Only a piece at the top level of a file is taken here. Unfolding waits for Pack, so a
        // line can use a piece from a file that is added later.
        foreach (var line in SourceLine.Read(file, text))
            if (line.Kind == "piece")
                Pieces.Add(line);
            else
                _lines.Add(line);
    }

    public List<PackedFile> Pack()
    {
        // Names and tables hold for all files of the folder, whichever comes first.
        var scenes = new List<(Direction Heading, Scope Scope)>();
        Read(Pieces.Unfold(_lines, _kits.Style), scenes);
        var (written, files) = (new List<Scene>(), new List<PackedFile>());
        foreach (var (heading, scope) in scenes)
        {
            var scene = new Scene(heading.Next("a path").ToString(), heading.Verb == "timeline");
            scene.PlaysOnStart = heading.Switch("playOnStart");
            var length = heading.Number("length");
            heading.End();
            new Rehearsal(this, scene, new Cast(_cast, Library)).Run(heading.Line, scope, length);
            var file = scene.IsTimeline ? TimelineWriter.Pack(scene) : SequenceWriter.Pack(scene);
            if (files.Exists(other => other.Path == file.Path))
                throw heading.Error($"{scene.Path} is there already.");
            written.Add(scene);
            files.Add(file);
        }
        // Must follow the rehearsals, because figures that speak add their lines and voices to the
        // tables while a scene runs.
        files.AddRange(Tables.Pack());
        // The shows and outings check their entries against files, which by now holds scenes and
        // tables but no show or outing.
        return [.. files, .. _shows.Select(show => show.Pack(written, files)), .. _outings.Select(map => map.Pack(files))];
    }

    private void Read(IEnumerable<(SourceLine Line, Scope Scope)> lines, List<(Direction, Scope)> scenes)
    {
        foreach (var (line, scope) in lines)
        {
            var d = new Direction(line, line.Kind, line.Words, scope);
            // The built-in words are tried before the pieces, so a piece named like one of them
            // isn't opened here. The lines of an opened piece go through Read again and may hold
            // scenes or name further pieces.
            if (line.Kind is "sequence" or "timeline")
                scenes.Add((d, scope));
            else if (line.Kind == "show")
                _shows.Add(new Playbill(d, scope, _read));
            else if (line.Kind == "outing")
                _outings.Add(new OutingBill(d, scope, _read));
            else if (line.Kind == "table")
                Tables.Declare(d);
            else if (Cast.Verbs.Contains(line.Kind))
                _cast.Declare(d);
            else if (Pieces.Open(d, scope) is { } piece)
                Read(piece, scenes);
            else
                throw line.Error($"\"{line.Kind}\" means nothing outside a sequence or timeline.");
        }
    }
}
