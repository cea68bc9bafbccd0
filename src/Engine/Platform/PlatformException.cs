namespace K7.Engine.Platform;

/// <summary>The machine lacks something that the game can't do without. The message is one line for the player.</summary>
public sealed class PlatformException(string message, Exception? inner = null) : Exception(message, inner);
