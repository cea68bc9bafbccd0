using K7.Engine.Platform;

namespace K7.Engine.Scene;

/// <summary>
/// The one way to work beside the frames: reading, decoding, asking a server. It knows whether any such work is under way in the
/// game, so that one which is stepped by hand can hold its clock meanwhile, and plays the same on a busy machine as on an idle
/// one.
/// </summary>
public static class Background
{
    private static readonly PerGame<List<Task>> Running = new(() => []);

    public static Task Run(Action work) => Note(Task.Run(work));

    public static Task Run(Func<Task> work) => Note(Task.Run(work));

    public static Task<T> Run<T>(Func<T> work) => Note(Task.Run(work));

    public static Task<T> Run<T>(Func<Task<T>> work) => Note(Task.Run(work));

    /// <summary>Work that is begun ahead of its need, and stands back for the frames that are drawn meanwhile.</summary>
    public static Task<T> Prepare<T>(Func<T> work) =>
        Note(Task.Factory.StartNew(work, default, TaskCreationOptions.DenyChildAttach, PatientThreads.Shared));

    /// <summary>
    /// Some of it as one. Whoever looks at this is waited for, too: it is over a moment after the last of them, and on a busy machine
    /// a game that is stepped by hand plays on for seconds in that moment.
    /// </summary>
    public static Task All(IEnumerable<Task> work) => Note(Task.WhenAll(work));

    /// <summary>Waits for all that was begun so far, however it ends. False when some of it is still going on.</summary>
    public static bool Wait(TimeSpan limit)
    {
        Task all;
        var running = Running.Value;
        lock (running)
        {
            running.RemoveAll(task => task.IsCompleted);
            if (running.Count == 0)
                return true;
            all = Task.WhenAll(running);
        }
        return Task.WaitAny([all], limit) == 0;
    }

    private static T Note<T>(T task) where T : Task
    {
        var running = Running.Value;
        lock (running)
            running.Add(task);
        task.ContinueWith(
            done =>
            {
                lock (running)
                    running.Remove(done);
            },
            TaskContinuationOptions.ExecuteSynchronously);
        return task;
    }
}
