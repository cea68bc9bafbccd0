namespace K7.Engine.Assets;

/// <summary>
/// One page of a sheet of small pictures as it lies in a file: the sprites by name, then the page as an encoded image. A
/// sheet's pages follow each other.
/// </summary>
public sealed record AtlasData(SpriteData[] Sprites, byte[] Image)
{
    public byte[] ToBytes()
    {
        using var stream = new MemoryStream(Image.Length + Sprites.Length * 48);
        using var writer = new BinaryWriter(stream);
        writer.Write(Sprites.Length);
        foreach (var s in Sprites)
        {
            writer.Write(s.Name);
            foreach (var side in (ReadOnlySpan<int>)[s.X, s.Y, s.Width, s.Height, s.Left, s.Top, s.Right, s.Bottom])
                writer.Write((ushort)side);
            writer.Write(s.PixelsPerUnit);
        }
        writer.Write(Image.Length);
        writer.Write(Image);
        return stream.ToArray();
    }

    public static AtlasData[] PagesOf(ReadOnlyMemory<byte> bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
        var pages = new List<AtlasData>();
        do
            pages.Add(Read(reader));
        while (reader.BaseStream.Position < bytes.Length);
        return [.. pages];
    }

    private static AtlasData Read(BinaryReader reader)
    {
        var sprites = new SpriteData[reader.ReadInt32()];
        for (var i = 0; i < sprites.Length; i++)
            sprites[i] = new SpriteData(
                reader.ReadString(),
                reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(),
                reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(),
                reader.ReadSingle());
        return new AtlasData(sprites, reader.ReadBytes(reader.ReadInt32()));
    }
}
