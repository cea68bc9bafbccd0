using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Assets;
using K7.Engine.Graphics;
using K7.Engine.Input;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Tests.Input;
using K7.Engine.Text;
using K7.Engine.Ui;
using SkiaSharp;

namespace K7.Engine.Tests.Ui;

public sealed class SteadyFrameTests : StageTest
{
    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        var atlas = new Atlas("atlas", Texture.FromPixels(Platform, 1, 1, new byte[4]), [new("dot", 0, 0, 1, 1, 0, 0, 0, 0, 1)]);
        var blink = new MotionSet(
            "blink", [new("On", 0.5f, true, "", [new("", "alpha", [new(0, 1, Ease.Linear), new(0.5f, 0, Ease.InOut)])], [])]);
        var icon = Add("icon", -500, 280);
        icon.AddComponent<Widget>();
        icon.AddComponent<BoxCollider>();
        icon.AddComponent<TouchListener>().Dragged = (_, way) => icon.LocalPosition += new Vector3(way, 0);
        icon.AddComponent<Animator>().MotionSet = blink;
        var sprite = Add("sprite", parent: icon).AddComponent<Sprite>();
        (sprite.Atlas, sprite.SpriteName) = (atlas, "dot");
        var label = Add("label", parent: icon).AddComponent<Label>();
        (label.Text, label.Font) = ("Members", AnyFont());
        var list = Add("list");
        list.AddComponent<Panel>().ClipSize = new Vector2(1000, 600);
        list.AddComponent<Grid>().MaxPerLine = 10;
        for (var i = 0; i < 60; i++)
            icon.Copy(list);
        Tween.Move(list, new Vector3(0, 100, 0), 60);
        Point(-500, 280);
        Platform.Input.PressPointer();

        var draw = () => Stage.Draw(World.Root);
        Assert.Equal(0, Steady.Allocations(() =>
        {
            for (var i = 0; i < 100; i++)
                Step(i);
        }));
        Assert.True(Platform.Canvas.QuadsDrawn > 100, $"Only {Platform.Canvas.QuadsDrawn} quads were there to draw.");

        void Step(int i)
        {
            Point(-500 + i, 280);
            Platform.PumpEvents();
            World.Frame(1 / 60.0, draw);
            Platform.Present();
        }
    }

    /// <summary>The system's own typeface: here it doesn't matter what the letters look like.</summary>
    private Font AnyFont()
    {
        using var stream = SKTypeface.Default.OpenStream();
        var file = new byte[stream.Length];
        stream.Read(file, file.Length);
        return Font.Load(Platform, [(400, file)]);
    }
}
