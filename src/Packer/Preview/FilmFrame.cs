/*
 * Paints what a film shows at one moment into a still picture. Paint sets up the film's
 * coordinates on the canvas, picks the scenes that run at that time and hands their layers to
 * Draw, which lays one picture over what is already there. Where a picture stands and how much it
 * shows through come from the poses of both its scene and its layer.
 */
using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Movies;
using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Preview;

/// <summary>One moment of a film, for a person to look at. What is strewn all over the frame, such as petals, is left out.</summary>
internal static class FilmFrame
{
    public static Pixels Paint(Movie movie, float time, float scale) =>
        VectorPainter.Paint((int)(movie.Width * scale), (int)(movie.Height * scale), canvas =>
        {
            canvas.Clear(SKColors.Black);
            canvas.Scale(scale, -scale);
            // Puts the origin in the middle with y upwards: at scale 0.5 a film of 1000 by 600 has
            // its point (0, 0) at pixel (250, 150) and (-500, 300) at pixel (0, 0).
            canvas.Translate(movie.Width / 2, -movie.Height / 2);
            // The end is exclusive, so a scene from 2 s with a length of 3 s is gone at 5 s, when
            // the next may start. Poses count time from the scene's start, those of layers too.
            foreach (var scene in movie.Scenes.Where(scene => time >= scene.Start && time < scene.Start + scene.Length))
                foreach (var layer in scene.Layers.Where(layer => layer.Count == 1))
                    Draw(canvas, movie.Pictures[layer.Picture], layer.Glows,
                        MoviePose.At(scene.Moves, time - scene.Start), MoviePose.At(layer.Moves, time - scene.Start));
        });

    private static void Draw(SKCanvas canvas, MoviePicture picture, bool glows, MoviePose scene, MoviePose layer)
    {
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(Matrix(scene.Place));
        // The layer's place applies within the scene's, so a move of the scene carries its layers
        // along; swapping the two calls would change that.
        canvas.Concat(Matrix(layer.Place));
        // Undoes the upward y of Paint for the bitmap alone, which would stand on its head
        // otherwise.
        canvas.Scale(1, -1);
        using var bitmap = PictureFile.Read(picture.File)!.Unpack(0)[0];
        using var image = SKImage.FromBitmap(bitmap);
        using var paint = new SKPaint
        {
            Color = SKColors.White.WithAlpha((byte)(Math.Clamp(scene.Alpha * layer.Alpha, 0, 1) * 255)),
            BlendMode = glows ? SKBlendMode.Plus : SKBlendMode.SrcOver,
        };
        canvas.DrawImage(image, SKRect.Create(-picture.Width / 2, -picture.Height / 2, picture.Width, picture.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    /// <summary>
    /// Matrix3x2 multiplies row vectors and SKMatrix column vectors, so the cells are transposed: x
    /// becomes M11·x + M21·y + M31.
    /// </summary>
    private static SKMatrix Matrix(Matrix3x2 place) =>
        new(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1);
}
