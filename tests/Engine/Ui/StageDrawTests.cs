using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Tests.Input;

namespace K7.Engine.Tests.Ui;

public sealed class StageDrawTests : StageTest
{
    private readonly List<string> _drawn = [];

    [Fact]
    public void Things_are_drawn_by_panel_then_depth_then_tree()
    {
        Mark("a");
        Mark("b", depth: -1);
        var low = Add("low");
        low.AddComponent<Panel>().Depth = -1;
        Mark("c", parent: low, depth: 8000);
        var high = Add("high", parent: low);
        high.AddComponent<Panel>().Depth = 2;
        Mark("d", parent: high, depth: -8000);
        Mark("e", parent: low);
        var same = Add("same");
        same.AddComponent<Panel>();
        Mark("f", parent: same, depth: -5);
        Mark("g", depth: 7);
        Assert.Equal("ecbagfd", Draw());

        Mark("h").SiblingIndex = 0;
        Assert.Equal("ecbhagfd", Draw());
    }

    [Fact]
    public void By_distance_the_near_covers_the_far_and_a_panel_stays_one_thing()
    {
        var room = Add("room");
        room.AddComponent<Panel>().IsByDistance = true;
        Mark("a", parent: room, depth: -9).LocalPosition = new Vector3(0, 0, 50);
        var figure = Add("figure", parent: room);
        figure.AddComponent<Panel>();
        Mark("c", parent: figure, depth: 2).LocalPosition = new Vector3(0, 0, -500);
        Mark("b", parent: figure, depth: 1);
        Mark("d", parent: room, depth: 9).LocalPosition = new Vector3(0, 0, -50);
        var floor = Add("floor", parent: room);
        floor.AddComponent<Panel>().Depth = -1;
        Mark("e", parent: floor).LocalPosition = new Vector3(0, 0, 99);
        Assert.Equal("edbca", Draw());

        figure.LocalPosition = new Vector3(0, 0, 60);
        Assert.Equal("edabc", Draw());
    }

    [Fact]
    public void The_camera_looks_from_a_viewpoint_only_while_that_is_shown()
    {
        (MainCamera.IsPerspective, MainCamera.Object.LocalPosition) = (true, new Vector3(0, 0, 880));
        var point = new Vector3(200, 0, 0);
        var before = MainCamera.WorldToViewport(point);
        var viewpoint = Add("viewpoint").AddComponent<Viewpoint>().Object;
        viewpoint.LocalPosition = new Vector3(200, 0, 300);
        Assert.Equal(new Vector3(0.5f, 0.5f, 300), MainCamera.WorldToViewport(point));

        viewpoint.DestroyNow();
        Assert.Equal(before, MainCamera.WorldToViewport(point));
    }

    [Theory]
    [InlineData("as it is", "abc")]
    [InlineData("out of view", "ac")]
    [InlineData("moved back in with its parent", "abc")]
    [InlineData("too large to miss", "abc")]
    [InlineData("other layer", "ac")]
    [InlineData("hidden", "ac")]
    [InlineData("destroyed", "ac")]
    [InlineData("component off", "ac")]
    [InlineData("faded out", "ac")]
    [InlineData("scaled to nothing", "ac")]
    public void Only_what_can_be_seen_is_drawn(string reason, string expected)
    {
        Mark("a");
        var group = Add("group");
        var b = Mark("b", parent: group);
        Mark("c");
        Draw();
        switch (reason)
        {
            case "out of view":
                b.LocalPosition = new Vector3(568 + 51, 0, 0);
                break;
            case "moved back in with its parent":
                b.LocalPosition = new Vector3(700, 0, 0);
                Draw();
                group.LocalPosition = new Vector3(-100, 0, 0);
                break;
            case "too large to miss":
                b.LocalPosition = new Vector3(3000, 0, 0);
                b.LocalScale = new Vector3(60);
                break;
            case "other layer":
                b.Layer = 2;
                break;
            case "hidden":
                group.SetActive(false);
                break;
            case "destroyed":
                group.Destroy();
                break;
            case "component off":
                b.GetComponent<Mark>()!.Enabled = false;
                break;
            case "faded out":
                group.Alpha = 0;
                break;
            case "scaled to nothing":
                b.LocalScale = Vector3.Zero;
                break;
        }
        Assert.Equal(expected, Draw());
    }

    [Fact]
    public void Each_camera_draws_its_own_in_its_turn()
    {
        Mark("a");
        var list = Add("list");
        Mark("b", parent: list);
        var other = Mark("c");
        other.Layer = 2;
        var last = AddCamera(2, 10);
        var first = AddCamera(1, -5);
        first.Only = list;
        Assert.Equal("babc", Draw());
        // One that shows a single object only is no answer to who shows a layer.
        Assert.Same(MainCamera, Stage.CameraOf(1));
        last.Depth = -10;
        Assert.Equal("cbab", Draw());
        last.Object.SetActive(false);
        Assert.Equal("bab", Draw());
    }

    [Fact]
    public void What_another_camera_covers_is_drawn_again_as_soon_as_it_shows()
    {
        Mark("a");
        Mark("b").Layer = 2;
        var cover = AddCamera(2, 10);
        cover.Background = Color.Black;
        Draw();
        Assert.Equal("b", Draw());

        cover.View = new Rect(0, 0, 0.5f, 1);
        Assert.Equal("ab", Draw());
        cover.View = new Rect(0, 0, 1, 1);
        Draw();
        cover.Background = null;
        Assert.EndsWith("ab", Draw());
        cover.Background = Color.Black;
        Draw();
        cover.Object.SetActive(false);
        Assert.Equal("a", Draw());
    }

    private SceneObject Mark(string name, SceneObject? parent = null, int depth = 0)
    {
        var marked = Add(name, parent: parent);
        var mark = marked.AddComponent<Mark>();
        (mark.Drawn, mark.Depth) = (_drawn, depth);
        return marked;
    }

    private string Draw()
    {
        _drawn.Clear();
        Stage.Draw(World.Root);
        Platform.Present();
        return string.Concat(_drawn);
    }
}

/// <summary>Writes down when it is drawn. 100 units wide and high.</summary>
public sealed class Mark : Drawable
{
    public List<string> Drawn = [];

    public override Box LocalExtent => Box.Around(default, new Vector3(100, 100, 0));

    protected override void Draw(in DrawContext context) => Drawn.Add(Object.Name);
}
