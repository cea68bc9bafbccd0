namespace K7.Game;

/// <summary>A group of workers that check files beside the frames.</summary>
public sealed class VerifyThread(int threadNum)
{
    public const int CreateThreadNum = 4;

    private readonly List<Task> _threads = [];
    private int _count;
    private int _finished;
    private volatile bool _isAborted;

    public bool IsAlive => _threads.Exists(static thread => !thread.IsCompleted);

    /// <summary>How far a <see cref="Check"/> is, from 0 to 1.</summary>
    public float Progress => _count == 0 ? 1 : (float)Volatile.Read(ref _finished) / _count;

    /// <summary>
    /// Of n workers, worker k takes the entries k, k + n, k + 2n and so on. An entry whose check fails counts like any other.
    /// </summary>
    /// <param name="check">Is given the entry's place; several run at the same time.</param>
    public static VerifyThread Check(int count, Action<int> check)
    {
        var group = new VerifyThread(Math.Min(count, CreateThreadNum)) { _count = count };
        group.StartThread(first => group.Work(first, check));
        return group;
    }

    /// <param name="action">Is given the number of its worker.</param>
    public void StartThread(Action<int> action) =>
        _threads.AddRange(Enumerable.Range(0, threadNum).Select(k => Background.Run(() => action(k))));

    /// <summary>Lets the checks under way end, and begins no more.</summary>
    public void AbortThread() => _isAborted = true;

    private void Work(int first, Action<int> check)
    {
        for (var i = first; i < _count && !_isAborted; i += threadNum)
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
