/*
 * Scrolls, filters and refreshes lists with far more lines than items, and checks which lines are
 * shown and which items were filled or released. Most tests make a list, may set its opening
 * place, and then call Start, which hands over Fill and Release and runs a frame. These two keep
 * the shared record of what is filled and the log of what was told, and fail themselves when an
 * index is filled twice or released with the wrong item.
 */
using System.Numerics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Tests;
using K7.Engine.Ui;

namespace K7.Game.Tests.ui.scroll;

/// <summary>
/// Lists that use a few items for as many as there are. Their window is 310 high and shows not quite five lines.
/// </summary>
public sealed class LongListTests : ScreenTest
{
    /// <summary>
    /// The items in use by their index; it must match what is in view once the list has come to
    /// rest.
    /// </summary>
    private readonly Dictionary<int, SceneObject> _filled = [];
    private readonly List<string> _told = [];

    /// <summary>
    /// The numbers fit columns * (lines in the window, rounded up, + 2) + 1: 5 * (4 + 2) + 1 = 31,
    /// and 2 * (6 + 2) + 1 = 17. The count has no part in it, so an empty list has its 8 as well.
    /// </summary>
    [Theory]
    [InlineData("size=600,600 cell=120,150 columns=5", 500, 31)]
    [InlineData("size=600,320 cell=600,64 columns=1", 5000, 8)]
    [InlineData("size=600,320 cell=600,64 columns=1", 0, 8)]
    [InlineData("size=600,310 cell=300,60 columns=2", 3, 17)]
    public void A_window_needs_so_many_items(string settings, int count, int items)
    {
        var list = Start(settings, count);
        Assert.Equal(items, list.LinkItem.Children.Count);

        // The way to the end and back must reuse the items and make no more.
        Turn(-1000);
        Play(4);
        Turn(1000);
        Play(4);
        Assert.Equal(items, list.LinkItem.Children.Count);
    }

    [Theory]
    [InlineData("columns=1", 5000, 0, "0-4")]
    [InlineData("columns=1", 5000, 2500, "2499-2504")]
    [InlineData("columns=1", 5000, 4999, "4995-4999")]
    [InlineData("columns=1", 5, 0, "0-4")]
    [InlineData("columns=1", 3, 2, "0-2")]
    [InlineData("columns=1", 0, 0, "")]
    [InlineData("columns=4", 22, 9, "4-21")]
    public void A_list_opens_at_an_item(string settings, int count, int first, string shown)
    {
        var list = MakeList($"size=600,310 cell=150,64 {settings}");
        // The place is set before the start, so the list opens there instead of scrolling to it.
        list.OnSetPos(first);
        Start(list, count);
        Assert.Equal(shown, Shown(list));
    }

    [Theory]
    [InlineData(5000, 0, -300, "0-4")]
    [InlineData(5000, 4999, 300, "4995-4999")]
    [InlineData(3, 0, -200, "0-2")]
    [InlineData(3, 0, 200, "0-2")]
    public void A_list_comes_back_to_its_end(int count, int first, float drag, string shown)
    {
        var list = MakeList("size=600,310 cell=600,64 columns=1");
        list.OnSetPos(first);
        Start(list, count);
        // The list rests at an end here, or fits its window whole, so after any drag it must
        // return to this very place.
        var place = list.Camera_T;

        Flick(new(0, 100), new(0, 100 + drag));
        Play(3);
        Assert.Equal(shown, Shown(list));
        Assert.Equal(place, list.Camera_T, 0.1f);
    }

    [Fact]
    public void A_flick_goes_on_and_ends_softly()
    {
        var list = Start("size=600,310 cell=600,64 columns=1", 5000);
        Flick(new(0, -100), new(0, 100));
        var atRelease = list.Camera_T;
        var ways = new List<float>();
        for (var i = 0; i < 120; i++)
        {
            var before = list.Camera_T;
            Frame();
            // The camera goes down as the list moves on, so a step forward is positive.
            ways.Add(before - list.Camera_T);
        }
        Assert.True(atRelease - list.Camera_T > 100, "A flick carries the list on.");
        Assert.Equal(0, ways[^1]);
        // Steps that are already in descending order never grow, and as the last is 0, none of
        // them goes backwards.
        Assert.Equal(ways.OrderDescending(), ways);
    }

