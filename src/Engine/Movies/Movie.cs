using K7.Engine.Assets;

namespace K7.Engine.Movies;

/// <summary>
/// A film made of pictures that move: scene after scene, each with its layers from back to front, to one piece of music.
/// Its file takes some 50 KB a picture and holds them all; the music is a cue of a sheet.
/// </summary>
/// <param name="Width">Of the frame, in units; places in the film count from its middle, y up.</param>
/// <param name="SheetPath">Where the cue sheet lies, such as "Sound003/Sound003_001_001"; its name is the last part.</param>
public sealed record Movie(float Width, float Height, string SheetPath, string Cue, MoviePicture[] Pictures, MovieScene[] Scenes)
{
    private static ReadOnlySpan<byte> Signature => "K7Movie1"u8;

    /// <summary>In seconds.</summary>
    public float Length => Scenes.Length == 0 ? 0 : Scenes.Max(scene => scene.Start + scene.Length);

    /// <summary>A checksum stands in front, so that a damaged file is refused as a whole.</summary>
    public byte[] ToBytes()
    {
        using var body = new MemoryStream();
        using var writer = new BinaryWriter(body);
        writer.Write(Width);
        writer.Write(Height);
        writer.Write(SheetPath);
        writer.Write(Cue);
        writer.Write(Pictures.Length);
        foreach (var picture in Pictures)
        {
            writer.Write(picture.Width);
            writer.Write(picture.Height);
            writer.Write(picture.File.Length);
            writer.Write(picture.File);
        }
        writer.Write(Scenes.Length);
        foreach (var scene in Scenes)
            scene.Write(writer);
        return [.. Signature, .. BitConverter.GetBytes(Fnv64.Of(body.ToArray())), .. body.ToArray()];
    }

    /// <summary>Throws an <see cref="InvalidDataException"/> when the bytes are no film, or a damaged one.</summary>
    public static Movie FromBytes(byte[] file)
    {
        var start = Signature.Length + sizeof(ulong);
        if (file.Length < start || !file.AsSpan(0, Signature.Length).SequenceEqual(Signature))
            throw new InvalidDataException("It is no film.");
        if (Fnv64.Of(file.AsSpan(start)) != BitConverter.ToUInt64(file, Signature.Length))
            throw new InvalidDataException("The film is damaged.");
        using var reader = new BinaryReader(new MemoryStream(file, start, file.Length - start));
        var (width, height, sheet, cue) = (reader.ReadSingle(), reader.ReadSingle(), reader.ReadString(), reader.ReadString());
        var pictures = new MoviePicture[reader.ReadInt32()];
        for (var i = 0; i < pictures.Length; i++)
            pictures[i] = new MoviePicture(reader.ReadSingle(), reader.ReadSingle(), reader.ReadBytes(reader.ReadInt32()));
        var scenes = new MovieScene[reader.ReadInt32()];
        for (var i = 0; i < scenes.Length; i++)
            scenes[i] = MovieScene.Read(reader);
        return new Movie(width, height, sheet, cue, pictures, scenes);
    }
}
