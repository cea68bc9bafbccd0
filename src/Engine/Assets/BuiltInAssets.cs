using K7.Engine.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;

namespace K7.Engine.Assets;

/// <summary>
/// The assets that ship with the program, in a folder beside it, by their paths: with or without ending, in capitals or
/// not. Each is read when somebody first asks for it and then shared by all. One that is missing is said once.
/// </summary>
public sealed class BuiltInAssets : IAssetSource, IDisposable
{
    private readonly GamePlatform _platform;
    private readonly Dictionary<string, string> _files = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<(string, Type), object> _loaded = [];

    public BuiltInAssets(GamePlatform platform, string folder)
    {
        _platform = platform;
        // Only what lies in the folder can be asked for, whatever a path says.
        if (Directory.Exists(folder))
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
                _files[Path.GetRelativePath(folder, file).Replace('\\', '/')] = file;
    }

    /// <summary>The paths of all that is there, with endings.</summary>
    public IReadOnlyCollection<string> Paths => _files.Keys;

    public bool Has(Type type, string path) => _files.ContainsKey(AssetEndings.Complete(type, path));

    public object? Load(Type type, string path)
    {
        path = AssetEndings.Complete(type, path);
        return Loaded(type, path) ?? Finish(type, path, Read(path));
    }

    /// <summary>Reads and unpacks the asset beside the frames. What is loaded already is there at once.</summary>
    public AssetLoad BeginLoad(Type type, string path)
    {
        path = AssetEndings.Complete(type, path);
        if (Loaded(type, path) is { } loaded)
            return new AssetLoad(Task.CompletedTask, () => loaded);
        var work = Background.Run(() => Read(path));
        return new AssetLoad(work, () => Loaded(type, path) ?? Finish(type, path, work.Result));
    }

    public void Dispose()
    {
        foreach (var asset in _loaded.Values)
            (asset as IDisposable)?.Dispose();
        _loaded.Clear();
    }

    private object? Loaded(Type type, string path) => _loaded.GetValueOrDefault((path, type));

    private DecodedAsset? Read(string path) =>
        _files.TryGetValue(path, out var file) ? DecodedAsset.Read(File.ReadAllBytes(file)) : null;

    private object? Finish(Type type, string path, DecodedAsset? decoded)
    {
        var asset = decoded?.Finish(_platform, type, path, this);
        if (asset is null)
            Log.Missing(AssetEndings.KindOf(type).ToString().ToLowerInvariant(), path);
        else
            _loaded[(path, type)] = asset;
        return asset;
    }
}
