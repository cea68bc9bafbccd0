using System.Numerics;
using K7.Engine.Graphics;
using Raylib_cs;

namespace K7.Engine.Platform;

/// <summary>The real window. It belongs to the thread that opened it, which on some systems must be the process's first.</summary>
internal sealed unsafe class WindowPlatform : GamePlatform
{
    /// <summary>Nobody sees a minimized window, so it saves power.</summary>
    private const int MinimizedFrameRate = 15;

    private readonly FramePacer _pacer;
    private readonly bool[] _keysDown = new bool[KeyMap.Length];
    private Vector2 _mouse;
    private bool _pointerDown, _closeRequested;
    private int _pixelWidth, _pixelHeight;

    public WindowPlatform(WindowOptions options) : base(Open(options))
    {
        TargetFrameRate = options.TargetFrameRate;
        _pacer = new FramePacer(CollectInput);
        MeasureWindow();
    }

    public override int PixelWidth => _pixelWidth;
    public override int PixelHeight => _pixelHeight;
    public override bool CloseRequested => _closeRequested;
    public override bool IsMinimized => Raylib.IsWindowMinimized();
    public override bool IsFocused => Raylib.IsWindowFocused();
    public override int TargetFrameRate { get; set; }

    public override string Clipboard
    {
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }

    private static GlDevice Open(WindowOptions options)
    {
        if (OperatingSystem.IsLinux())
            X11Display.Check();
        var flags = default(ConfigFlags);
        if (options.Resizable)
            flags |= ConfigFlags.ResizableWindow;
        if (options.VSync)
            flags |= ConfigFlags.VSyncHint;
        if (OperatingSystem.IsMacOS())
            flags |= ConfigFlags.HighDpiWindow; // Elsewhere a window's unit is a pixel anyway.
        Raylib.SetConfigFlags(flags);
        using (NativeLog.Listen(EndWhenHopeless))
            Raylib.InitWindow(options.Width, options.Height, options.Title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(options.MinWidth, options.MinHeight);
        if (options.Icon is { } icon)
            SetIcon(icon);
        return new GlDevice();
    }

    private static void SetIcon(PixelImage icon)
    {
        // The system wants colours that aren't multiplied by their opacity.
        var pixels = (byte[])icon.Rgba.Clone();
        for (var i = 0; i < pixels.Length; i += 4)
            for (var channel = 0; channel < 3 && pixels[i + 3] > 0; channel++)
                pixels[i + channel] = (byte)Math.Min(255, pixels[i + channel] * 255 / pixels[i + 3]);
        fixed (byte* data = pixels)
            Raylib.SetWindowIcon(new Image
            {
                Data = data,
                Width = icon.Width,
                Height = icon.Height,
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            });
    }

    /// <summary>
    /// When the window library can't make an OpenGL context, it says so and then crashes the process. No exception can
    /// leave it from here, so the process ends now, with the reason instead of a crash.
    /// </summary>
    private static void EndWhenHopeless(string message)
    {
        string[] lastWords = ["Failed to initialize", "GLX:", "WGL:", "NSGL:"];
        if (!lastWords.Any(message.Contains))
            return;
        Console.Error.WriteLine($"The window can't open, the graphics driver lacks OpenGL 3.3 ({message}).");
        Environment.Exit(1);
    }

    public override void PumpEvents()
    {
        CollectInput();
        MeasureWindow();
        Input.Step();
    }

    public override void Present()
    {
        Canvas.EndFrame();
        Raylib.SwapScreenBuffer();
        _pacer.WaitForNext(IsMinimized ? MinimizedFrameRate : TargetFrameRate);
    }

    private void MeasureWindow()
    {
        // A minimized window may have no size; what is drawn then keeps the last one.
        if (Raylib.GetRenderWidth() is > 0 and var width && Raylib.GetRenderHeight() is > 0 and var height)
            (_pixelWidth, _pixelHeight) = (width, height);
    }

    /// <summary>Puts what the system reports into the input's queue. May run several times a frame.</summary>
    private void CollectInput()
    {
        Raylib.PollInputEvents();
        _closeRequested |= Raylib.WindowShouldClose();

        // A mouse that lies still says nothing: then whoever plays by script has the pointer.
        if (Raylib.GetMousePosition() is var mouse && mouse != _mouse)
        {
            _mouse = mouse;
            Input.MovePointer(mouse * (_pixelWidth / (float)Math.Max(1, Raylib.GetScreenWidth())));
        }
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != _pointerDown)
        {
            _pointerDown = !_pointerDown;
            if (_pointerDown)
                Input.PressPointer();
            else
                Input.ReleasePointer();
        }
        if (Raylib.GetMouseWheelMove() is not 0 and var notches)
            Input.TurnWheel(notches);

        while (Raylib.GetKeyPressed() is not 0 and var code)
            if (KeyMap.Find(code) is not Key.None and var key && !_keysDown[code])
            {
                _keysDown[code] = true;
                Input.PressKey(key);
            }
        for (var code = 0; code < _keysDown.Length; code++)
            if (_keysDown[code])
            {
                if (Raylib.IsKeyPressedRepeat((KeyboardKey)code))
                    Input.RepeatKey(KeyMap.Find(code));
                if (!Raylib.IsKeyDown((KeyboardKey)code))
                {
                    _keysDown[code] = false;
                    Input.ReleaseKey(KeyMap.Find(code));
                }
            }
        while (Raylib.GetCharPressed() is not 0 and var character)
            Input.TypeCharacter(character);
    }

    public override void OpenUrl(Uri url) => WebLink.Open(url);

    public override byte[] Capture(out int width, out int height)
    {
        (width, height) = (_pixelWidth, _pixelHeight);
        var pixels = Rlgl.ReadScreenPixels(width, height);
        var copy = new ReadOnlySpan<byte>(pixels, width * height * 4).ToArray();
        Raylib.MemFree(pixels);
        return copy;
    }

    public override void Dispose()
    {
        if (!Raylib.IsWindowReady())
            return;
        Device.Dispose();
        Raylib.CloseWindow();
    }
}
