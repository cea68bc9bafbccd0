namespace K7.Server.Http;

/// <summary>Lets the requests of one device go one after the other, while those of others go on.</summary>
internal sealed class Turns
{
    private sealed class Line
    {
        public readonly SemaphoreSlim Gate = new(1);
        public int Waiting;
    }

    private readonly Dictionary<Int128, Line> _lines = [];

    public async Task<IDisposable> Take(byte[] device)
    {
        var key = System.Buffers.Binary.BinaryPrimitives.ReadInt128LittleEndian(device);
        Line? line;
        lock (_lines)
        {
            if (!_lines.TryGetValue(key, out line))
                _lines.Add(key, line = new Line());
            line.Waiting++;
        }
        await line.Gate.WaitAsync();
        return new Turn(this, key, line);
    }

    private sealed class Turn(Turns turns, Int128 key, Line line) : IDisposable
    {
        public void Dispose()
        {
            line.Gate.Release();
            lock (turns._lines)
            {
                if (--line.Waiting == 0)
                    turns._lines.Remove(key);
            }
        }
    }
}
