using K7.Engine.Scene;

namespace K7.Engine.Assets;

/// <summary>A load that goes on beside the frames. Routines can wait for it.</summary>
public sealed class AssetLoad : IWait
{
    private readonly Task _work;
    private readonly Func<object?> _finish;

    internal AssetLoad(Task work, Func<object?> finish)
    {
        _work = work;
        _finish = finish;
    }

    public bool IsDone => _work.IsCompleted;

    /// <summary>
    /// The object, or nothing when there is none. Asking finishes it, on the main thread, and waits when it must.
    /// </summary>
    public object? Asset
    {
        get
        {
            _work.Wait();
            return _finish();
        }
    }
}
