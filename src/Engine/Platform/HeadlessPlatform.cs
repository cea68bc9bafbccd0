using K7.Engine.Graphics;

namespace K7.Engine.Platform;

/// <summary>Stands in for the window in tests: nothing is shown, nothing waits, and input comes from the test.</summary>
internal sealed class HeadlessPlatform(int width, int height) : GamePlatform(new HeadlessDevice())
{
    public override int PixelWidth => width;
    public override int PixelHeight => height;
    public override bool CloseRequested => false;
    public override bool IsMinimized => false;
    public override int TargetFrameRate { get; set; } = 60;
    public override string Clipboard { get; set; } = "";

    public override void PumpEvents() => Input.Step();

    public override void Present() => Canvas.EndFrame();

    public override Task<bool> OpenUrl(Uri url)
    {
        WebLink.Check(url);
        return Task.FromResult(false);
    }

    public override byte[] Capture(out int width, out int height)
    {
        (width, height) = (PixelWidth, PixelHeight);
        return new byte[width * height * 4];
    }

    public override void Dispose() => Device.Dispose();
}
