using K7.Engine.Scene;

namespace K7.Engine.Tests.Scene;

/// <summary>Gives each test a running world without a window, which it steps by hand.</summary>
public abstract class WorldTest : IDisposable
{
    protected WorldTest()
    {
        GameScope.Begin();
        World = new World();
    }

    protected World World { get; }

    /// <summary>Frames of a sixty-fourth of a second, whose sums are exact.</summary>
    protected void Frames(int count)
    {
        for (; count > 0; count--)
            Frame(1 / 64.0);
    }

    protected virtual void Frame(double seconds) => World.Frame(seconds);

    public virtual void Dispose()
    {
        World.Dispose();
        GC.SuppressFinalize(this);
    }
}
