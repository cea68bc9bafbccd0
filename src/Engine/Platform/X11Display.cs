using System.Runtime.InteropServices;

namespace K7.Engine.Platform;

/// <summary>
/// Asks a Linux machine whether a window can open, before the window library does: that one ends the process when there
/// is no display or no OpenGL.
/// </summary>
internal static partial class X11Display
{
    public static void Check()
    {
        try
        {
            var display = XOpenDisplay(null);
            if (display == 0)
                throw new PlatformException(
                    Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } name
                        ? $"The display {name} can't be opened. Is a desktop running, and may this user use it?"
                        : "There is no display to open the window on. Start the game from a desktop, or with xvfb-run.");
            var hasGl = XQueryExtension(display, "GLX", out _, out _, out _);
            _ = XCloseDisplay(display);
            if (hasGl == 0)
                throw new PlatformException("The display has no OpenGL. Install a graphics driver, on Debian the package libgl1-mesa-dri.");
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

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
