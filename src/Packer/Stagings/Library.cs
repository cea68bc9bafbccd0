using System.Text.RegularExpressions;
using K7.Engine.Animation;
using K7.Packer.Motions;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>
/// The motions and sounds that directions name, so that a slip is told with its line and an act knows its length.
/// </summary>
/// <param name="read">The text of a content file, or nothing.</param>
internal sealed class Library(Func<string, string?> read, Scope style)
{
    private readonly Dictionary<string, MotionSet> _sets = [];

    /// <summary>
    /// "Wave" finds Act_010_Wave_001 for the prefix "Act", "Smile" finds Face_Smile; a whole name finds itself.
    /// </summary>
    public (string Set, Motion Motion)? FindMotion(Role role, string prefix, string name, SourceLine line)
    {
        foreach (var path in role.Motions)
        {
            var set = SetAt(path, line);
            if ((set.Find(name) ?? set.Motions.FirstOrDefault(motion => IsShortFor(name, prefix, motion.Name))) is { } found)
                return (path, found);
        }
        return null;
    }

    public (string Set, Motion Motion) MotionOf(Role role, string prefix, string name, SourceLine line) =>
        FindMotion(role, prefix, name, line)
        ?? throw line.Error($"{role.Name} knows no motion \"{name}\".{Spelling.Hint(name, ShortNames(role, prefix, line))}");

    public IEnumerable<string> ShortNames(Role role, string prefix, SourceLine line) => role.Motions
        .SelectMany(path => SetAt(path, line).Motions).Where(motion => motion.Name.StartsWith(prefix, StringComparison.Ordinal))
        .Select(motion => Shorten(motion.Name, prefix));

    public Cue FindCue(string sheet, string name, SourceLine line)
    {
        var path = $"{sheet.Split('_')[0]}/{sheet}";
        var text = read($"sound/{path}.txt") ?? throw line.Error($"There is no sheet content/sound/{path}.txt.");
        return Regex.IsMatch(text, $@"^cue\s+{Regex.Escape(name)}(\s|$)", RegexOptions.Multiline)
            ? new Cue(path, name, Streams: !Regex.IsMatch(text, @"^stream\s+no", RegexOptions.Multiline))
            : throw line.Error($"The sheet {sheet} has no cue \"{name}\".");
    }

    private static bool IsShortFor(string name, string prefix, string whole) =>
        whole.StartsWith(prefix, StringComparison.Ordinal)
            && Shorten(whole, prefix).Equals(name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Without prefix and leading number; of several takes the first has no number either.</summary>
    private static string Shorten(string whole, string prefix) => Regex.Replace(whole[prefix.Length..], @"^_(\d+_)?|_001$", "");

    private MotionSet SetAt(string path, SourceLine line) => _sets.TryGetValue(path, out var set) ? set : _sets[path] =
        new MotionCompiler(style)
            .Compile(path + ".motion", read(path + ".motion") ?? throw line.Error($"There is no {path}.motion."));
}
