/*
 * Feeds pointer moves, presses and wheel turns to a headless platform and compares what reaches
 * the listeners with an expected transcript. Button builds a thing to touch whose listener writes
 * its name with + for a press, - for a release and ! for a click into one shared list. Input only
 * queues up when it is fed; Settle steps the world until it has arrived, so it has to run before
 * the list is read. Heard joins the list and empties it, so each later check sees only what is
 * new. Points count from the middle of the screen, which lies at 568, 320.
 */
using System.Numerics;
using K7.Engine.Input;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Input;

public sealed class TouchTests : StageTest
{
    private readonly List<string> _heard = [];

    /// <summary>
    /// Both buttons lie at the same place, and b wins as the later one unless a case changes that.
    /// The first row has no branch in the switch and so checks this plain rule.
    /// </summary>
    [Theory]
    [InlineData("later in the tree", "b")]
    [InlineData("deeper widget", "a")]
    [InlineData("panel before widget", "b")]
    [InlineData("camera before panel", "a")]
    [InlineData("no widget of its own", "b")]
    [InlineData("nearer", "a")]
    [InlineData("switched off", "a")]
    [InlineData("hidden", "a")]
    [InlineData("faded out", "a")]
    [InlineData("scaled to nothing", "a")]
    [InlineData("out of its panel's window", "a")]
    [InlineData("outside the camera's view", "a")]
    [InlineData("not what the camera shows", "a")]
    [InlineData("camera takes no input", "a")]
    public void The_topmost_collider_gets_the_touch(string reason, string expected)
    {
        var a = Button("a");
        var b = Button("b");
        // This camera shows layer 2 alone and has depth 5 against 0 for the main one. It plays no
        // part until a case moves a button to layer 2.
        var front = AddCamera(2, 5);
        switch (reason)
        {
            case "nearer":
                World.Root.AddComponent<Panel>().IsByDistance = true;
                // Under a panel that sorts by distance, one unit along z outweighs b's later place
                // in the tree.
                a.LocalPosition += Vector3.UnitZ;
                break;
            case "deeper widget":
                a.GetComponent<Widget>()!.Depth = 3;
                b.GetComponent<Widget>()!.Depth = 2;
                break;
            case "panel before widget":
                // A widget depth of 100 loses to a panel depth of 1, because panels are compared
                // before widgets.
                a.GetComponent<Widget>()!.Depth = 100;
                WithPanel(b).Depth = 1;
                break;
            case "camera before panel":
                WithPanel(b).Depth = 1;
                // The camera's depth is compared before the panel's, so a wins through the front
                // camera although b has the higher panel.
                a.Layer = 2;
                break;
            case "no widget of its own":
                // A blocker over a whole dialog lies under the buttons in it.
                a.GetComponent<Widget>()!.Remove();
                a.AddComponent<BoxCollider>().Size = new Vector3(900, 900, 0);
                // The 9 belongs to the decoration alone. If it counted for a's own collider, a
                // would cover b, which becomes its child.
                Add("decoration", parent: a).AddComponent<Widget>().Depth = 9;
                b.SetParent(a);
                break;
            case "switched off":
                b.GetComponent<BoxCollider>()!.Enabled = false;
                break;
            case "hidden":
                b.SetActive(false);
                break;
            case "faded out":
                b.Alpha = 0;
                break;
            case "scaled to nothing":
                b.LocalScale = Vector3.Zero;
                break;
            case "out of its panel's window":
                // A window 100 wide around x 80 reaches from 30 to 130, so the touch at x 10 falls
                // outside and passes b by.
                var panel = WithPanel(b);
                (panel.ClipSize, panel.ClipCenter) = (new Vector2(100, 100), new Vector2(80, 0));
                break;
            case "outside the camera's view":
                b.Layer = 2;
                // With its view starting at half the width, 568, the camera gives b a place seen
                // at x 578. The view then starts at 0.6 of 1136, about 682, so the touch at 578 is
                // no longer the camera's to answer.
                front.View = new(0.5f, 0, 0.5f, 1);
                b.LocalPosition = front.ScreenToWorld(new Vector3(568 + 10, 320, 0));
                front.View = new(0.6f, 0, 0.4f, 1);
                break;
            case "not what the camera shows":
                b.Layer = 2;
                // The camera now shows only the list and what belongs to it, so b is not seen
                // although its layer fits.
                front.Only = Add("list");
                break;
            case "camera takes no input":
                b.Layer = 2;
                front.TakesInput = false;
                break;
        }
        Point(10, 5);
        Platform.Input.PressPointer();
        Settle();
        // The list must hold exactly one entry: a touch goes to the winner and does not pass
        // through to the other button.
        Assert.Equal([$"{expected}+"], _heard);
    }

