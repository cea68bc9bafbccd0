namespace K7.Rules;

/// <summary>
/// The kinds of event. What both sides must know of each stands in <see cref="EventTraits"/>, and the compiler asks for it. An
/// event's number is its kind's times 100 and a count.
/// </summary>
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
    RevivalNormal = 101, // a revival's kind is 100 above that of its first run
    RevivalSeason = 102,
    RevivalEtude = 103,
}
