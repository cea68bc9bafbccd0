using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>
/// A note on the player's desktop, from the service that the system has for them. The window's library knows the way to it, but
/// its C# half doesn't speak of that yet.
/// </summary>
internal static partial class DesktopNote
{
    private const string Library = "SDL3";

    /// <summary>False when nobody on this machine shows notes, or the player lets the game send none.</summary>
    public static bool Show(string title, string text)
    {
        try
        {
            if (!RequestPermission())
                return false;
            var note = SDL_CreateProperties();
            SDL_SetStringProperty(note, "SDL.notification.title", title);
            SDL_SetStringProperty(note, "SDL.notification.message", text);
            var id = ShowNote((uint)note);
            SDL_DestroyProperties(note);
            return id != 0;
        }
        catch (EntryPointNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport(Library, EntryPoint = "SDL_RequestNotificationPermission")]
    [return: MarshalAs(UnmanagedType.I1)]
    private static partial bool RequestPermission();

    [LibraryImport(Library, EntryPoint = "SDL_ShowNotificationWithProperties")]
    private static partial uint ShowNote(uint properties);
}
