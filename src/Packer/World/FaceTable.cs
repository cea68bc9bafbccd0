using System.Text;
using K7.Engine.Assets;
using K7.Engine.Templates;
using K7.Packer.Art;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.World;

/// <summary>
/// Tells the game which face belongs to everything that is said, so that a large figure has it wherever it speaks. A line that names
/// none has the usual one of its occasion.
/// </summary>
internal static class FaceTable
{
    public const string Path = "ScriptableObject/Figures/Faces.asset";

    private const string Moods = "art/members/moods.txt";

    /// <summary>By the categories of sheets, where it is no smile.</summary>
    private static readonly Dictionary<string, string> Usual = new()
    {
        ["003"] = "bright",
        ["004"] = "bright",
        ["007"] = "bright",
        ["008"] = "determined",
    };

    /// <param name="folder">The content folder.</param>
    public static TemplateField[] Make(WorldSource source, IReadOnlyCollection<SpokenLine> lines, string folder)
    {
        var moods = new Lazy<string[]>(() =>
            [.. Mood.Everyday(Mood.Read(File.ReadAllText(System.IO.Path.Combine(folder, Moods))))]);
        var chosen = new Dictionary<string, string>();
        foreach (var (face, words, line) in source.Faces)
            chosen[words] = Known(face, line);
        return
        [
            ClientSheets.List("voices", lines.Select(line => ClientSheets.Record(("voice", $"{line.Sheet}/{line.Cue}"),
                ("who", int.TryParse(line.Speaker, out var who) ? who : 0),
                ("face", chosen.GetValueOrDefault(line.Text) ?? Usual.GetValueOrDefault(line.Sheet.Split('_')[1], "smile"))))),
            ClientSheets.List("words", chosen.Select(line => ClientSheets.Record(
                ("words", $"{Fnv64.Of(Encoding.UTF8.GetBytes(line.Key)):x16}"), ("face", line.Value)))),
            ClientSheets.List("people", source.All("member").Select(member => ClientSheets.Record(("who", member.Number),
                ("won", Nature(member, "won", "bright")), ("lost", Nature(member, "lost", "sad"))))),
        ];

        string Nature(Thing member, string outcome, string usual) =>
            member.Find(outcome) is { } face ? Known(face.Word(0), face) : usual;

        string Known(string face, Thing line) => moods.Value.Contains(face)
            ? face
            : throw line.Error($"There is no face \"{face}\".{Spelling.Hint(face, moods.Value)}");
    }
}
