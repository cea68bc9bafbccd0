using System.Collections;

namespace K7.Engine.Scene;

/// <summary>The routines that components have started. Each is stepped once a frame and ends when its component is destroyed or hidden.</summary>
public sealed class RoutineList
{
    private readonly List<Routine> _running = [];

    public int Count => _running.Count;

    internal Routine Add(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        routine.Step();
        if (!routine.IsDone)
            _running.Add(routine);
        return routine;
    }

    internal void Step(bool atEndOfFrame)
    {
        var kept = 0;
        for (var i = 0; i < _running.Count; i++)
        {
            var routine = _running[i];
            if (!routine.Owner.IsAlive || !routine.Owner.Object.ActiveInHierarchy)
                routine.Stop();
            else if (routine.WaitsForEndOfFrame == atEndOfFrame)
                routine.Step();
            if (!routine.IsDone)
                _running[kept++] = routine;
        }
        _running.RemoveRange(kept, _running.Count - kept);
    }
}
