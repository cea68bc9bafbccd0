using K7.Engine.Assets;

namespace K7.Packer.Packing;

/// <summary>Lists everything that the asset server hands out.</summary>
internal static class ManifestWriter
{
    public static AppManifestData Write(Ledger ledger)
    {
        var served = ledger.Jobs.Values.SelectMany(entry => entry.Files)
            .Where(file => file.Places[^1].StartsWith("assets/", StringComparison.Ordinal))
            .OrderBy(file => file.Path, StringComparer.OrdinalIgnoreCase).ToArray();
        var assets = served.Where(file => AssetEndings.KindOf(file.Path) is not null).ToArray();
        var places = Enumerable.Range(0, assets.Length)
            .ToLookup(index => AssetEndings.Strip(assets[index].Path), index => (uint)index, StringComparer.OrdinalIgnoreCase);

        var dirs = new List<string>();
        var manifest = new AppManifestData
        {
            binarys = [.. served.Except(assets).Select(file => Fill(new AppManifestData.Info(), file, dirs))],
            assets = [.. assets.Select(file =>
            {
                var asset = Fill(new AppManifestData.Asset(), file, dirs);
                asset.dependencies = [.. file.Needs.SelectMany(path => places[path]).Order()];
                return asset;
            })],
        };
        manifest.dirs = [.. dirs];
        // The version is made of the content: the same files have the same one everywhere, other files another one.
        manifest.version = 1u << 30 | (uint)Fnv64.Of(manifest.ToBytes()) >> 2;
        return manifest;
    }

    private static T Fill<T>(T entry, Ledger.Output file, List<string> dirs) where T : AppManifestData.Info
    {
        var path = file.Path.ToLowerInvariant();
        var cut = path.LastIndexOf('/');
        var dir = path[..Math.Max(cut, 0)];
        var index = dirs.IndexOf(dir);
        if (index < 0)
        {
            index = dirs.Count;
            dirs.Add(dir);
        }
        entry.name = path[(cut + 1)..];
        entry.dirId = (ushort)index;
        entry.checksum = file.Checksum;
        entry.size = file.Size;
        return entry;
    }
}
