namespace K7.Engine.Assets;

/// <summary>
/// The list of all files on the asset server, with size and checksum. It lies there as an asset itself; the game keeps a
/// copy and asks for a new one when the server's version changes.
/// </summary>
public sealed class AppManifestData
{
    /// <summary>Another number for other content.</summary>
    public uint version;

    public string[] dirs = [];

    /// <summary>Plain files: sounds, movies, the text database.</summary>
    public Info[] binarys = [];

    /// <summary>Files that the game loads as objects.</summary>
    public Asset[] assets = [];

    public class File
    {
        public string name = "";

        /// <summary>The place of the file's directory in <see cref="dirs"/>.</summary>
        public ushort dirId;
    }

    public class Info : File
    {
        /// <summary>Of the whole file (<see cref="Fnv64"/>).</summary>
        public ulong checksum;

        public uint size;
    }

    public sealed class Asset : Info
    {
        /// <summary>The places in <see cref="assets"/> of the files that this one needs.</summary>
        public uint[] dependencies = [];

        /// <summary>Whether the file's first bytes were replaced (<see cref="Container"/>).</summary>
        public bool isProtect;
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(version);
        writer.Write(dirs.Length);
        foreach (var dir in dirs)
            writer.Write(dir);
        writer.Write(binarys.Length);
        foreach (var file in binarys)
            Write(writer, file);
        writer.Write(assets.Length);
        foreach (var asset in assets)
        {
            Write(writer, asset);
            writer.Write(asset.isProtect);
            writer.Write(asset.dependencies.Length);
            foreach (var index in asset.dependencies)
                writer.Write(index);
        }
        return stream.ToArray();
    }

    /// <summary>Reads a manifest, which comes from outside: one that names what it does not list is refused.</summary>
    public static AppManifestData FromBytes(ReadOnlyMemory<byte> bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
        var manifest = new AppManifestData { version = reader.ReadUInt32() };
        manifest.dirs = ReadMany(reader, reader.ReadString);
        manifest.binarys = ReadMany(reader, () => Read(reader, new Info(), manifest.dirs.Length));
        manifest.assets = ReadMany(reader, () =>
        {
            var asset = Read(reader, new Asset(), manifest.dirs.Length);
            asset.isProtect = reader.ReadBoolean();
            asset.dependencies = ReadMany(reader, reader.ReadUInt32);
            return asset;
        });
        foreach (var asset in manifest.assets)
            foreach (var index in asset.dependencies)
                if (index >= manifest.assets.Length)
                    throw new InvalidDataException($"{asset.name} needs a file that the manifest lacks.");
        return manifest;
    }

    private static T[] ReadMany<T>(BinaryReader reader, Func<T> read)
    {
        var count = reader.ReadInt32();
        // Each entry takes a byte at least; a damaged count must not ask for all memory.
        if (count < 0 || count > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException("The manifest is damaged.");
        var items = new T[count];
        for (var i = 0; i < count; i++)
            items[i] = read();
        return items;
    }

    private static void Write(BinaryWriter writer, Info file)
    {
        writer.Write(file.name);
        writer.Write(file.dirId);
        writer.Write(file.checksum);
        writer.Write(file.size);
    }

    private static T Read<T>(BinaryReader reader, T file, int dirs) where T : Info
    {
        file.name = reader.ReadString();
        file.dirId = reader.ReadUInt16();
        file.checksum = reader.ReadUInt64();
        file.size = reader.ReadUInt32();
        if (file.dirId >= dirs)
            throw new InvalidDataException($"{file.name} lies in no directory of the manifest.");
        return file;
    }
}
