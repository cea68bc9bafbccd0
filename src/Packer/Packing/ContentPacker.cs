using System.Collections.Concurrent;
using K7.Api;
using K7.Engine.Assets;
using K7.Packer.Text;

namespace K7.Packer.Packing;

/// <summary>
/// Packs the content into two folders: "builtin", which ships with the program, and "assets", which the asset server
/// hands out. Only jobs whose digest changed run, on all cores; files that nothing makes any more are removed. It may be broken
/// off at any moment: the next run goes on from there, also with other content.
/// </summary>
public sealed class ContentPacker(string output, Shipping shipping)
{
    /// <summary>At most so much work is lost with a run that is broken off.</summary>
    private static readonly TimeSpan NoteEvery = TimeSpan.FromSeconds(3);

    private readonly ConcurrentDictionary<string, string> _errors = [];
    private readonly ConcurrentDictionary<string, Ledger.Entry> _made = [];
    private readonly CountdownEvent _firstOnes = new(0);
    private IReadOnlyCollection<Job> _jobs = [];
    private Ledger _last = new();

    /// <summary>What is wrong in the content, once for each place. All else was packed.</summary>
    public IReadOnlyCollection<string> Errors => _errors.Values.Order(StringComparer.Ordinal).ToArray();

    /// <summary>Tells whoever waits how far the work is.</summary>
    public PackingProgress? Progress { get; init; }

    /// <summary>The names of the jobs that ran.</summary>
    public ICollection<string> Done => _made.Keys;

    /// <summary>How many jobs there are.</summary>
    public int Count => _jobs.Count;

    public void Run(IReadOnlyCollection<Job> jobs)
    {
        _jobs = jobs;
        Directory.CreateDirectory(output);
        using var turn = WaitForTurn();
        var ledgerFile = Path.Combine(output, "ledger");
        _last = Ledger.Load(ledgerFile);
        var stale = jobs.Where(job => _last.Jobs.GetValueOrDefault(job.Name)?.Digest != job.Digest).ToArray();
        // From here on files of both kinds lie there, so the last notes no longer hold for what changes.
        foreach (var name in _last.Jobs.Keys.Except(jobs.Except(stale).Select(job => job.Name)).ToArray())
            _last.Jobs[name] = _last.Jobs[name] with { Digest = "" };
        Note();
        RunAll(stale, Note);

        var ledger = new Ledger();
        foreach (var job in jobs)
            if (_made.TryGetValue(job.Name, out var entry))
                ledger.Jobs.Add(job.Name, entry);
            else if (_last.Jobs.TryGetValue(job.Name, out var old))
                ledger.Jobs.Add(job.Name, Keep(old, failed: old.Digest != job.Digest));
        RemoveOrphans(ledger);
        Renew(Path.Combine(output, "assets", ServerNames.Manifest),
            Container.Wrap(AssetKind.Manifest, ManifestWriter.Write(ledger).ToBytes()));
        Renew(ledgerFile, ledger.ToBytes());

        void Note() => Renew(ledgerFile, SoFar().ToBytes());
    }

    /// <summary>The packed assets of a kind, with their payloads. For jobs that are not among the first.</summary>
    public IEnumerable<(string Path, ReadOnlyMemory<byte> Payload)> Packed(AssetKind kind)
    {
        _firstOnes.Wait();
        var entries = _jobs.Select(job => _made.GetValueOrDefault(job.Name) ?? _last.Jobs.GetValueOrDefault(job.Name));
        foreach (var file in entries.SelectMany(entry => entry?.Files ?? []))
            if (AssetEndings.KindOf(file.Path) == kind
                && Container.TryOpen(File.ReadAllBytes(Path.Combine(output, file.Places[0])), out _, out var payload))
                yield return (file.Path, payload);
    }

    /// <summary>A draft that one of the first jobs packs. For jobs that are not among them.</summary>
    public byte[] ReadDraft(string path)
    {
        _firstOnes.Wait();
        return File.ReadAllBytes(Path.Combine(output, path));
    }

    /// <summary>The file of a draft from an earlier run, when there is one.</summary>
    public string? FindDraft(string path) => Path.Combine(output, path) is var file && File.Exists(file) ? file : null;

