/*
 * Moves a headless pointer frame by frame and records what TouchManager reports: which drags end
 * as flicks, and that a destroyed object hears nothing more.
 */
using System.Numerics;
using K7.Engine.Scene;

namespace K7.Game.Tests.app;

public sealed class TouchTests : PlayedGame
{
    [Theory]
    [InlineData("40,0 8,0", "flick Right 48")]
    [InlineData("40,0 7,0", "")]
    [InlineData("0,-40 0,-9", "flick Down 49")]
    [InlineData("40,0 -9,9", "flick Up 32")]
    [InlineData("40,0 -40,0", "")]
    public void A_drag_that_is_quick_at_its_end_is_a_flick(string steps, string expected)
    {
        // The last step decides whether it is a flick, and its direction: 8 is enough, 7 is not.
        // The length runs from press to release: 40,0 and -9,9 make 31,9, so 32. A drag back to
        // its start is none.
        var touches = Managers.AddComponent<TouchManager>();
        var events = new List<string>();
        touches.OnFlick += (data, _) => events.Add($"flick {data.swipe.dir} {data.swipe.length:0}");
        touches.OnDragEnd += (_, _) => events.Add("end");
        var at = new Vector2(500, 300);
        Move(at);
        Platform.Input.PressPointer();
        Step();
        foreach (var step in steps.Split(' ').Select(step => step.Split(',')))
        {
            // The steps count y upwards and the pointer counts it downwards.
            at += new Vector2(int.Parse(step[0]), -int.Parse(step[1]));
            Move(at);
        }
        Platform.Input.ReleasePointer();
        Step();
        Assert.Equal(expected == "" ? ["end"] : ["end", expected], events);

        void Move(Vector2 to)
        {
            Platform.Input.MovePointer(to);
            Step();
        }
    }

    [Fact]
    public void A_screen_that_goes_hears_no_more_touches()
    {
        var screen = new SceneObject("Screen");
        var presses = 0;
        screen.AddComponent<TouchManager>().OnPress += (_, _, _) => presses++;
        Platform.Input.Click(new Vector2(500, 300));
        Step(3);
        // The first click has raised OnPress twice by now. The second must add nothing.
        screen.Destroy();
        Step();
        Platform.Input.Click(new Vector2(500, 300));
        Step(3);
        Assert.Equal(2, presses);
    }
}
