using System.Numerics;
using K7.Engine.Graphics;

namespace K7.Engine.Rendering;

/// <summary>
/// The game's screen of fixed size, and where the window shows it: as large as it fits, with bars beside it. Nothing in
/// the game ever sees the window's own size, so a layout that was measured once stays right.
/// </summary>
public sealed class Screen(int width, int height)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>The part of the window that shows the screen, in window pixels.</summary>
    public Rect Area { get; private set; } = new(0, 0, width, height);

    /// <summary>Window pixels for one unit of the screen.</summary>
    public float Scale => Area.Width / Width;

    public void Fit(int windowWidth, int windowHeight)
    {
        var scale = Math.Max(0.01f, Math.Min(windowWidth / (float)Width, windowHeight / (float)Height));
        float w = MathF.Round(Width * scale), h = MathF.Round(Height * scale);
        Area = new Rect(MathF.Floor((windowWidth - w) / 2), MathF.Floor((windowHeight - h) / 2), w, h);
    }

    /// <summary>From window pixels, from the top left corner, to the screen's units from its bottom left corner.</summary>
    public Vector2 FromWindow(Vector2 pixels) =>
        new((pixels.X - Area.X) / Scale, Height - (pixels.Y - Area.Y) / Scale);

    public Vector2 ToWindow(Vector2 point) =>
        new(Area.X + point.X * Scale, Area.Y + (Height - point.Y) * Scale);
}
