using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Tests.Scene;
using K7.Engine.Ui;

namespace K7.Engine.Tests.Ui;

public sealed class LayoutTests : WorldTest
{
    [Theory]
    [InlineData(3, false, 0, 1, "a0,0 b10,0 c20,0 d0,-20 e10,-20")]
    [InlineData(0, false, 0, 1, "a0,0 b10,0 c20,0 d30,0 e40,0")]
    [InlineData(2, true, 0, 1, "a0,0 b0,-20 c10,0 d10,-20 e20,0")]
    [InlineData(3, false, 0.5f, 0.5f, "a-10,10 b0,10 c10,10 d-10,-10 e0,-10")]
    public void A_grid_fills_line_after_line(int perLine, bool vertical, float pivotX, float pivotY, string expected)
    {
        var grid = new SceneObject("grid").AddComponent<Grid>();
        (grid.CellWidth, grid.CellHeight, grid.MaxPerLine, grid.IsVertical) = (10, 20, perLine, vertical);
        grid.Pivot = new Vector2(pivotX, pivotY);
        AddChildren(grid, "abcde");
        Frames(1);
        Assert.Equal(expected, Places(grid));
    }

    [Fact]
    public void Children_are_placed_when_it_is_asked_for()
    {
        var grid = new SceneObject("grid").AddComponent<Grid>();
        grid.CellWidth = 10;
        var times = 0;
        grid.LaidOut = () => times++;
        AddChildren(grid, "cab");
        grid.LayOut();
        Frames(2);
        Assert.Equal((1, "c0,0 a10,0 b20,0"), (times, Places(grid)));

        grid.Object.Find("a")!.SetActive(false);
        grid.IsSorted = true;
        grid.LayOutNextFrame();
        grid.LayOutNextFrame();
        Assert.Equal(1, times);
        Frames(2);
        Assert.Equal((2, "c10,0 a10,0 b0,0"), (times, Places(grid)));

        grid.HideInactive = false;
        grid.LayOut();
        Assert.Equal("c20,0 a0,0 b10,0", Places(grid));
    }

    [Fact]
    public void A_shadow_stays_on_the_ground_while_its_thing_hops_and_spins()
    {
        var thing = new SceneObject("thing", new SceneObject("place"));
        var shadow = new SceneObject("shadow", thing);
        shadow.AddComponent<GroundShadow>();
        thing.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 2);
        foreach (var (height, alpha) in new[] { (0, 1), (0.75f, 0.25f), (9, 0), (-2000, 0) })
        {
            thing.LocalPosition = new Vector3(7, height, 0);
            Frames(1);
            Assert.Equal(alpha, shadow.Alpha);
            Assert.True(Vector3.Distance(new Vector3(7, 0, 0), shadow.WorldPosition) < 0.01f);
        }
    }

    [Fact]
    public void A_table_makes_room_for_the_largest()
    {
        var table = new SceneObject("table").AddComponent<Table>();
        (table.Columns, table.Padding) = (2, new Vector2(1, 2));
        AddChildren(table, "abcd");
        foreach (var (name, size, pivot) in new[] { ("a", 10, 0.5f), ("b", 20, 0f), ("c", 30, 0f), ("d", 4, 1f) })
        {
            var widget = new SceneObject("widget", table.Object.Find(name)!).AddComponent<Widget>();
            (widget.Size, widget.Pivot) = (new Vector2(size), new Vector2(pivot));
        }
        table.LayOut();
        Assert.Equal("a6,-7 b33,-22 c1,-56 d37,-26", Places(table));

        (table.Pivot, table.CellAlign) = (new Vector2(0.5f), new Vector2(0.5f));
        table.LayOut();
        var whole = WidgetBounds.Of(table.Object, World.Root);
        Assert.Equal((new Vector3(-26, -27, 0), new Vector3(26, 27, 0)), (whole.Min, whole.Max));
    }

    [Fact]
    public void A_table_measures_its_children_when_they_are_laid_out()
    {
        var table = new SceneObject("table").AddComponent<Table>();
        var row = new SceneObject("row", table.Object).AddComponent<Grid>();
        AddChildren(row, "abc");
        foreach (var cell in row.Object.Children)
            cell.AddComponent<Widget>();
        table.LayOut();
        Assert.Equal("row50,-50", Places(table));
        Assert.Equal(300, WidgetBounds.Of(table.Object, table.Object).Size.X);
    }

    private static void AddChildren(ChildLayout layout, string names)
    {
        foreach (var name in names)
            _ = new SceneObject(name.ToString(), layout.Object);
    }

    private static string Places(ChildLayout layout) => string.Join(' ',
        layout.Object.Children.Select(child => $"{child.Name}{child.LocalPosition.X:0.##},{child.LocalPosition.Y:0.##}"));
}
