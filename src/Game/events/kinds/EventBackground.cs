namespace K7.Game;

/// <summary>What stands behind the screens of an event.</summary>
public enum EventBackground
{
    Play, // in the colours of the team whose play it is
    Vote,
    Anniversary,
    Own, // a picture of its own, which only events without a program have
}
