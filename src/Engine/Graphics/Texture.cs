using System.Numerics;
using K7.Engine.Platform;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// A picture in the graphics card's memory. It stays smooth when it is drawn smaller. After its end it draws nothing, so that
/// whoever still holds it does no harm.
/// </summary>
public sealed class Texture : IDisposable
{
    internal const int MostSmallerCopies = 4;

    private const int ScreenWidth = 1136, ScreenHeight = 640, LargePixels = 256 * 256;

    /// <summary>The bytes that go to the card at once. A frame hardly notices them.</summary>
    private const int Piece = 1 << 18;

    private readonly GraphicsDevice _device;

    /// <summary>Where its pixels come from, if they weren't given.</summary>
    private readonly PictureFile? _file;

    private Opacity? _opacity;
    private string[] _laid = [];
    private bool _isLaid = true;

    /// <summary>While its pixels are on their way to the card, the next row, in one of its sizes.</summary>
    private (int Size, int Row)? _arriving;

    internal Texture(GraphicsDevice device, int width, int height, ReadOnlySpan<byte> pixels, TextureKind kind = default)
        : this(device, width, height, kind, null) => Id = device.CreateTexture(width, height, pixels, kind, smallerCopies: 0);

    private Texture(GraphicsDevice device, int width, int height, TextureKind kind, PictureFile? file)
    {
        (_device, Width, Height, Kind, _file) = (device, width, height, kind, file);
        device.Textures.Add(this);
    }

    /// <summary>The path of the asset that it came with, if any.</summary>
    public string Name { get; private init; } = "";

    public int Width { get; }
    public int Height { get; }
    public bool IsDisposed { get; private set; }

    /// <summary>What can be laid into it, if anything.</summary>
    public PictureParts? Parts { get; private init; }

    /// <summary>Whether drawing it takes no waiting.</summary>
    public bool IsReady => IsOnCard || IsDisposed;

    private bool IsOnCard => Id != 0 && _arriving is null;

    /// <summary>0 while there is no room on the card for it.</summary>
    internal uint Id { get; private set; }

    internal TextureKind Kind { get; }

    /// <summary>Through how many screens nobody has drawn or fetched it.</summary>
    internal int ScreensUnwanted { get; set; }

    /// <summary>What its pixels take on the card now.</summary>
    public long Bytes => Id == 0 ? 0 : Size;

    /// <summary>What they take there when they come.</summary>
    internal long Size => Kind == TextureKind.Glyphs ? Width * Height
        : Width * Height * (HasSmallerCopies ? 16L : 12) / 3;

    /// <summary>Whether its pixels take so much that they aren't kept for another time.</summary>
    internal bool IsLarge => Width * Height > LargePixels;

    private int SmallerCopies => Kind == TextureKind.Picture
        ? Math.Min(MostSmallerCopies, BitOperations.Log2((uint)Math.Min(Width, Height)))
        : 0;

    /// <summary>Whether its smaller copies show the present picture.</summary>
    internal bool HasSmallerCopies { get; set; }

    /// <summary>Uploads premultiplied RGBA pixels, from the top left corner. Main thread only.</summary>
    public static Texture FromPixels(GamePlatform platform, int width, int height, ReadOnlySpan<byte> rgba)
    {
        CheckSize(width, height, rgba, TextureKind.Picture);
        var bgra = rgba.ToArray();
        for (var i = 0; i < bgra.Length; i += 4)
            (bgra[i], bgra[i + 2]) = (bgra[i + 2], bgra[i]);
        return new Texture(platform.Device, width, height, bgra);
    }

    public static Texture FromImage(GamePlatform platform, PixelImage image) =>
        FromPixels(platform, image.Width, image.Height, image.Rgba);

    /// <summary>It can be used at once; its pixels follow through the <see cref="PictureQueue"/>. Main thread only.</summary>
    /// <param name="isWanted">Without it they stay in the file until the picture is fetched or drawn.</param>
    /// <param name="parts">What can be laid into it. It ends with the picture.</param>
    public static Texture FromFile(
        GamePlatform platform, PictureFile file, bool isWanted = true, PictureParts? parts = null, string name = "")
    {
        if (!platform.Device.ShowsPixels)
            return new Texture(platform.Device, file.Width, file.Height, []) { Name = name, Parts = parts }.Listed(platform);
        var kind = file is { IsOpaque: true, Width: >= ScreenWidth, Height: >= ScreenHeight } ? TextureKind.Backdrop : default;
        var texture = new Texture(platform.Device, file.Width, file.Height, kind, file) { Name = name, Parts = parts }.Listed(platform);
        if (isWanted)
            texture.Fetch();
        return texture;
    }

    /// <summary>Says that it will be drawn soon, so that its pixels are there in time.</summary>
    public void Fetch()
    {
        ScreensUnwanted = 0;
        if (!IsReady)
            _device.Pictures.Ask(this);
    }

