namespace K7.Rules;

/// <summary>An event's row tells its kind, and what follows from it.</summary>
public static class EventRows
{
    extension(MEventObject row)
    {
        public EventKind Kind => (EventKind)row.event_type;

        public EventTraits Traits => EventTraits.Of(row.Kind);
    }
}
