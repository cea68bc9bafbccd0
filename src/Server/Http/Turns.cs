namespace K7.Server.Http;

/// <summary>Lets the requests that touch the same thing go one after the other, while others go on.</summary>
internal sealed class Turns<TKey> where TKey : notnull
{
    private sealed class Line
    {
        public readonly SemaphoreSlim Gate = new(1);
        public int Waiting;
    }

    private readonly Dictionary<TKey, Line> _lines = [];

    /// <param name="left">Lets somebody leave the line again.</param>
    public async Task<IDisposable> Take(TKey key, CancellationToken left = default)
    {
        Line? line;
        lock (_lines)
        {
            if (!_lines.TryGetValue(key, out line))
                _lines.Add(key, line = new Line());
            line.Waiting++;
        }
        try
        {
            await line.Gate.WaitAsync(left);
        }
        catch
        {
            Leave(key, line);
            throw;
        }
        return new Turn(() =>
        {
            line.Gate.Release();
            Leave(key, line);
        });
    }

    /// <summary>Waits in several lines. All who do so go through them in the same order, so nobody waits for ever.</summary>
    public async Task<IDisposable> TakeAll(IEnumerable<TKey> keys)
    {
        var turns = new Stack<IDisposable>();
        foreach (var key in keys.Distinct().Order())
            turns.Push(await Take(key));
        return new Turn(() =>
        {
            while (turns.TryPop(out var turn))
                turn.Dispose();
        });
    }

    private void Leave(TKey key, Line line)
    {
        lock (_lines)
        {
            if (--line.Waiting == 0)
                _lines.Remove(key);
        }
    }

    private sealed class Turn(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
