namespace K7.Play.Walking;

/// <summary>Ends the step that is being played: on a bad line the game was killed, or has gone back to its title.</summary>
public sealed class Interruption(string why) : Exception(why);
