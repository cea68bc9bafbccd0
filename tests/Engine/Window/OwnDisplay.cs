using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace K7.Engine.Tests.Window;

/// <summary>
/// On Linux, a virtual display for this process alone, with a mouse and a keyboard that tests can work. No other window
/// gets in their way there, and they click nothing on anybody's desktop. It ends with the process.
/// </summary>
internal static partial class OwnDisplay
{
    private const string X11 = "libX11.so.6", XTest = "libXtst.so.6";

    private static readonly Lazy<nint> s_display = new(Start);

    /// <summary>Makes windows open there from now on; on other systems they open on the desktop.</summary>
    public static void Use() => Assert.SkipWhen(OperatingSystem.IsLinux() && s_display.Value == 0, "Needs Xvfb.");

    /// <summary>Puts the mouse so far from the middle of the display, and gives the window there the keyboard.</summary>
    public static void Point(int x, int y)
    {
        var display = s_display.Value;
        XTestFakeMotionEvent(display, 0, 400 + x, 300 + y, 0);
        XQueryPointer(display, XDefaultRootWindow(display), out _, out var window, out _, out _, out _, out _, out _);
        XSetInputFocus(display, window, 1, 0);
        XSync(display, 0);
    }

    /// <param name="replayed">Held back first and then handed on, as many window managers do with every click.</param>
    public static void Click(int milliseconds, bool replayed)
    {
        const int anyKeys = 1 << 15, presses = 1 << 2, replayPointer = 2;
        var (display, root) = (s_display.Value, XDefaultRootWindow(s_display.Value));
        if (replayed)
            XGrabButton(display, 1, anyKeys, root, 0, presses, pointerGoesOn: 0, keyboardGoesOn: 1, 0, 0);
        Button(1, down: true);
        Thread.Sleep(milliseconds);
        Button(1, down: false);
        if (!replayed)
            return;
        XSync(display, 0);
        XAllowEvents(display, replayPointer, 0);
        XUngrabButton(display, 1, anyKeys, root);
        XSync(display, 1);
    }

    public static void Button(int button, bool down)
    {
        XTestFakeButtonEvent(s_display.Value, button, down ? 1 : 0, 0);
        XFlush(s_display.Value);
    }

    /// <param name="name">As X calls it: "a", "Shift_L".</param>
    public static void Key(string name, bool down)
    {
        XTestFakeKeyEvent(s_display.Value, XKeysymToKeycode(s_display.Value, XStringToKeysym(name)), down ? 1 : 0, 0);
        XSync(s_display.Value, 0);
    }

    private static nint Start()
    {
        try
        {
            var server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -terminate -nolisten tcp -screen 0 800x600x24")
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var name = ":" + server.StandardOutput.ReadLine();
            // The runtime's own list of variables isn't the one that native libraries read.
            setenv("DISPLAY", name, 1);
            setenv("SDL_VIDEO_DRIVER", "x11", 1);
            return XOpenDisplay(name);
        }
        catch (Win32Exception)
        {
            return 0;
        }
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int setenv(string name, string value, int overwrite);

    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport(X11)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(X11)]
    private static partial int XQueryPointer(
        nint display, nint window, out nint root, out nint child, out int rootX, out int rootY,
            out int x, out int y, out int keys);

    [LibraryImport(X11)]
    private static partial int XSetInputFocus(nint display, nint window, int revertTo, nint time);

    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XStringToKeysym(string name);

    [LibraryImport(X11)]
    private static partial byte XKeysymToKeycode(nint display, nint symbol);

    [LibraryImport(X11)]
    private static partial int XGrabButton(nint display, int button, int keys, nint window, int toOwner, int events,
        int pointerGoesOn, int keyboardGoesOn, nint within, nint cursor);

    [LibraryImport(X11)]
    private static partial int XUngrabButton(nint display, int button, int keys, nint window);

    [LibraryImport(X11)]
    private static partial int XAllowEvents(nint display, int how, nint time);

    [LibraryImport(X11)]
    private static partial int XFlush(nint display);

    [LibraryImport(X11)]
    private static partial int XSync(nint display, int discard);

    [LibraryImport(XTest)]
    private static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nint delay);

    [LibraryImport(XTest)]
    private static partial int XTestFakeButtonEvent(nint display, int button, int down, nint delay);

    [LibraryImport(XTest)]
    private static partial int XTestFakeKeyEvent(nint display, int key, int down, nint delay);
}
