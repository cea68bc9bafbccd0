using System.Text;
using K7.Engine.Assets;

namespace K7.Packer.Packing;

/// <summary>
/// A finished file under its asset path. A path with an asset's ending is wrapped as such; others are plain files, and so is all
/// that the game server uses itself.
/// </summary>
public sealed record PackedFile
{
    public const string ForTheServer = "server/";

    /// <summary>What only the packer reads again.</summary>
    public const string Drafts = "work/";

    public PackedFile(string path, byte[] content)
    {
        Path = path;
        Bytes = AssetEndings.KindOf(path) is { } kind && !path.StartsWith(ForTheServer, StringComparison.Ordinal)
            ? Container.Wrap(kind, content)
            : content;
    }

    public string Path { get; }

    public byte[] Bytes { get; }

    /// <summary>A path among the drafts for a name that may hold any letters.</summary>
    public static string DraftPath(string folder, string name) =>
        $"{Drafts}{folder}/{Fnv64.Of(Encoding.UTF8.GetBytes(name)):x16}";

    /// <summary>
    /// What this asset names and needs when it is loaded: paths of other assets, without endings. Others do no harm.
    /// </summary>
    public IReadOnlyCollection<string> Needs { get; init; } = [];
}