    [Fact]
    public void Perspective_and_turned_things_are_touched_where_they_are_seen()
    {
        var camera = AddCamera(2, 1);
        camera.IsPerspective = true;
        camera.Object.LocalPosition = new Vector3(0, 0, 500);
        var card = Button("card");
        card.Layer = 2;
        card.LocalPosition = new Vector3(200, 100, -300);
        card.LocalRotation = Quaternion.CreateFromYawPitchRoll(1, 0.3f, 0.5f);
        // Without depth the card's matrix has no plain inverse, yet touches must still find their
        // place on it.
        card.LocalScale = new Vector3(2, 2, 0);
        // The box reaches 50 from its middle, so 49 lies just inside the corner and 51 just
        // outside.
        foreach (var (corner, expected) in new[] { (49f, "card+ card- card!"), (51f, "") })
        {
            // The corner goes through the card's turn and the camera's perspective, so the pointer
            // lands where the corner is seen. WorldToScreen counts from the screen's corner, hence
            // the subtraction for Point.
            var seen = camera.WorldToScreen(card.ToWorld(new Vector3(corner, -corner, 0)));
            Point(seen.X - 568, seen.Y - 320);
            Click();
            Assert.Equal(expected, Heard());
        }
    }

    [Fact]
    public void A_press_keeps_its_object_and_ends_as_a_click_or_as_a_drag()
    {
        var button = Button("a");
        Button("b", 200);

        Point(0);
        Platform.Input.PressPointer();
        Point(4);
        Platform.Input.ReleasePointer();
        Settle();
        Assert.Equal("a+ a- a!", Heard());

        // Let go elsewhere: no click.
        Platform.Input.PressPointer();
        Point(200);
        Platform.Input.ReleasePointer();
        Settle();
        Assert.Equal("a+ a-", Heard());

        // A slide within the button is a click as long as nobody takes it for a drag.
        Point(-40);
        Platform.Input.PressPointer();
        Point(40);
        Platform.Input.ReleasePointer();
        Settle();
        Assert.Equal("a+ a- a!", Heard());

        // Once the listener has drag handlers, the same kind of slide is told as a drag and brings
        // no click.
        var listener = button.GetComponent<TouchListener>()!;
        listener.DragStarted = _ => _heard.Add("start");
        listener.Dragged = (_, way) => _heard.Add($"{way.X:0},{way.Y:0}");
        listener.DraggedOver = (_, other) => _heard.Add($"over {other.Name}");
        listener.DragEnded = _ => _heard.Add("end");
        Point(0);
        Platform.Input.PressPointer();
        Settle();
        // The button leaves from under the held pointer. The press still belongs to it, so the
        // drag is told to it all the same.
        button.LocalPosition = new Vector3(0, 300, 0);
        Point(5);
        Settle();
        Point(10, -3);
        Settle();
        Point(200, -3);
        Settle();
        Platform.Input.ReleasePointer();
        Settle();
        // The ways are steps between moves: 5,-3 leads from (5, 0) to (10, -3), and 190,0 from
        // there to (200, -3). The first "over" is followed by an empty name, since neither button
        // lies there any more. The release comes before the end of the drag.
        Assert.Equal("a+ start 5,-3 over  190,0 over b a- end", Heard());
    }

    [Fact]
    public void Two_quick_clicks_are_a_double_click_and_a_third_begins_anew()
    {
        var listener = Button("a").GetComponent<TouchListener>()!;
        listener.DoubleClicked = _ => _heard.Add("twice");
        Point(0);
        for (var i = 0; i < 3; i++)
            Click();
        // These 64 frames last one second, too long for the fourth click to pair with the third.
        Frames(64);
        Click();
        Assert.Equal("a+ a- a! a+ a- a! twice a+ a- a! a+ a- a!", Heard());
    }

    [Fact]
    public void Handlers_can_be_replaced_added_and_put_in_front()
    {
        var listener = Button("a").GetComponent<TouchListener>()!;
        listener.Pressed = null;
        listener.Clicked = _ => _heard.Add("own");
        listener.Clicked += _ => _heard.Add("more");
        // Delegates run in the order in which they were joined, so putting Sound on the left makes
        // it run first.
        listener.Clicked = Sound + listener.Clicked;
        Point(0);
        Click();
        Assert.Equal("sound own more", Heard());

        void Sound(SceneObject touched) => _heard.Add("sound");
    }

