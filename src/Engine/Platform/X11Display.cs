using System.Runtime.InteropServices;

namespace K7.Engine.Platform;

/// <summary>
/// Asks a Linux machine whether a window can open, before the window library does: that one ends the process when there
/// is no display or no OpenGL.
/// </summary>
internal static partial class X11Display
{
    // Stays open: a virtual display starts over when its last program leaves, just as the window wants to come.
    private static nint s_display;

    public static void Check()
    {
        try
        {
            if (s_display == 0)
                s_display = XOpenDisplay(null);
            if (s_display == 0)
                throw new PlatformException(
                    Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } name
                        ? $"The display {name} can't be opened. Is a desktop running, and may this user use it?"
                        : "There is no display to open the window on. Start the game from a desktop, or with xvfb-run.");
            if (XQueryExtension(s_display, "GLX", out _, out _, out _) == 0)
                throw new PlatformException(
                    "The display has no OpenGL. Install a graphics driver, on Debian the package libgl1-mesa-dri.");
        }
        catch (DllNotFoundException e)
        {
            throw new PlatformException("The library libX11 is missing. Install it, on Debian the package libx11-6.", e);
        }
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);
}
