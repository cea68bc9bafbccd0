namespace K7.Play.Walking;

/// <summary>The game did something that it must never do, or not what a script expected.</summary>
public sealed class WalkFailure(string message) : Exception(message);
