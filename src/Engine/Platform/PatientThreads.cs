using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace K7.Engine.Platform;

/// <summary>
/// Threads for work that is begun ahead of its need. Without a graphics card a frame is drawn by all cores and waits for the slowest
/// of them, so these stand back while it is drawn. Whoever waits for work that has not begun yet does it themselves.
/// </summary>
internal sealed class PatientThreads : TaskScheduler
{
    /// <summary>It still leaves them a tenth of a core that somebody else keeps busy.</summary>
    private const int Niceness = 10;

    public static readonly PatientThreads Shared = new();

    private readonly BlockingCollection<Task> _tasks = [];

    private PatientThreads()
    {
        for (var i = 0; i < Environment.ProcessorCount; i++)
            new Thread(Work) { Name = "patient", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    public override int MaximumConcurrencyLevel => Environment.ProcessorCount;

    protected override void QueueTask(Task task) => _tasks.Add(task);

    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => _tasks;

    private void Work()
    {
        StandBack();
        foreach (var task in _tasks.GetConsumingEnumerable())
            TryExecuteTask(task);
    }

    /// <summary>On Linux the runtime takes no notice of a thread's priority. There the call is for one thread, elsewhere for all.</summary>
    private static unsafe void StandBack()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "setpriority", out var set))
            ((delegate* unmanaged<int, int, int, int>)set)(0, 0, Niceness);
    }
}
