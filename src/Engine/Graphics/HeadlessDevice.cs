namespace K7.Engine.Graphics;

/// <summary>No graphics card: everything succeeds and nothing is drawn.</summary>
internal sealed class HeadlessDevice : GraphicsDevice
{
    public override void Dispose() { }
}
