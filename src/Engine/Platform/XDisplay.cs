using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>
/// The display that an X server lends the window. At a logoff it's often the first to go, and X's own library would then end the
/// program before it could leave. So the program goes on, without being seen.
/// </summary>
internal static unsafe class XDisplay
{
    private static volatile bool s_isLost;

    public static bool IsLost => s_isLost;

    /// <summary>Does nothing for the windows of other systems, nor where X is older than 2021.</summary>
    public static void Outlive(SDL_Window* window)
    {
        var display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        if (display == 0 || !NativeLibrary.TryLoad("libX11.so.6", out var library)
            || !NativeLibrary.TryGetExport(library, "XSetIOErrorExitHandler", out var setExit))
            return;
        ((delegate* unmanaged<nint, delegate* unmanaged<nint, nint, void>, nint, void>)setExit)(display, &Lose, 0);
        var setHandler = NativeLibrary.GetExport(library, "XSetIOErrorHandler");
        ((delegate* unmanaged<delegate* unmanaged<nint, int>, nint>)setHandler)(&Hear);
    }

    /// <summary>What stands here otherwise complains in the terminal, and ends the program.</summary>
    [UnmanagedCallersOnly]
    private static int Hear(nint display) => 0;

    [UnmanagedCallersOnly]
    private static void Lose(nint display, nint data) => s_isLost = true;
}