    /// <summary>Replaces a part of the picture. Colours come blue first.</summary>
    public void Update(int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        CheckSize(width, height, pixels, Kind);
        if (x < 0 || y < 0 || x + width > Width || y + height > Height)
            throw new ArgumentException($"The part {x}, {y}, {width} x {height} leaves the picture of {Width} x {Height}.");
        if (!IsThere())
            return;
        _device.UpdateTexture(this, x, y, width, height, pixels);
        _opacity?.Fill(x, y, width, height);
        HasSmallerCopies = false;
    }

    /// <summary>The same in its smaller copies, too, as making them anew would take a driver without a card a frame or two.</summary>
    internal void Update(int x, int y, SKBitmap[] sizes)
    {
        for (var i = 0; i <= (HasSmallerCopies ? SmallerCopies : 0); i++)
            _device.UpdateTexture(this, x >> i, y >> i, sizes[i].Width, sizes[i].Height, sizes[i].GetPixelSpan(), i);
        _opacity?.Fill(x, y, sizes[0].Width, sizes[0].Height);
    }

    /// <summary>
    /// Lays parts into the picture, one over the other, as soon as they are unpacked. They stay until others cover them. The others
    /// are named after the first, as "smile-open" after "smile". Names that there are none of do nothing.
    /// </summary>
    public void Lay(params string[] parts)
    {
        (_laid, _isLaid) = (parts, _file is null);
        LayFetched();
    }

    /// <param name="wait">For parts that were asked for before the picture came: both are seen at once.</param>
    internal void LayFetched(bool wait = false)
    {
        var isWanted = IsOnCard || _device.Pictures.Awaits(this);
        if (_isLaid || !isWanted || Parts?.Fetch(_laid[0], wait) != true || !IsOnCard)
            return;
        foreach (var part in _laid)
            Parts.Lay(part, this);
        _isLaid = true;
    }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        _device.Pictures.Changing.Remove(this);
        Parts?.Dispose();
        DropPixels();
        _device.Textures.Remove(this);
    }

    /// <summary>Whether it can be drawn now. Pixels that are still on their way are waited for.</summary>
    internal bool IsThere()
    {
        ScreensUnwanted = 0;
        if (!IsReady)
            _device.Pictures.Hurry(this);
        return IsOnCard;
    }

    /// <summary>Whether nothing shines through this part, told in pixels. Only known of pictures from files.</summary>
    internal bool IsOpaque(Rect part) => _file is { IsOpaque: true } || _opacity?.IsFull(part) == true;

    /// <summary>
    /// Changes with what <see cref="Trim"/> says, and is negative while it isn't known where the picture is empty.
    /// </summary>
    internal int Filling => IsOnCard && _opacity is { } opacity ? opacity.Changes : -1;

    /// <summary>This part without its empty margins, told in pixels.</summary>
    internal Rect Trim(Rect part) => _opacity?.Trim(part) ?? part;

    /// <summary>From where to where there is more in this part than a light's glow, told in pixels.</summary>
    internal (float Left, float Right) Breadth(Rect part) => _opacity?.Breadth(part) ?? (part.X, part.Right);

    /// <summary>On any thread, and with the smaller copies: a driver without a card would take a frame or two for them.</summary>
    internal SKBitmap[] Unpack()
    {
        var sizes = _file!.Unpack(SmallerCopies);
        if (!_file.IsOpaque)
            _opacity ??= new Opacity(sizes[0]);
        return sizes;
    }

    /// <summary>Brings the next piece of the unpacked picture to the card. True when that was the last.</summary>
    internal bool Arrive(SKBitmap[] sizes)
    {
        if (Id == 0)
            Id = _device.CreateTexture(Width, Height, [], Kind, sizes.Length - 1);
        var (size, row) = _arriving ?? (0, 0);
        var (pixels, width) = (sizes[size], sizes[size].RowBytes);
        var rows = Math.Clamp(Piece / width, 1, pixels.Height - row);
        _device.UpdateTexture(this, 0, row, pixels.Width, rows, pixels.GetPixelSpan().Slice(row * width, rows * width), size);
        _arriving = row + rows < pixels.Height ? (size, row + rows) : size + 1 < sizes.Length ? (size + 1, 0) : null;
        if (_arriving is not null)
            return false;
        HasSmallerCopies = sizes.Length > 1;
        _isLaid = _laid.Length == 0;
        LayFetched(wait: true);
        return true;
    }

    /// <summary>Frees the pixels of one that has a file. They come back when it is fetched or drawn.</summary>
    public void PutAway()
    {
        if (_file is not null)
            DropPixels();
    }

    private Texture Listed(GamePlatform platform)
    {
        if (Parts is not null)
            platform.Pictures.Changing.Add(this);
        return this;
    }

    private void DropPixels()
    {
        _device.Pictures.Cancel(this);
        if (Id != 0)
            _device.Drop(Id);
        (Id, _arriving) = (0, null);
    }

    private static void CheckSize(int width, int height, ReadOnlySpan<byte> pixels, TextureKind kind)
    {
        if (width <= 0 || height <= 0 || pixels.Length != width * height * (kind == TextureKind.Glyphs ? 1 : 4))
            throw new ArgumentException($"{pixels.Length} bytes are no picture of {width} x {height} pixels.");
    }
}
