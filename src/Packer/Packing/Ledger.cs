namespace K7.Packer.Packing;

/// <summary>What was packed last time, from what, and where it lies. It stands beside the packed files.</summary>
internal sealed class Ledger
{
    private const int Format = 1;

    public Dictionary<string, Entry> Jobs { get; } = [];

    /// <summary>What a job made, and the digest of what it made it from.</summary>
    public sealed record Entry(string Digest, Output[] Files);

    /// <param name="Places">Below the output folder; a file may lie in the program and on the server.</param>
    public sealed record Output(string Path, uint Size, ulong Checksum, string[] Needs, string[] Places);

    /// <summary>An empty one when there is none, or none that this packer can read: then all is packed anew.</summary>
    public static Ledger Load(string file)
    {
        var ledger = new Ledger();
        if (!File.Exists(file))
            return ledger;
        using var reader = new BinaryReader(new MemoryStream(File.ReadAllBytes(file)));
        if (reader.ReadInt32() != Format)
            return ledger;
        for (var count = reader.ReadInt32(); count > 0; count--)
            ledger.Jobs.Add(reader.ReadString(), new Entry(reader.ReadString(), ReadMany(reader, () =>
                new Output(reader.ReadString(), reader.ReadUInt32(), reader.ReadUInt64(), ReadMany(reader, reader.ReadString),
                    ReadMany(reader, reader.ReadString)))));
        return ledger;
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Format);
        writer.Write(Jobs.Count);
        foreach (var (name, entry) in Jobs)
        {
            writer.Write(name);
            writer.Write(entry.Digest);
            writer.Write(entry.Files.Length);
            foreach (var file in entry.Files)
            {
                writer.Write(file.Path);
                writer.Write(file.Size);
                writer.Write(file.Checksum);
                WriteMany(writer, file.Needs);
                WriteMany(writer, file.Places);
            }
        }
        return stream.ToArray();
    }

    private static T[] ReadMany<T>(BinaryReader reader, Func<T> read)
    {
        var items = new T[reader.ReadInt32()];
        for (var i = 0; i < items.Length; i++)
            items[i] = read();
        return items;
    }

    private static void WriteMany(BinaryWriter writer, string[] items)
    {
        writer.Write(items.Length);
        foreach (var item in items)
            writer.Write(item);
    }
}
