using K7.Engine.Graphics;

namespace K7.Engine.Platform;

/// <summary>How the game's window opens. Sizes are in window units; a dense screen may give more pixels.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";
    public int Width { get; init; } = 1136;
    public int Height { get; init; } = 640;

    /// <summary>The window can't be dragged smaller than this.</summary>
    public int MinWidth { get; init; } = 568;
    public int MinHeight { get; init; } = 320;

    /// <summary>
    /// The sizes grow with the display's scale, so that the window looks as large on a dense screen as on any other; and the
    /// window opens no larger than the display has room for.
    /// </summary>
    public bool FollowsDisplay { get; init; }

    public bool Resizable { get; init; } = true;

    /// <summary>Present waits for the screen's refresh, which avoids tearing.</summary>
    public bool VSync { get; init; }

    /// <summary>What stands for the game in the title bar and the task bar; a square of 64 pixels or more.</summary>
    public PixelImage? Icon { get; init; }

    /// <summary>The frame cap to start with: 0 for none.</summary>
    public int TargetFrameRate { get; init; } = 60;
}
