using K7.Engine.Graphics;

namespace K7.Engine.Platform;

/// <summary>The real window.</summary>
internal sealed class WindowPlatform : GamePlatform
{
    public WindowPlatform(WindowOptions options) : base(new HeadlessDevice()) => throw new NotImplementedException();

    public override int PixelWidth => 0;
    public override int PixelHeight => 0;
    public override bool CloseRequested => false;
    public override bool IsMinimized => false;
    public override bool IsFocused => false;
    public override int TargetFrameRate { get; set; }
    public override string Clipboard { get; set; } = "";
    public override void PumpEvents() { }
    public override void Present() { }
    public override void OpenUrl(Uri url) => WebLink.Open(url);
    public override byte[] Capture(out int width, out int height) => throw new NotImplementedException();
    public override void Dispose() { }
}
