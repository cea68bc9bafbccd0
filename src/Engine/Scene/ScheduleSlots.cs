using System.Runtime.CompilerServices;

namespace K7.Engine.Scene;

/// <summary>
/// A component's places in the lists of the schedule, one for each kind of frame call, counted from 1; 0 is none.
/// </summary>
[InlineArray(Schedule.Kinds)]
internal struct ScheduleSlots
{
    private int _slot;
}
