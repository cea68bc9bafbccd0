namespace K7.Engine.Assets;

/// <summary>A typeface as it lies in a file: one font file for each weight, from the thinnest to the boldest.</summary>
public sealed record FontData(IReadOnlyList<(int Weight, byte[] File)> Faces)
{
    public byte[] ToBytes()
    {
        using var stream = new MemoryStream(Faces.Sum(face => face.File.Length) + 64);
        using var writer = new BinaryWriter(stream);
        writer.Write(Faces.Count);
        foreach (var (weight, file) in Faces)
        {
            writer.Write(weight);
            writer.Write(file.Length);
            writer.Write(file);
        }
        return stream.ToArray();
    }

    public static FontData FromBytes(ReadOnlyMemory<byte> bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
        var faces = new (int, byte[])[reader.ReadInt32()];
        for (var i = 0; i < faces.Length; i++)
            faces[i] = (reader.ReadInt32(), reader.ReadBytes(reader.ReadInt32()));
        return new FontData(faces);
    }
}
