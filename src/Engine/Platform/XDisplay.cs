using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>
/// The display that an X server lends the window. X's own library ends a program that meets an error there, so the game is kept
/// from that: it has something to say, or to save. Does nothing for the windows of other systems.
/// </summary>
internal sealed unsafe class XDisplay
{
    // X may still write here when the window is long gone, so it is never given back.
    private readonly byte* _isLost = (byte*)NativeMemory.AllocZeroed(1);

    /// <summary>At a logoff the display is often the first to go. The program goes on then, without being seen.</summary>
    public XDisplay(SDL_Window* window)
    {
        var display = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        var setExit = Find("XSetIOErrorExitHandler"); // X has this since 2021
        if (display == 0 || setExit == 0)
            return;
        ((delegate* unmanaged<nint, delegate* unmanaged<nint, byte*, void>, byte*, void>)setExit)(display, &Lose, _isLost);
        // What stands here otherwise complains in the terminal, and ends the program.
        ((delegate* unmanaged<delegate* unmanaged<nint, int>, nint>)Find("XSetIOErrorHandler"))(&Hear);
    }

    public bool IsLost => *_isLost != 0;

    /// <summary>
    /// To be called before the display is opened. A request may fail where a graphics driver and its kernel half don't match, and
    /// the game couldn't say what is missing.
    /// </summary>
    public static void OutliveFailedRequests()
    {
        var setHandler = Find("XSetErrorHandler");
        if (setHandler != 0)
            ((delegate* unmanaged<delegate* unmanaged<nint, nint, int>, nint>)setHandler)(&GoOn);
    }

    /// <summary>
    /// X reads what an input method is composing with the program's character set. With the plain one, which is there at first,
    /// it never comes to the end of a letter with an accent, and the game stands still.
    /// </summary>
    public static void UseCharacters(ReadOnlySpan<byte> set)
    {
        const int characters = 0;
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "setlocale", out var setLocale))
            fixed (byte* name = set)
                ((delegate* unmanaged<int, byte*, byte*>)setLocale)(characters, name);
    }

    private static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out var library)
            && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;

    [UnmanagedCallersOnly]
    private static int GoOn(nint display, nint failure) => 0;

    [UnmanagedCallersOnly]
    private static int Hear(nint display) => 0;

    [UnmanagedCallersOnly]
    private static void Lose(nint display, byte* isLost) => *isLost = 1;
}
