using System.Buffers.Binary;
using System.Text;
using K7.Engine.Assets;
using K7.Engine.Scene;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// Small pictures that can be laid into a large one, each at its own place, such as the faces of a figure. They lie behind the large
/// picture in its file. All of them would take megabytes unpacked, so only those stay that belong together: "smile" and the parts
/// that are named after it, such as "smile-closed".
/// </summary>
public sealed class PictureParts : IDisposable
{
    /// <summary>Unpacking takes megabytes for a moment, and a whole troupe may laugh at once.</summary>
    private static readonly Lock OneByOne = new();

    private readonly Dictionary<string, SpriteData> _places;
    private readonly PictureFile _sheet;
    private Family? _family;
    private Task<Family>? _next;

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

    public void Dispose()
    {
        _family?.Dispose();
        _next?.ContinueWith(static next => next.Result.Dispose(), TaskScheduler.Default);
        (_family, _next) = (null, null);
    }

    /// <summary>Whether these parts can be laid now. Otherwise they are being unpacked, and can be waited for.</summary>
    internal bool Fetch(string first, bool wait)
    {
        while (_family?.First != first)
        {
            _next ??= Background.Prepare(() => Unpack(first));
            if (!wait && !_next.IsCompleted)
                return false;
            _family?.Dispose();
            (_family, _next) = (_next.Result, null);
        }
        return true;
    }

    /// <summary>Replaces what the large picture shows at the part's place, if it was fetched.</summary>
    internal void Lay(string name, Texture onto)
    {
        if (_family?.Parts.GetValueOrDefault(name) is { } sizes)
            onto.Update(_places[name].Left, _places[name].Top, sizes);
    }

    private Family Unpack(string first)
    {
        lock (OneByOne)
        {
            using var sheet = _sheet.Unpack(0)[0];
            return new(first, _places.Values
                .Where(part => part.Name == first || part.Name.StartsWith($"{first}-", StringComparison.Ordinal))
                .ToDictionary(part => part.Name, part => CutOut(sheet, part)));
        }
    }

    /// <summary>The part, and then its smaller copies.</summary>
    private static SKBitmap[] CutOut(SKBitmap sheet, SpriteData part)
    {
        using var pixels = new SKBitmap();
        sheet.ExtractSubset(pixels, SKRectI.Create(part.X, part.Y, part.Width, part.Height));
        var sizes = new SKBitmap[1 + Texture.MostSmallerCopies];
        for (var i = 0; i < sizes.Length; i++)
            sizes[i] = PictureFile.Scale(pixels, Math.Max(1, part.Width >> i), Math.Max(1, part.Height >> i),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return sizes;
    }

    private sealed record Family(string First, Dictionary<string, SKBitmap[]> Parts) : IDisposable
    {
        public void Dispose()
        {
            foreach (var size in Parts.Values.SelectMany(sizes => sizes))
                size.Dispose();
        }
    }
}
