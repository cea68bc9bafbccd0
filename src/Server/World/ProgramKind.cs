namespace K7.Server.World;

/// <summary>Plays, workshops of a weekday, and from there on the programs of events.</summary>
public enum ProgramKind
{
    Normal = 1,
    Week = 2,
    Event = 3,
    Season = 4,
    Etude = 5,
    Vote = 6,
    Camp = 7,
    Outing = 8,
    Revival = 9,
    Anniversary = 10,
}
