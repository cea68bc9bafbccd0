namespace K7.Play.Walking;

/// <summary>Ends the step that is being played: the game was killed or has gone back to its title, as a bad line has it.</summary>
public sealed class Interruption(string why) : Exception(why);
