namespace K7.Engine.Audio;

/// <summary>
/// Decodes sounds on a thread of its own, one block of each in turn, so that a click needn't wait for a piece of music.
/// </summary>
internal sealed class Decoder : IDisposable
{
    private readonly Queue<(CueSheet Sheet, Samples Samples)> _queue = new();
    private readonly Action<string> _report;
    private Thread? _thread;
    private bool _stopped;

    /// <param name="report">Called on the decoder's thread with what went wrong.</param>
    public Decoder(Action<string> report) => _report = report;

    public Samples Decode(CueSheet sheet, Wave wave)
    {
        var samples = new Samples(wave);
        lock (_queue)
        {
            _queue.Enqueue((sheet, samples));
            Monitor.Pulse(_queue);
        }
        if (_thread == null)
        {
            _thread = new Thread(Run) { IsBackground = true, Name = "sound decoder" };
            _thread.Start();
        }
        return samples;
    }

    public void Dispose()
    {
        lock (_queue)
        {
            _stopped = true;
            Monitor.Pulse(_queue);
        }
        _thread?.Join();
    }

    private void Run()
    {
        var scratch = new float[8192];
        while (Next() is var (sheet, samples))
        {
            try
            {
                if (samples.DecodeBlock(scratch))
                    lock (_queue)
                        _queue.Enqueue((sheet, samples));
            }
            catch (Exception e)
            {
                // The decoding library throws what it likes at a damaged file; the sound then is silence.
                _report($"{sheet.Name}: {e.Message}");
            }
        }
    }

    private (CueSheet, Samples)? Next()
    {
        lock (_queue)
        {
            while (_queue.Count == 0 && !_stopped)
                Monitor.Wait(_queue);
            return _stopped ? null : _queue.Dequeue();
        }
    }
}
