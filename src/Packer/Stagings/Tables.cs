using K7.Packer.Packing;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.Stagings;

/// <summary>The lines, texts and cues of a production. Each gets its id here, when a direction first uses it.</summary>
internal sealed class Tables(VoiceBook voices, IReadOnlyCollection<int> members)
{
    private static readonly string[] Kinds = ["lines", "narration", "labels", "sounds", "voices"];

    private readonly Dictionary<string, (string Path, OrderedDictionary<object, Record> Rows)> _tables = [];
    private readonly List<SpokenLine> _spoken = [];
    private string _voiceSheet = "";

    public bool HasVoices => _tables.ContainsKey("voices");

    /// <summary>"table lines PATH"; for voices also sheet=NAME, to which each member's number is added.</summary>
    public void Declare(Direction d)
    {
        var kind = d.Next("a kind").ToString();
        if (!Kinds.Contains(kind))
            throw d.Error($"There is no table of \"{kind}\".{Spelling.Hint(kind, Kinds)}");
        if (!_tables.TryAdd(kind, (d.Next("a path").ToString(), [])))
            throw d.Error($"The table of {kind} has its path already.");
        if (kind == "voices")
            _voiceSheet = d.Need("sheet").ToString();
        d.End();
    }

    public int Line(string text, SourceLine line) => IdOf("lines", text, line, id => new(("messageId", id), ("message", text)));

    public int Narration(string text, SourceLine line) =>
        IdOf("narration", text, line, id => new(("narrationId", id), ("body", text)));

    public int Label(string text, SourceLine line) => IdOf("labels", text, line, id => new(("id", id), ("text", text)));

    public int Sound(Cue cue, string playType, SourceLine line) => IdOf("sounds", (cue.Sheet, cue.Name, playType), line, id =>
        new(("id", id), ("playType", playType), ("cueSheet", cue.Sheet), ("cueName", cue.Name), ("streaming", cue.Streams)));

    /// <summary>A line belongs to its role, so every member gets it in their own voice.</summary>
    public int Voice(Role role, string text, SourceLine line) => IdOf("voices", (role.Slot, role.Voice, text), line, id =>
    {
        if (role.Voice != "")
            _spoken.Add(new SpokenLine(role.Voice, $"{_voiceSheet}_000", $"{id}", text));
        else
            _spoken.AddRange(members.Select(member => new SpokenLine(member, $"{_voiceSheet}_{member:000}", $"{id}", text)));
        return VoiceRow(id, role, $"{id}");
    });

    /// <summary>A cue that the members' sheets have already.</summary>
    public int Call(Role role, string cue, SourceLine line) =>
        IdOf("voices", (role.Slot, cue), line, id => VoiceRow(id, role, cue));

    /// <summary>How long the slowest of those who may play the role takes to say it.</summary>
    public double SpokenSeconds(Role role, string text) => role.Voice != ""
        ? voices.Seconds(role.Voice, text)
        : members.Select(member => voices.Seconds($"{member}", text)).DefaultIfEmpty().Max();

    public IEnumerable<PackedFile> Pack() => _tables.Values
        .Select(table => ContentJobs.Pack(table.Path + ".asset", new Record(("dataList", table.Rows.Values)).Fields))
        .Concat(voices.Pack(_spoken));

    private Record VoiceRow(int id, Role role, string cue) => new(("id", id), ("playType", "VOICE"),
        ("cueSheet", $"{_voiceSheet.Split('_')[0]}/{_voiceSheet}_{(role.Voice != "" ? "000" : "{0:000}")}"), ("cueName", cue),
        ("streaming", true), ("charaNumber", Math.Max(1, role.Slot)));

    private int IdOf(string kind, object key, SourceLine line, Func<int, Record> make)
    {
        if (!_tables.TryGetValue(kind, out var table))
            throw line.Error($"This needs a table. Above it, write: table {kind} PATH");
        if (!table.Rows.ContainsKey(key))
            table.Rows[key] = make(table.Rows.Count + 1);
        return table.Rows.IndexOf(key) + 1;
    }
}
