using SDL;
using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>Tells why the game can't start, also to a player who started it by a click and has no console to read.</summary>
public static class LastWords
{
    /// <summary>A script that started the game closes no box, and must not wait for ever.</summary>
    private static readonly TimeSpan ReadingTime = TimeSpan.FromSeconds(20);

    /// <summary>Says it, and gives the code with which the program is to end.</summary>
    public static unsafe int Say(string title, string message)
    {
        Console.Error.WriteLine(message);
        // On Windows a click opens a console too, but it closes with the program.
        if (Console.IsErrorRedirected || OperatingSystem.IsWindows())
        {
            using var patience = new Timer(_ => Environment.Exit(1), null, ReadingTime, Timeout.InfiniteTimeSpan);
            var lines = message.Replace(". ", ".\n").Replace("; ", ";\n");
            try
            {
                SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, title, lines, null);
            }
            catch (DllNotFoundException)
            {
                // It may be this library that the message is about.
            }
        }
        return 1;
    }
}
