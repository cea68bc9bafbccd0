/*
 * Numbers the kinds of events and derives from a kind whether it is a revival, whether it is
 * ranked and which program it plays.
 */
namespace K7.Server.World;

public enum EventKind
{
    Normal = 1,
    Season = 2,
    Etude = 3,
    Vote = 4,
    Petit = 5,
    Camp = 6,
    Outing = 7,
    Anniversary = 8,
    RevivalNormal = 101,
    RevivalSeason = 102,
    RevivalEtude = 103,
}

/// <summary>What follows from the kind of an event.</summary>
public static class EventKinds
{
    /// <summary>
    /// A plain cast: a number that isn't listed passes through, and Program then treats it as a
    /// revival.
    /// </summary>
    public static EventKind Kind(this MEventObject row) => (EventKind)row.event_type;

    /// <summary>
    /// Goes by range, so a kind numbered 101 or higher counts as a revival.
    /// </summary>
    public static bool IsRevival(this EventKind kind) => kind >= EventKind.RevivalNormal;

    public static bool IsRanked(this EventKind kind) => kind is not (EventKind.Petit or EventKind.Etude) && !kind.IsRevival();

    /// <summary>The kind of its program; a petit event has none.</summary>
    public static ProgramKind? Program(this EventKind kind) => kind switch
    {
        EventKind.Normal => ProgramKind.Event,
        EventKind.Season => ProgramKind.Season,
        EventKind.Etude => ProgramKind.Etude,
        EventKind.Vote => ProgramKind.Vote,
        EventKind.Petit => null,
        EventKind.Camp => ProgramKind.Camp,
        EventKind.Outing => ProgramKind.Outing,
        EventKind.Anniversary => ProgramKind.Anniversary,
        _ => ProgramKind.Revival,
    };
}
