namespace K7.Rules;

/// <summary>
/// The kinds of program. What follows from each stands in <see cref="ProgramTraits"/>. From <see cref="Event"/> on they belong to
/// events, and several kinds of event can share one.
/// </summary>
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
    Revival = 9, // of whichever revival the player has chosen
    Anniversary = 10,
}
