/*
 * Helps the canvas tests to draw in window pixels: BeginWindow sets up the projection, Plain makes
 * a texture of a single pixel and Rectangle fills one reserved quad, which has to happen between
 * Begin and End.
 */
using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Platform;

namespace K7.Engine.Tests.Graphics;

/// <summary>Draws rectangles in pixels from the top left corner, as the tests count them.</summary>
internal static class Draw
{
    /// <summary>
    /// Bottom is the height and top is 0, so y grows downwards.
    /// </summary>
    public static Matrix4x4 Pixels(int width, int height) => Matrix4x4.CreateOrthographicOffCenter(0, width, height, 0, -1, 1);

    public static void BeginWindow(this GamePlatform platform) => platform.Canvas.Begin(
        null, new Rect(0, 0, platform.PixelWidth, platform.PixelHeight), Pixels(platform.PixelWidth, platform.PixelHeight));

    public static Texture Plain(GamePlatform platform, Color color)
    {
        var c = color.Premultiplied;
        return Texture.FromPixels(platform, 1, 1, [c.R, c.G, c.B, c.A]);
    }

    public static void Rectangle(this Canvas canvas, Texture texture, Rect at, Material? material = null)
    {
        var quad = canvas.Reserve(texture, material, 1);
        // The corners go round from the top left by way of the top right, each with its matching
        // texture corner.
        quad[0] = new Vertex(new Vector3(at.X, at.Y, 0), new Vector2(0, 0), Color32.White);
        quad[1] = new Vertex(new Vector3(at.Right, at.Y, 0), new Vector2(1, 0), Color32.White);
        quad[2] = new Vertex(new Vector3(at.Right, at.Bottom, 0), new Vector2(1, 1), Color32.White);
        quad[3] = new Vertex(new Vector3(at.X, at.Bottom, 0), new Vector2(0, 1), Color32.White);
    }
}
