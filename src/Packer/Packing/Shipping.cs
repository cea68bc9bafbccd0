using System.Text.RegularExpressions;
using K7.Engine.Assets;

namespace K7.Packer.Packing;

/// <summary>
/// Where each file goes: into the program, or to the asset server. The list of what ships inside is a text file with a
/// pattern in each line ("UI/*"); one that begins with "Asset/" asks for a copy inside of what the server has, too, for
/// the first start, when there is no server's list yet.
/// </summary>
public sealed class Shipping
{
    private const string FirstCopy = "Asset/";

    private readonly List<Regex> _inside = [];
    private readonly List<Regex> _copied = [];

    public Shipping(string list)
    {
        foreach (var line in list.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (line.StartsWith(FirstCopy, StringComparison.Ordinal))
                _copied.Add(Pattern(line[FirstCopy.Length..]));
            else if (line[0] != '#')
                _inside.Add(Pattern(line));
    }

    /// <summary>The places of a file below the output folder; the last one is the server's, when it has one.</summary>
    public string[] PlacesOf(string path)
    {
        // What the game server or the packer reads itself and hands out to nobody.
        if (path.StartsWith(PackedFile.ForTheServer, StringComparison.Ordinal)
            || path.StartsWith(PackedFile.Drafts, StringComparison.Ordinal))
            return [path];
        if (_inside.Exists(pattern => pattern.IsMatch(path)))
            return ["builtin/" + path];
        var served = "assets/" + ServerNames.Resources + ServerNames.Rename(path.ToLowerInvariant());
        return _copied.Exists(pattern => pattern.IsMatch(path)) ? [$"builtin/{FirstCopy}{path}", served] : [served];
    }

    private static Regex Pattern(string line) =>
        new($"^{Regex.Escape(line).Replace("\\*", ".*")}$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
