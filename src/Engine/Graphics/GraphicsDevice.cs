namespace K7.Engine.Graphics;

/// <summary>What textures, shaders and the canvas need of the graphics card.</summary>
internal abstract class GraphicsDevice : IDisposable
{
    public abstract void Dispose();
}
