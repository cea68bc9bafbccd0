using System.Diagnostics;

namespace K7.Packer.Packing;

/// <summary>Says every second what is being packed and how far it is. Work that takes less than that stays silent.</summary>
/// <param name="inPlace">Whether each line takes the place of the one before, as it can in a terminal.</param>
public sealed class PackingProgress(TextWriter writer, bool inPlace)
{
    private const int BarLength = 24, LineLength = 78;

    private readonly Lock _gate = new();
    private readonly List<Job> _running = [];
    private readonly Dictionary<Job, long> _starts = [];
    private readonly Dictionary<string, (int Jobs, TimeSpan Time)> _spent = [];
    private Timer? _timer;
    private double _all, _done;
    private bool _hasSpoken;

    /// <summary>How long the jobs took together, by their kind.</summary>
    public IEnumerable<string> Times => _spent.OrderByDescending(kind => kind.Value.Time)
        .Select(kind => $"{kind.Value.Time.TotalSeconds,7:0.0} s {kind.Value.Jobs,5} × {kind.Key}");

    public void Begin(IEnumerable<Job> jobs)
    {
        _all = jobs.Sum(WeightOf);
        _timer = new Timer(_ => Tell(), null, 1000, inPlace ? 250 : 3000);
    }

    public void Started(Job job)
    {
        lock (_gate)
        {
            _running.Add(job);
            _starts[job] = Stopwatch.GetTimestamp();
        }
    }

    public void Finished(Job job)
    {
        lock (_gate)
        {
            _running.Remove(job);
            _done += WeightOf(job);
            var (jobs, time) = _spent.GetValueOrDefault(KindOf(job));
            _spent[KindOf(job)] = (jobs + 1, time + Stopwatch.GetElapsedTime(_starts[job]));
        }
    }

    public void End()
    {
        _timer?.Dispose();
        lock (_gate)
            if (_hasSpoken && inPlace)
                writer.Write($"\r{"",LineLength}\r");
    }

    private static string KindOf(Job job) =>
        job.Name.Split(' ')[0] is var word && Path.HasExtension(word) ? Path.GetExtension(word) : word;

    /// <summary>Roughly the seconds of one core, so that the bar moves evenly.</summary>
    private static double WeightOf(Job job) => KindOf(job) switch
    {
        "music" => 5,
        "film" => 3,
        "card" or "room" or "sound" => 1,
        "poster" or "title" or ".png" => 0.35,
        ['.', ..] => 0.005,
        _ => 0.1,
    };

    /// <summary>What a job that isn't over counts already, so that the bar doesn't wait for the end of a long one.</summary>
    private double BegunOf(Job job)
    {
        var seconds = Stopwatch.GetElapsedTime(_starts[job]).TotalSeconds;
        return WeightOf(job) * seconds / (seconds + WeightOf(job));
    }

    private void Tell()
    {
        lock (_gate)
        {
            if (_running.Count == 0)
                return;
            var share = (_done + _running.Sum(BegunOf)) / _all;
            var bar = new string('#', (int)(share * BarLength)).PadRight(BarLength, '.');
            // What follows the second word is for the packer, such as the order in which a piece is played.
            var name = string.Join(' ', _running[^1].Name.Split(' ').Take(2));
            var line = $"[{bar}] {share * 100,3:0}%  {name}";
            writer.Write(inPlace ? "\r" + line.PadRight(LineLength)[..LineLength] : line + "\n");
            _hasSpoken = true;
        }
    }
}
