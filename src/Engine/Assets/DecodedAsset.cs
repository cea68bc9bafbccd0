using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Templates;
using K7.Engine.Text;

namespace K7.Engine.Assets;

/// <summary>
/// An asset on its way from a file to the object that the game uses. The slow half, reading and unpacking, may run on any
/// thread; <see cref="Finish"/>, which builds objects and sends pictures on their way, belongs to the main one.
/// </summary>
public sealed class DecodedAsset
{
    private readonly object _content;

    private DecodedAsset(object content) => _content = content;

    /// <summary>Reads a container; nothing when the bytes are none or are damaged.</summary>
    public static DecodedAsset? Read(ReadOnlyMemory<byte> file)
    {
        if (!Container.TryOpen(file, out var kind, out var payload))
            return null;
        try
        {
            return Read(kind, payload) is { } content ? new DecodedAsset(content) : null;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or ArgumentException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>The finished object, or nothing when it is of another type.</summary>
    /// <param name="assets">Where the pictures, fonts and motions come from that a template names.</param>
    public object? Finish(GamePlatform platform, Type type, string path, IAssetSource assets)
    {
        var asset = _content switch
        {
            TemplateNode node => new TemplateBuilder(assets).Build(node),
            (PictureFile picture, var parts) => Texture.FromFile(platform, picture, parts: parts as PictureParts, name: path),
            Page[] pages => new Atlas(path,
                [.. pages.Select((page, i) =>
                    (Texture.FromFile(platform, page.Picture, isWanted: i == 0, name: $"{path} {i + 1}"), page.Sprites))]),
            FontData font => Font.Load(platform, font.Faces),
            TemplateField[] fields => new TemplateBuilder(assets).BuildRecord(type, fields),
            string source => Shader.FromSource(platform, path, source),
            var finished => finished,
        };
        return type.IsInstanceOfType(asset) ? asset : null;
    }

    private static object? Read(AssetKind kind, ReadOnlyMemory<byte> payload)
    {
        switch (kind)
        {
            case AssetKind.Template:
                return TemplateNode.FromBytes(payload);
            case AssetKind.Picture:
                var parts = PictureParts.Read(ref payload);
                return PictureFile.Read(payload) is { } picture ? (picture, (object?)parts) : null;
            case AssetKind.Atlas:
                return Array.ConvertAll(AtlasData.PagesOf(payload),
                    page => new Page(page.Sprites, PictureFile.Read(page.Image) ?? throw new InvalidDataException()));
            case AssetKind.Font:
                return FontData.FromBytes(payload);
            case AssetKind.Motion:
                return MotionSet.FromBytes(payload);
            case AssetKind.Shader:
                return System.Text.Encoding.UTF8.GetString(payload.Span);
            case AssetKind.Data:
                using (var reader = new BinaryReader(new MemoryStream(payload.ToArray())))
                    return TemplateField.ReadAll(reader);
            case AssetKind.Manifest:
                return AppManifestData.FromBytes(payload);
            default:
                return null;
        }
    }

    private sealed record Page(SpriteData[] Sprites, PictureFile Picture);
}
