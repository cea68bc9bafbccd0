using System.Collections;

namespace K7.Engine.Scene;

/// <summary>
/// The routines that components have started. Each is stepped once a frame and ends when its component is destroyed or hidden.
/// </summary>
public sealed class RoutineList
{
    private readonly List<Routine> _running = [];

    public int Count => _running.Count;

    internal Routine Add(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        _running.Add(routine);
        routine.Step();
        if (routine.IsDone && _running[^1] == routine)
            _running.RemoveAt(_running.Count - 1);
        return routine;
    }

    internal void Step(bool atEndOfFrame)
    {
        var frame = World.Current.Time.FrameCount;
        // Steps may start further routines. Those have taken their first step already and go on with the next frame.
        for (int i = 0, count = _running.Count; i < count; i++)
        {
            var routine = _running[i];
            if (!routine.Owner.IsAlive || !routine.Owner.Object.ActiveInHierarchy)
                routine.Stop();
            else if (routine.WaitsForEndOfFrame ? atEndOfFrame : !atEndOfFrame && routine.SteppedIn != frame)
                Step(routine);
        }
        _running.RemoveAll(static routine => routine.IsDone);
    }

    private static void Step(Routine routine)
    {
        try
        {
            routine.Step();
        }
        catch (Exception e) when (World.Current.Survives(e))
        {
            routine.Stop();
        }
    }
}
