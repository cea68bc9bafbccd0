/*
 * Builds the icon list once as scene objects, then moves only its root in each frame and returns
 * the milliseconds a frame from Grid.Measure. Sizes, places, texts and the sheet come from Grid,
 * which Grid.Direct uses too, so a change there reaches both sides of the comparison.
 */
using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Text;
using K7.Engine.Ui;
using K7.Packer.Fonts;
using static K7.Bench.Grid;

namespace K7.Bench;

/// <summary>The list of icons as scene objects, as a screen has it.</summary>
internal static class GridScene
{
    public static double Run()
    {
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "grid, scene", TargetFrameRate = 0 });
        using var sheet = Texture.FromImage(platform, PixelImage.Decode(DrawSheet())!);
        using var font = Font.Load(platform, InterFont.Load());
        // Eight pictures a row, as DrawSheet lays them out: picture 10 is at column 2, row 1, so
        // at 128, 64. The sprite's name is its number, which the icons use below.
        var atlas = new Atlas("grid", sheet, [.. Enumerable.Range(0, Pictures).Select(p =>
            new SpriteData($"{p}", p % 8 * PictureSize, p / 8 * PictureSize, PictureSize, PictureSize, 0, 0, 0, 0, 1))]);

        using var world = new World();
        using var stage = new Stage(platform, new Screen(Width, Height));
        // The mask 2 is 1 << 1, the bit of layer 1, on which the list is.
        var camera = new SceneObject("camera").AddComponent<Camera>();
        (camera.LayerMask, camera.Background) = (2, Color.Parse("#fff7ea"));
        var list = new SceneObject("list") { Layer = 1 };
        for (var i = 0; i < Icons; i++)
        {
            // The origin is the middle of the screen and y grows upwards: icon 0 is at -568, 320
            // and icon 9 at -428, 180.
            var place = new Vector3(i % Columns * Distance - Width / 2, Height / 2 - i / Columns * Distance, 0);
            var icon = new SceneObject($"{i}", list) { LocalPosition = place };
            for (var p = 0; p < Pictures; p++)
            {
                var picture = new SceneObject(
                    "picture", icon)
                { LocalPosition = new(p * PictureStep, -p * PictureStep, 0) }.AddComponent<Sprite>();
                (picture.Atlas, picture.SpriteName, picture.Size, picture.Pivot) = (atlas, $"{p}", new(PictureSize), new(0, 1));
            }
            for (var l = 0; l < Labels; l++)
            {
                // LabelPlace counts down from the icon's top, hence the minus: label 2 goes to 8,
                // -72. The pivot 0, 1 makes that the label's top left corner.
                var label = new SceneObject(
                    "label", icon)
                { LocalPosition = new(LabelPlace(l).X, -LabelPlace(l).Y, 0) }.AddComponent<Label>();
                (label.Font, label.Text, label.TypeSize, label.Size) = (font, LabelText(i, l), TypeSize, new(130, 16));
                (label.Pivot, label.Align, label.Color) = (new(0, 1), TextAlign.Left, Color.Parse("#5b3340"));
            }
        }
        var draw = () => stage.Draw(world.Root);
        // A growing y moves the list up, by 7 a frame. Events and Present are inside the measured
        // time.
        return Measure(scroll =>
        {
            platform.PumpEvents();
            list.LocalPosition = new Vector3(0, scroll, 0);
            world.Frame(1 / 60.0, draw);
            platform.Present();
        });
    }
}
