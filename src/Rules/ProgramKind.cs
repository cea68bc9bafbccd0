namespace K7.Rules;

/// <summary>
/// What the lessons and acts of a program are like. From <see cref="Event"/> on these are the programs of events; events of a new
/// kind can have a program like those of another.
/// </summary>
public enum ProgramKind
{
    Normal = 1, // a play: lessons, an act that stays, a show
    Week = 2, // lessons of a weekday, and no act
    Event = 3, // acts that turn up in lessons, and a show
    Season = 4, // the same in the open air, without a show
    Etude = 5, // against a rival troupe
    Vote = 6, // with lessons for one day, which two teachers hold
    Camp = 7, // a card of its own trains in lessons and acts
    Outing = 8, // four spots on a map, each with a troupe that takes part
    Revival = 9, // the acts of whichever revival the player has chosen
    Anniversary = 10, // as in a vote
}
