using K7.Engine.Graphics;
using K7.Engine.Scene;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace K7.Engine.Platform;

/// <summary>
/// The real window. It belongs to the thread that opened it, which on some systems must be the process's first.
/// </summary>
internal sealed unsafe class WindowPlatform : GamePlatform
{
    /// <summary>Nobody sees a minimized window, so it saves power.</summary>
    private const int MinimizedFrameRate = 15;

    /// <summary>Milliseconds for which what is known of the battery will do; asking the system takes its time.</summary>
    private const long BatteryPatience = 10_000;

    private readonly FramePacer _pacer = new();
    private readonly WindowInput _input;
    private readonly GlDevice _device;
    private readonly SDL_GLContextState* _context;
    private readonly XDisplay _display;
    private SDL_Window* _window;
    private bool _closeRequested, _isShown;
    private int _pixelWidth, _pixelHeight;
    private Battery _battery;
    private long _batteryDue;

    private WindowPlatform(SDL_Window* window, SDL_GLContextState* context, GlDevice device) : base(device)
    {
        _window = window;
        _display = new XDisplay(window);
        _context = context;
        _device = device;
        _input = new WindowInput(Input);
        MeasureWindow();
    }

    public override int PixelWidth => _pixelWidth;
    public override int PixelHeight => _pixelHeight;
    public override bool CloseRequested => _closeRequested || _display.IsLost;
    public override bool IsMinimized => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;
    public override bool HasFocus => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;
    public override int TargetFrameRate { get; set; }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override bool KeepsAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    public override Battery Battery
    {
        get
        {
            if (Environment.TickCount64 >= _batteryDue)
                (_battery, _batteryDue) = (ReadBattery(), Environment.TickCount64 + BatteryPatience);
            return _battery;
        }
    }

