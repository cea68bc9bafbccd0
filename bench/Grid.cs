using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Text;
using K7.Packer.Fonts;
using Raylib_cs;
using SkiaSharp;
using Color = K7.Engine.Graphics.Color;
using Font = K7.Engine.Text.Font;

namespace K7.Bench;

/// <summary>
/// A long list of icons that scrolls past: 300 icons in 8 columns, 140 by 140 apart, each of 20 pictures of 64 by 64
/// (3 pixels apart) and 5 labels, moved up by 7 pixels every frame. It is drawn as a screen has it and with the
/// window library directly, each in a window of its own without a frame cap.
/// </summary>
internal static unsafe class Grid
{
    private const int Rounds = 4;
    internal const int Width = 1136, Height = 640, Frames = 300;
    internal const int Icons = 300, Columns = 8, Distance = 140, Pictures = 20, PictureSize = 64, PictureStep = 3, Labels = 5;
    internal const int SheetSize = 512, TypeSize = 14;

    public static int Run()
    {
        // They take turns, and the best of each counts: whatever else the machine does then matters least.
        var (scene, direct) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            scene = Math.Min(scene, GridScene.Run());
            direct = Math.Min(direct, Direct());
        }
        Console.WriteLine($"frame ms: {scene:F2}");
        Console.WriteLine($"direct ms: {direct:F2}");
        return 0;
    }

    /// <summary>Only the visible parts, with the window library's own calls, its texture and its font.</summary>
    internal static double Direct()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(Width, Height, "grid, direct");
        var image = Raylib.LoadImageFromMemory(".png", DrawSheet());
        var sheet = Raylib.LoadTextureFromImage(image);
        var font = Raylib.LoadFontFromMemory(".ttf", InterFont.Load().Single(f => f.Weight == 500).File, TypeSize, null, 0);
        var texts = new byte[Icons * Labels][];
        for (var i = 0; i < texts.Length; i++)
            texts[i] = Encoding.UTF8.GetBytes(LabelText(i / Labels, i % Labels) + '\0');

        var time = Measure(scroll =>
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(new Raylib_cs.Color(255, 247, 234));
            for (var icon = 0; icon < Icons; icon++)
            {
                if (!IsVisible(icon, scroll, out var corner))
                    continue;
                for (var p = 0; p < Pictures; p++)
                    Raylib.DrawTextureRec(sheet, PictureOnSheet(p), corner + new Vector2(p * PictureStep), Raylib_cs.Color.White);
                for (var l = 0; l < Labels; l++)
                    fixed (byte* text = texts[icon * Labels + l])
                        Raylib.DrawTextEx(
                            font, (sbyte*)text, corner + LabelPlace(l), TypeSize, 0, new Raylib_cs.Color(91, 51, 64));
            }
            Raylib.EndDrawing();
        });
        Raylib.CloseWindow();
        return time;

        static Rectangle PictureOnSheet(int p) =>
            new(p % 8 * PictureSize, p / 8 * PictureSize, PictureSize, PictureSize);
    }

    /// <summary>Milliseconds a frame, after one round to warm up.</summary>
    internal static double Measure(Action<int> drawFrame)
    {
        var start = 0L;
        for (var round = 0; round < 2; round++)
        {
            start = Stopwatch.GetTimestamp();
            for (var frame = 0; frame < Frames; frame++)
                drawFrame(frame * 7);
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    internal static bool IsVisible(int icon, int scroll, out Vector2 corner)
    {
        corner = new Vector2(icon % Columns * Distance, icon / Columns * Distance - scroll);
        return corner.Y > -Distance && corner.Y < Height;
    }

    internal static Vector2 LabelPlace(int label) => new(8, 40 + label * 16);

    internal static string LabelText(int icon, int label) => label switch
    {
        0 => $"Lv.{icon % 80 + 1}",
        1 => $"{icon * 37 % 10000:#,0}",
        2 => "SSR",
        3 => "The Tide Calls",
        _ => "Ready",
    };

    /// <summary>20 pictures as a game has them: soft edges, and a transparent outside.</summary>
    internal static byte[] DrawSheet()
    {
        using var surface = SKSurface.Create(new SKImageInfo(SheetSize, SheetSize, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true };
        for (var p = 0; p < Pictures; p++)
        {
            paint.Color = SKColor.FromHsv(p * 18, 45, 95);
            surface.Canvas.DrawRoundRect(
                p % 8 * PictureSize + 1, p / 8 * PictureSize + 1, PictureSize - 2, PictureSize - 2, 14, 14, paint);
        }
        using var png = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