    /// <summary>
    /// What is true in the middle of a run. The files that a job made before stay known, so that somebody removes those that it no
    /// longer makes.
    /// </summary>
    private Ledger SoFar()
    {
        var (ledger, made) = (new Ledger(), _made.ToDictionary());
        foreach (var (name, before) in _last.Jobs)
            ledger.Jobs[made.ContainsKey(name) ? $"{name}, before" : name] = before;
        foreach (var (name, now) in made)
            ledger.Jobs[name] = now;
        return ledger;
    }

    /// <summary>The first ones are all under way before another begins, so nobody waits for them for ever.</summary>
    private void RunAll(Job[] jobs, Action note)
    {
        _firstOnes.Reset(jobs.Count(job => job.IsFirst));
        var queue = new ConcurrentQueue<Job>(jobs.OrderBy(job => job.IsFirst ? 0 : job.IsLast ? 2 : 1));
        Progress?.Begin(jobs);
        Task[] workers = [.. Enumerable.Range(0, Environment.ProcessorCount)
            .Select(_ => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning))];
        while (!Task.WaitAll(workers, NoteEvery))
            note();
        Progress?.End();

        void Work()
        {
            while (queue.TryDequeue(out var job))
            {
                Progress?.Started(job);
                if (Make(job) is { } entry)
                    _made[job.Name] = entry;
                if (job.IsFirst)
                    _firstOnes.Signal();
                Progress?.Finished(job);
            }
        }
    }

    /// <summary>Two builds may want to pack at the same time; the second then finds the work done.</summary>
    private FileStream WaitForTurn()
    {
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(output, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(50);
            }
        }
    }

    private Ledger.Entry? Make(Job job)
    {
        try
        {
            var files = new List<Ledger.Output>();
            foreach (var file in job.Make())
            {
                var places = shipping.PlacesOf(file.Path);
                foreach (var place in places)
                    Write(Path.Combine(output, place), file.Bytes);
                files.Add(new Ledger.Output(file.Path, (uint)file.Bytes.Length, Fnv64.Of(file.Bytes), [.. file.Needs], places));
            }
            return new Ledger.Entry(job.Digest, [.. files]);
        }
        catch (ContentException e)
        {
            // A mistake in a kit shows in every template that uses it.
            _errors.TryAdd($"{e.File}({e.Line})", e.Message);
        }
        catch (FileNotFoundException) when (!_errors.IsEmpty)
        {
            // The job that should have made the file has said why it didn't.
        }
        catch (OutOfMemoryException)
        {
            _errors.TryAdd("memory", "Memory ran out. Close other programs and start again: what is packed stays so.");
        }
        catch (Exception e)
        {
            // A mistake in the content, or one of the packer's own, which needs to say where it happened.
            _errors.TryAdd(job.Name, $"{job.Name}: error: {(e is InvalidDataException or IOException ? e.Message : e)}");
        }
        return null;
    }

    /// <summary>What need not be made again may still have to move, when the list of what ships inside changed.</summary>
    private Ledger.Entry Keep(Ledger.Entry entry, bool failed) =>
        new(failed ? "" : entry.Digest, Array.ConvertAll(entry.Files, file =>
        {
            var places = shipping.PlacesOf(file.Path);
            foreach (var place in places.Except(file.Places))
                Write(Path.Combine(output, place), File.ReadAllBytes(Path.Combine(output, file.Places[0])));
            return file with { Places = places };
        }));

    private void RemoveOrphans(Ledger now)
    {
        var kept = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, entry) in now.Jobs)
            foreach (var place in entry.Files.SelectMany(file => file.Places))
                if (!kept.Add(place))
                    _errors.TryAdd(name, $"{name}: error: Something else is packed to the same place.");
        foreach (var place in _last.Jobs.Values.SelectMany(entry => entry.Files).SelectMany(file => file.Places))
            if (!kept.Contains(place))
                File.Delete(Path.Combine(output, place));
    }

    /// <summary>Leaves a file alone that is right already, so that its time tells when something changed.</summary>
    private static void Renew(string file, byte[] bytes)
    {
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes))
            Write(file, bytes);
    }

    /// <summary>Puts a new file in the old one's place: whoever has linked or opened that keeps what it had.</summary>
    private static void Write(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var draft = file + ".new";
        File.WriteAllBytes(draft, bytes);
        VirusScanner.Outlast(() => File.Move(draft, file, overwrite: true));
    }
}
