namespace K7.Rules;

/// <summary>What is played in a program besides its lessons.</summary>
public enum ActForm
{
    None,
    Standing, // one act, which stays on the bill
    Passing, // acts that turn up in lessons, and are on for a while
    Etude, // the same against a rival troupe
    Outing, // the same at the spots of a map
}