    [Theory]
    [InlineData("switch off")]
    [InlineData("hide")]
    [InlineData("destroy")]
    public void A_press_ends_without_a_click_when_its_object_goes_away(string end)
    {
        // The pointer moves 20 while pressed, so a drag is under way when the object goes. The
        // release afterwards must add neither a click nor a second end.
        var button = Button("a");
        var listener = button.GetComponent<TouchListener>()!;
        listener.DragEnded = _ => _heard.Add("end");
        Point(0);
        Platform.Input.PressPointer();
        Point(20);
        Settle();
        switch (end)
        {
            case "switch off":
                button.GetComponent<BoxCollider>()!.Enabled = false;
                break;
            case "hide":
                button.SetActive(false);
                break;
            case "destroy":
                button.Destroy();
                break;
        }
        Frames(2);
        Platform.Input.ReleasePointer();
        Settle();
        Assert.Equal("a+ a- end", Heard());
    }

    [Fact]
    public void Every_touch_can_be_heard_also_where_nothing_is()
    {
        Button("a");
        var ground = Add("ground");
        // Touches that hit no collider go to this object.
        Router.FallThrough = ground;
        ground.AddComponent<TouchListener>().Clicked = _ => _heard.Add("ground!");
        // These handlers hear touches whatever they hit. The release is told here before the
        // ground hears its click.
        Router.Everywhere.Pressed +=
            (touched, pressed) => _heard.Add($"[{touched.Name} {pressed} {Router.Position - new Vector2(568, 320):0}]");
        Point(-400, 100);
        Click();
        Assert.Equal("[ground True <-400, 100>] [ground False <-400, 100>] ground!", Heard());
        Assert.Same(MainCamera, Router.EventCamera);
        // The destroyed ground gets no more clicks, even before a frame has run, but the touch is
        // still told, with an object whose name is empty.
        ground.Destroy();
        Click();
        Assert.Equal("[ True <-400, 100>] [ False <-400, 100>]", Heard());
    }

    [Fact]
    public void Pointer_and_wheel_reach_what_they_are_over()
    {
        foreach (var name in new[] { "a", "b" })
        {
            var listener = Button(name, name == "a" ? 0 : 200).GetComponent<TouchListener>()!;
            listener.Hovered = (touched, isOver) => _heard.Add($"{touched.Name}{(isOver ? '<' : '>')}");
            listener.Scrolled = (touched, notches) => _heard.Add($"{touched.Name}{notches:+0;-0}");
        }
        Point(0);
        Settle();
        // The turn is fed while the pointer is over a, but the move to b is fed before any step
        // runs. The turn then goes to b, which gives b-2.
        Platform.Input.TurnWheel(-2);
        Point(200);
        Settle();
        Platform.Input.TurnWheel(1);
        Settle();
        Assert.Equal("a< a> b< b-2 b+1", Heard());
    }

    /// <summary>
    /// Tests may replace these handlers by assignment. Widget and collider keep their default size,
    /// on which the distances in the tests rely.
    /// </summary>
    private SceneObject Button(string name, float x = 0)
    {
        var button = Add(name, x);
        button.AddComponent<Widget>();
        button.AddComponent<BoxCollider>();
        var listener = button.AddComponent<TouchListener>();
        listener.Pressed = (touched, pressed) => _heard.Add($"{touched.Name}{(pressed ? '+' : '-')}");
        listener.Clicked = touched => _heard.Add($"{touched.Name}!");
        return button;
    }

    /// <summary>
    /// Puts a new panel between the target and its parent, on the target's layer so that the same
    /// camera shows both. The target must have a parent.
    /// </summary>
    private static Panel WithPanel(SceneObject target)
    {
        // The panel comes first, so that it holds what is on its own object.
        var panel = new SceneObject("panel", target.Parent!).AddComponent<Panel>();
        panel.Object.Layer = target.Layer;
        target.SetParent(panel.Object);
        return panel;
    }

    /// <summary>
    /// Press and release are both fed before a frame runs; Settle then steps until neither is
    /// pending.
    /// </summary>
    private void Click()
    {
        Platform.Input.PressPointer();
        Platform.Input.ReleasePointer();
        Settle();
    }

    private string Heard()
    {
        var heard = string.Join(' ', _heard);
        _heard.Clear();
        return heard;
    }
}