    [Theory]
    [InlineData(4000, "2499-2504")]
    [InlineData(2502, "2497-2501")]
    [InlineData(2, "0-1")]
    [InlineData(0, "")]
    public void Filtering_in_place_stays_where_it_can(int count, string shown)
    {
        var list = MakeList("size=600,310 cell=600,64 columns=1");
        list.OnSetPos(2500);
        Start(list, 5000);
        list.OnFilter(count, false);
        Play(2);
        Assert.Equal(shown, Shown(list));
        // Lines that went out of view must have been released too; the empty case is apart because
        // Min fails without keys.
        Assert.Equal(shown, _filled.Count == 0 ? "" : $"{_filled.Keys.Min()}-{_filled.Keys.Max()}");

        list.OnSetPos(0);
        // Passing true opens the list anew at the place just set, where false above kept the old
        // one.
        list.OnFilter(5000, true);
        Assert.Equal("0-4", Shown(list));
    }

    [Fact]
    public void What_the_player_holds_stays_until_it_is_let_go()
    {
        var list = Start("size=600,310 cell=600,64 columns=1", 100);
        Press(0, 100);
        var held = _filled[0];
        Move(0, 110);
        Move(0, 120);
        Move(0, 300);
        Assert.Contains("-0", _told);
        Assert.Equal("0", held.Name);

        // It comes back in the same place, and is filled again.
        Move(0, 100);
        Assert.Same(held, _filled[0]);

        Move(0, 300);
        // The list shrinks to one line under the finger, and letting go afterwards must not throw
        // it off its place.
        list.OnFilter(1, true);
        Assert.Equal("0-0", Shown(list));
        Release();
        Play(1);
        Assert.Equal("0-0", Shown(list));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pressed_item_sinks_alone_and_once_put_away_does_not_spring_back(bool isStillHeld)
    {
        var list = Start("size=600,310 cell=600,64 columns=1", 100);
        var item = _filled[0];
        item.AddComponent<PressSink>();
        Frame();
        Press(0, 100);
        Play(0.2);
        Assert.InRange(item.LocalScale.X, 0.9f, 0.99f);
        Assert.Equal(Vector3.One, list.LinkItem.LocalScale);

        // The finger lifts either before the item is put away, with the spring back still under
        // way, or after it. Neither may bring the item back into sight.
        if (!isStillHeld)
            Release();
        list.OnFilter(0, true);
        if (isStillHeld)
            Release();
        Play(1);
        // An item put away has a scale of zero, which the spring back would otherwise overwrite
        // with one.
        Assert.Equal(default, item.LocalScale);
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(4, 0, 0, 0)]
    [InlineData(100, 0, 1, 0)]
    [InlineData(100, 50, 1, 1)]
    [InlineData(100, 99, 0, 1)]
    public void Ends_fade_where_there_is_more(int count, int first, float bottom, float top)
    {
        var list = MakeList("size=600,310 cell=600,64 columns=1");
        list.OnSetPos(first);
        Start(list, count);
        Play(0.5);

        var fading = list.GetComponent<Camera>()!.Fading;
        // Rounding leaves only whether an end fades. Four lines are 256 high and fit into 310, so
        // neither does.
        Assert.Equal((bottom, top), (MathF.Round(fading.Bottom), MathF.Round(fading.Top)));
    }

    /// <summary>Cells of 100 in a window of 600 by 300, on a panel that leaves 20 around them.</summary>
    [Theory]
    [InlineData(1, 4, 150, 190)]
    [InlineData(4, 4, 150, 190)]
    [InlineData(8, 4, 150, 340)]
    [InlineData(9, 5, 120, 280)]
    [InlineData(11, 6, 100, 240)]
    [InlineData(100, 6, 100, 340)]
    [InlineData(0, 4, 150, 200)]
    public void Few_items_are_seen_larger_and_the_panel_ends_with_them(int count, int columns, float size, float height)
    {
        // The fewest columns from 4 to 6 are taken that fit the height of 300. Nine items in 4
        // columns would need 3 lines of 150, which is too much; in 5 they need 2 of 120, and 240 +
        // 2 * 20 gives a panel of 280. An empty list gets the least height, 200.
        var screen = Make("""
            object
              list-panel size=640,340 least=200
              list size=600,300 cell=100,100 columns=6 largest=1.5
            """);
        var list = Start(screen.GetComponentInChildren<UIScrollViewCamera>()!, 100);
        list.OnFilter(count, true);
        Play(1);

        Assert.Equal(columns, list.LinkItem.GetComponent<Grid>()!.MaxPerLine);
        // Items grow because the camera sees less: with 4 columns the window is 400 units wide, so
        // a cell of 100 appears as 100 * 600 / 400 = 150.
        Assert.Equal(size, 100 * 600 / list.WindowSize.X, 0.01f);
        var panel = screen.Find("Panel")!;
        Assert.Equal(height, panel.GetComponent<Sprite>()!.Size.Y, 0.5f);
        // The panel's top edge stays at 340 / 2 = 170, so it gives way at the bottom.
        Assert.Equal(170, panel.LocalPosition.Y + height / 2, 0.5f);
        // An item's middle less half its size is its left edge, which must stay at the window's
        // left, -300. An empty list has no item to measure.
        if (count > 0)
            Assert.Equal(-300, list.GetComponent<Camera>()!.WorldToScreen(_filled[0].WorldPosition).X
                - Stage.Current.Screen.Width / 2 - size / 2, 1f);
    }

    [Fact]
    public void A_list_may_be_filtered_before_it_is_there()
    {
        var list = MakeList("size=600,310 cell=600,64 columns=1");
        list.OnStart(Make("list-line", list.LinkItem), 0, null, Fill, Release);
        list.OnFilter(3, true);
        Frame();
        Assert.Equal(["+0", "+1", "+2"], _told);

        _told.Clear();
        list.OnRefresh();
        // Everything is released before anything is filled again; otherwise Fill would meet an
        // index that is still taken.
        Assert.Equal(["-0", "-1", "-2", "+0", "+1", "+2"], _told);
        list.OnEnd();
        Assert.Empty(_filled);
    }

    [Fact]
    public void Scrolling_allocates_nothing()
    {
        var list = MakeList("size=600,310 cell=600,64 columns=1");
        // The callbacks are empty because Fill and Release build strings, which would be counted.
        list.OnStart(Make("list-line size=580,60", list.LinkItem), 5000, null, (_, _) => { }, (_, _) => { });
        Play(0.5);
        Assert.Equal(0, Steady.Allocations(() =>
        {
            for (var i = 0; i < 10; i++)
                Flick(new(0, -100), new(0, 100), 3);
            for (var i = 0; i < 20; i++)
                Flick(new(0, 100), new(0, -100), 3);
            Play(1);
        }));
    }

    private UIScrollViewCamera Start(string settings, int count) => Start(MakeList(settings), count);

    private UIScrollViewCamera Start(UIScrollViewCamera list, int count)
    {
        list.OnStart(Make("list-line size=580,60", list.LinkItem), count, null, Fill, Release);
        Frame();
        return list;
    }

    private void Fill(int index, SceneObject item)
    {
        _filled.Add(index, item);
        _told.Add($"+{index}");
    }

    private void Release(int index, SceneObject item)
    {
        Assert.Same(item, _filled[index]);
        _filled.Remove(index);
        _told.Add($"-{index}");
    }
}