    public static WindowPlatform Open(WindowOptions options)
    {
        NativeHeap.KeepSmall();
        FindDisplay();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        // Pictures lie on top of each other, and the desktop never shines through.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_ALPHA_SIZE, 0);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN
            | (options.Resizable ? SDL_WindowFlags.SDL_WINDOW_RESIZABLE : 0);
        var scale = options.FollowsDisplay ? FindScale(options) : 1;
        // Every window manager can read a title in the plain set.
        XDisplay.UseCharacters("C"u8);
        var window = SDL_CreateWindow(options.Title, (int)(options.Width * scale), (int)(options.Height * scale), flags);
        XDisplay.UseCharacters("C.UTF-8"u8);
        var context = window is null ? null : SDL_GL_CreateContext(window);
        var reason = SDL_GetError();
        // Without a driver, and often over a remote desktop, Windows gives OpenGL 1.1, whatever was asked for.
        if (context is null || SDL_GL_GetProcAddress("glVertexAttribDivisor"u8) == 0)
        {
            SDL_DestroyWindow(window);
            throw new PlatformException($"The window can't open, there is no graphics driver with OpenGL 3.3 ({reason}). "
                + (OperatingSystem.IsWindows() ? "Install the driver from the graphics card's maker. "
                        + "Over a remote desktop, start the game at the computer itself."
                    : "On Debian, install the packages libgl1 and libgl1-mesa-dri. "
                        + "If the card is too old, LIBGL_ALWAYS_SOFTWARE=1 in the environment does without it."));
        }
        SDL_GL_SetSwapInterval(options.VSync ? 1 : 0);
        SDL_SetWindowMinimumSize(window, (int)(options.MinWidth * scale), (int)(options.MinHeight * scale));
        if (options.Icon is { } icon)
            SetIcon(window, icon);
        var device = new GlDevice(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
        return new WindowPlatform(window, context, device) { TargetFrameRate = options.TargetFrameRate };
    }

    /// <summary>
    /// How many units stand for one that was asked for. Some systems count in pixels and tell the scale that the player chose;
    /// the others' units grow by themselves, and the scale is 1.
    /// </summary>
    private static float FindScale(WindowOptions options)
    {
        // The rest is for the window's own title bar and frame.
        const float share = 0.9f;
        var display = SDL_GetPrimaryDisplay();
        SDL_Rect room;
        var scale = SDL_GetDisplayContentScale(display);
        return scale > 0 && SDL_GetDisplayUsableBounds(display, &room)
            ? Math.Min(scale, share * Math.Min((float)room.w / options.Width, (float)room.h / options.Height))
            : 1;
    }

    /// <summary>It is never let go of: a virtual display starts over when its last program leaves.</summary>
    private static void FindDisplay()
    {
        // The click that brings the window to the front is a tap, too.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // With X's finer input events, a window manager that replays clicks makes them come twice: from the mouse, and from it.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
        // Wayland can't be reached without this folder, and its library would complain of that in the player's terminal.
        if (OperatingSystem.IsLinux() && IsUnset("XDG_RUNTIME_DIR") && !IsUnset("DISPLAY"))
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        XDisplay.OutliveFailedRequests();
        XDisplay.UseCharacters("C.UTF-8"u8);
        // Without a desktop the library would draw where nobody sees it.
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) && SDL_GetCurrentVideoDriver() is not ("offscreen" or "dummy"))
            return;
        throw new PlatformException(!IsUnset("DISPLAY")
            ? $"The display {Environment.GetEnvironmentVariable("DISPLAY")} can't be opened. Is a desktop running, may this user use it, and are libX11 and libXext there?"
            : "There is no display to open the window on. Start the game from a desktop, or with xvfb-run.");
    }

    private static bool IsUnset(string variable) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    private static void SetIcon(SDL_Window* window, PixelImage icon)
    {
        // The system wants colours that aren't multiplied by their opacity.
        var pixels = (byte[])icon.Rgba.Clone();
        for (var i = 0; i < pixels.Length; i += 4)
            for (var channel = 0; channel < 3 && pixels[i + 3] > 0; channel++)
                pixels[i + channel] = (byte)Math.Min(255, pixels[i + channel] * 255 / pixels[i + 3]);
        fixed (byte* data = pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, (nint)data, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    private static Battery ReadBattery()
    {
        int percent;
        var state = SDL_GetPowerInfo(null, &percent) switch
        {
            SDL_PowerState.SDL_POWERSTATE_ON_BATTERY => BatteryState.Unplugged,
            SDL_PowerState.SDL_POWERSTATE_CHARGING => BatteryState.Charging,
            SDL_PowerState.SDL_POWERSTATE_CHARGED or SDL_PowerState.SDL_POWERSTATE_NO_BATTERY => BatteryState.Full,
            _ => BatteryState.Unknown,
        };
        return new Battery(state, percent < 0 ? 100 : percent);
    }

    public override void PumpEvents()
    {
        var density = SDL_GetWindowPixelDensity(_window);
        SDL_Event e;
        while (!_display.IsLost && SDL_PollEvent(&e))
            if (e.Type is SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED)
                _closeRequested = true;
            else
                _input.Take(e, density);
        MeasureWindow();
        Input.Step();
    }

    public override bool HasWindow => true;

    public override void Present()
    {
        Canvas.EndFrame();
        // The window appears with its first picture, and isn't black until there is one.
        if (!_isShown)
            _isShown = SDL_ShowWindow(_window);
        // Some drivers would wait here until the window is seen again.
        if (!IsMinimized && !_display.IsLost)
            SDL_GL_SwapWindow(_window);
        Pictures.Rest();
        _pacer.WaitForNext(IsMinimized ? MinimizedFrameRate : TargetFrameRate);
    }

    public override void Tidy()
    {
        base.Tidy();
        // Whoever draws meanwhile waits for it, and this frame has enough to do.
        World.CurrentOrNone?.AfterFrame(() => Background.Run(NativeHeap.ReturnHoles));
        // The one moment at which a pause can't be seen: the old screen is gone, the new one not yet built.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    public override void MakeRoom()
    {
        base.MakeRoom();
        Background.Run(NativeHeap.ReturnHoles);
        // What building the screen has left behind would otherwise hold up one of its first frames.
        GC.Collect(0);
    }

    private void MeasureWindow()
    {
        // A minimized window may have no size; what is drawn then keeps the last one.
        int width, height;
        if (SDL_GetWindowSizeInPixels(_window, &width, &height) && width > 0 && height > 0)
            (_pixelWidth, _pixelHeight) = (width, height);
    }

    public override void BeginTyping(Rect pixels, bool isSecret)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        var area = new SDL_Rect
        {
            x = (int)(pixels.X / density),
            y = (int)(pixels.Y / density),
            w = (int)(pixels.Width / density),
            h = (int)(pixels.Height / density),
        };
        SDL_SetTextInputArea(_window, &area, 0);
        var type = isSecret
            ? SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN
            : SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT;
        var manner = SDL_CreateProperties();
        SDL_SetNumberProperty(manner, SDL_PROP_TEXTINPUT_TYPE_NUMBER, (long)type);
        SDL_StartTextInputWithProperties(_window, manner);
        SDL_DestroyProperties(manner);
    }

    public override void EndTyping()
    {
        SDL_StopTextInput(_window);
        base.EndTyping();
    }

    public override bool Notify(string title, string text) => DesktopNote.Show(title, text);

    public override Task<bool> OpenUrl(Uri url) => WebLink.Open(url);

    public override byte[] Capture(out int width, out int height)
    {
        (width, height) = (_pixelWidth, _pixelHeight);
        return _device.ReadWindow(width, height);
    }

    public override void Dispose()
    {
        if (_window is null)
            return;
        KeepsAwake = false;
        Device.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        _window = null;
        // What is still to be told of this window isn't for the next one.
        SDL_PumpEvents();
        SDL_FlushEvents((uint)SDL_EventType.SDL_EVENT_FIRST, (uint)SDL_EventType.SDL_EVENT_LAST);
    }
}
