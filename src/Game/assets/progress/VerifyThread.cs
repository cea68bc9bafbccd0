namespace K7.Game;

/// <summary>
/// Checks many files beside the frames: of n threads, thread k takes the entries k, k + n, k + 2n and so on. An entry whose
/// check fails counts like any other.
/// </summary>
public sealed class VerifyThread
{
    public const int CreateThreadNum = 4;

    private readonly int _count;
    private int _finished;
    private volatile bool _isAborted;

    /// <param name="check">Is given the entry's place; several run at the same time.</param>
    public VerifyThread(int count, Action<int> check)
    {
        _count = count;
        var threads = Math.Min(count, CreateThreadNum);
        for (var k = 0; k < threads; k++)
        {
            var first = k;
            Task.Factory.StartNew(() => Work(first, threads, check), TaskCreationOptions.LongRunning);
        }
    }

    public bool IsAlive => Volatile.Read(ref _finished) < _count;

    /// <summary>From 0 to 1.</summary>
    public float Progress => _count == 0 ? 1 : (float)Volatile.Read(ref _finished) / _count;

    /// <summary>Lets the checks under way end, and begins no more.</summary>
    public void AbortThread() => _isAborted = true;

    private void Work(int first, int step, Action<int> check)
    {
        for (var i = first; i < _count && !_isAborted; i += step)
        {
            try
            {
                check(i);
            }
            catch (Exception e)
            {
                App.LogException(e);
            }
            finally
            {
                Interlocked.Increment(ref _finished);
            }
        }
    }
}
