using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Text;

namespace K7.Engine.Assets;

/// <summary>
/// The ending that each kind of asset has in its path. Callers may leave it away: the type that they ask for tells the
/// kind, and so which of several files of one name is meant.
/// </summary>
public static class AssetEndings
{
    private static readonly (AssetKind Kind, string Ending, Type? Type)[] All =
    [
        (AssetKind.Template, ".prefab", typeof(SceneObject)),
        (AssetKind.Picture, ".png", typeof(Texture)),
        (AssetKind.Atlas, ".atlas", typeof(Atlas)),
        (AssetKind.Font, ".font", typeof(Font)),
        (AssetKind.Motion, ".motion", typeof(MotionSet)),
        (AssetKind.Shader, ".shader", typeof(Shader)),
        (AssetKind.Data, ".asset", null),
    ];

    /// <summary>The paths that one without an ending may stand for, the template's first.</summary>
    public static IEnumerable<string> Completions(string path) =>
        KindOf(path) is null ? All.Select(row => path + row.Ending) : [];

    public static string Of(AssetKind kind) => Array.Find(All, row => row.Kind == kind).Ending;

    /// <summary>The path without the ending, if it has one.</summary>
    public static string Strip(string path) => KindOf(path) is { } kind ? path[..^Of(kind).Length] : path;

    /// <summary>The path in small letters and with the ending of the type, whatever it ends in.</summary>
    public static string Complete(Type type, string path) => (Strip(path) + Of(KindOf(type))).ToLowerInvariant();

    /// <summary>The kind of asset that becomes an object of the type. What is no engine type is a data record.</summary>
    public static AssetKind KindOf(Type type)
    {
        foreach (var row in All)
            if (row.Type == type)
                return row.Kind;
        return AssetKind.Data;
    }

    /// <summary>Nothing for a plain file, such as a sound, which no loader opens.</summary>
    public static AssetKind? KindOf(string path)
    {
        foreach (var row in All)
            if (path.EndsWith(row.Ending, StringComparison.OrdinalIgnoreCase))
                return row.Kind;
        return null;
    }
}
