namespace K7.Engine.Platform;

/// <summary>The machine lacks something that the game can't do without. The message is one line for the player.</summary>
public sealed class PlatformException(string message, Exception? inner = null) : Exception(message, inner)
{
    /// <summary>What it means that a library which comes along can't be loaded; null when something else has failed.</summary>
    public static PlatformException? Of(Exception error)
    {
        if (error.GetBaseException() is not DllNotFoundException missing)
            return null;
        // A line for each place where it was looked for. Where it lies, its line tells what is wrong.
        var lines = missing.Message.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var reason = lines.Skip(1).FirstOrDefault(line => !(line.Contains('/') && line.EndsWith("No such file or directory")));
        return new($"This system lacks a library that K7 needs, or can't load it: {reason ?? lines[0]}", error);
    }
}
