using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;

namespace K7.Engine.Platform;

/// <summary>
/// The one door to the machine: the window with its input, its pictures and its clock. The game either opens a real
/// window or runs headless, with the same objects on top. A frame is PumpEvents, drawing on the canvas, Present.
/// </summary>
public abstract class GamePlatform : IDisposable
{
    private protected GamePlatform(GraphicsDevice device)
    {
        Device = device;
        Canvas = new Canvas(this);
    }

    /// <summary>Opens the window, or throws a <see cref="PlatformException"/> when there is no display or no GL driver.</summary>
    public static GamePlatform OpenWindow(WindowOptions options) => WindowPlatform.Open(options);

    /// <summary>A platform without window, GL and waiting, for tests: textures are records, and the canvas only counts.</summary>
    public static GamePlatform Headless(int width = 1136, int height = 640) => new HeadlessPlatform(width, height);

    /// <summary>The size of the picture that the window shows; it changes when the player resizes the window.</summary>
    public abstract int PixelWidth { get; }
    public abstract int PixelHeight { get; }

    public virtual bool HasWindow => false;
    public abstract bool CloseRequested { get; }
    public abstract bool IsMinimized { get; }

    /// <summary>Whether the window is the one that the player is working in.</summary>
    public virtual bool HasFocus => false;

    /// <summary>Frames a second that Present holds; 0 for as many as possible.</summary>
    public abstract int TargetFrameRate { get; set; }

    public InputState Input { get; } = new();

    public Canvas Canvas { get; }

    /// <summary>The pictures that live now. Screens that come and go must leave as many as there were.</summary>
    public IReadOnlyCollection<Texture> Textures => Device.Textures;

    public PictureQueue Pictures => Device.Pictures;

    internal GraphicsDevice Device { get; }

    /// <summary>Takes what the system reports, and begins the frame's <see cref="Input"/>.</summary>
    public abstract void PumpEvents();

    /// <summary>Shows the drawn frame and waits until the next one is due.</summary>
    public abstract void Present();

    /// <summary>For the moment between two screens: lets go of the memory that the one before has left unused.</summary>
    public virtual void Tidy() => Device.PutAwayUnwanted();

    /// <summary>For the moment at which the next screen is built and doesn't show yet. A large one gets more room.</summary>
    public virtual void MakeRoom()
    {
        // What is switched on is about to be seen, even if nothing was drawn behind a cover.
        foreach (var part in World.CurrentOrNone?.Root.GetComponentsInChildren<Drawable>() ?? [])
            if (part.IsReady)
                part.Fetch();
        Device.MakeRoom();
    }

    public abstract string Clipboard { get; set; }

    /// <summary>Whether the screen is kept from going to sleep.</summary>
    public virtual bool KeepsAwake { get; set; }

    /// <summary>Costs nothing to ask in every frame.</summary>
    public virtual Battery Battery => Battery.Full;

    /// <summary>Lets the keyboard make text. What the system shows to help with composing it comes beside that place.</summary>
    public virtual void BeginTyping(Rect pixels, bool isSecret)
    {
    }

    /// <summary>Keys are only keys again; what was half composed is dropped.</summary>
    public virtual void EndTyping() => Input.Compose("");

    /// <summary>
    /// Opens a web page or a mail in the player's own program. Only absolute http, https and mailto addresses. The answer may take
    /// as long as that program runs, and is false when there is none.
    /// </summary>
    public abstract Task<bool> OpenUrl(Uri url);

    /// <summary>Shows a note on the player's desktop, whatever is in front there. False when that takes none.</summary>
    public virtual bool Notify(string title, string text) => false;

    /// <summary>The picture drawn last, from the top left corner, 4 bytes a pixel. Call it before or after Present.</summary>
    public abstract byte[] Capture(out int width, out int height);

    public abstract void Dispose();
}
