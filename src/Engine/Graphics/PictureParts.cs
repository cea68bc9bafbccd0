using System.Buffers.Binary;
using System.Text;
using K7.Engine.Assets;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// Small pictures that can be laid into a large one, each at its own place, such as the faces of a figure. They lie behind the large
/// picture in its file, and are unpacked with it.
/// </summary>
public sealed class PictureParts : IDisposable
{
    private readonly Dictionary<string, SpriteData> _places;
    private readonly PictureFile _sheet;
    private SKBitmap? _pixels;

    private PictureParts(string subject, AtlasData parts, PictureFile sheet) =>
        (Subject, _places, _sheet) = (subject, parts.Sprites.ToDictionary(part => part.Name), sheet);

    private static ReadOnlySpan<byte> Signature => "K7 Parts"u8;

    /// <summary>Whom or what the large picture shows.</summary>
    public string Subject { get; }

    /// <summary>
    /// From where to where across the window the large picture was drawn last. Whoever wants to know whether it still is, clears it.
    /// </summary>
    public (float Left, float Right)? Seen { get; set; }

    /// <summary>Puts parts behind a picture's file. Whoever doesn't know of them reads the picture alone.</summary>
    /// <param name="parts">Their left and upper borders tell where they belong.</param>
    public static byte[] Join(ReadOnlySpan<byte> picture, string subject, AtlasData parts)
    {
        byte[] name = Encoding.UTF8.GetBytes(subject), sheet = parts.ToBytes(), lengths = new byte[8];
        BinaryPrimitives.WriteInt32LittleEndian(lengths, name.Length);
        BinaryPrimitives.WriteInt32LittleEndian(lengths.AsSpan(4), sheet.Length);
        return [.. picture, .. name, .. sheet, .. lengths, .. Signature];
    }

    /// <summary>Takes a picture's file apart; most have no parts.</summary>
    public static PictureParts? Read(ref ReadOnlyMemory<byte> file)
    {
        var end = file.Length - Signature.Length - 8;
        if (end < 0 || !file.Span.EndsWith(Signature))
            return null;
        var name = BinaryPrimitives.ReadInt32LittleEndian(file.Span[end..]);
        var sheet = BinaryPrimitives.ReadInt32LittleEndian(file.Span[(end + 4)..]);
        if (name < 0 || sheet < 0 || (long)name + sheet > end)
            throw new InvalidDataException();
        var subject = Encoding.UTF8.GetString(file.Span.Slice(end - sheet - name, name));
        var parts = AtlasData.PagesOf(file.Slice(end - sheet, sheet))[0];
        file = file[..(end - sheet - name)];
        return new(subject, parts, PictureFile.Read(parts.Image) ?? throw new InvalidDataException());
    }

    public void Dispose() => _pixels?.Dispose();

    /// <summary>On any thread.</summary>
    internal void Unpack() => _pixels ??= _sheet.Unpack(0)[0];

    /// <summary>Replaces what the large picture shows at the part's place.</summary>
    internal void Lay(string name, Texture onto)
    {
        if (_pixels is null || !_places.TryGetValue(name, out var part))
            return;
        using var pixels = new SKBitmap();
        _pixels.ExtractSubset(pixels, SKRectI.Create(part.X, part.Y, part.Width, part.Height));
        onto.Update(part.Left, part.Top, pixels);
    }
}
