using System.Numerics;
using K7.Engine.Scene;

namespace K7.Game.Tests.ui.scroll;

/// <summary>Lists that use a few items for as many as there are. The window is 600 by 320; a line is 64 high unless said.</summary>
public sealed class LongListTests : ListTest
{
    private readonly Dictionary<int, SceneObject> _filled = [];
    private readonly List<string> _told = [];

    [Theory]
    [InlineData("size=600,600 cell=120,150 columns=5", 500, 31)]
    [InlineData("size=600,320 cell=600,64 columns=1", 5000, 8)]
    [InlineData("size=600,320 cell=600,64 columns=1", 0, 8)]
    [InlineData("size=600,310 cell=300,60 columns=2", 3, 17)]
    public void A_window_needs_so_many_items(string settings, int count, int items)
    {
        var list = Start(settings, count);
        Assert.Equal(items, list.LinkItem.Children.Count);

        Turn(-1000);
        Play(4);
        Turn(1000);
        Play(4);
        Assert.Equal(items, list.LinkItem.Children.Count);
    }

    [Theory]
    [InlineData("columns=1", 5000, 0, "0-5")]
    [InlineData("columns=1", 5000, 2500, "2499-2505")]
    [InlineData("columns=1", 5000, 4999, "4994-4999")]
    [InlineData("columns=1", 5, 0, "0-4")]
    [InlineData("columns=1", 3, 2, "0-2")]
    [InlineData("columns=1", 0, 0, "")]
    [InlineData("columns=4", 22, 9, "4-21")]
    public void A_list_opens_at_an_item(string settings, int count, int first, string shown)
    {
        var list = MakeList($"size=600,320 cell=150,64 {settings}");
        list.OnSetPos(first);
        Start(list, count);
        Assert.Equal(shown, Shown(list));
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
