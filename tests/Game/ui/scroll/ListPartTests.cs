/*
 * Plays touches and the wheel on lists and reads back which lines are in view, to check the bar,
 * two lists lying over each other, and lists of ids. Start fills a list and runs a frame, which
 * must come before a touch. In the test of ids the items report to one shared list of strings, so
 * their order can be compared.
 */
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Game.Tests.ui.scroll;

/// <summary>What stands around lists: the bar, the dialog, lists of ids, and the other kinds of things that scroll.</summary>
public sealed class ListPartTests : ScreenTest
{
    private const string Settings = "size=600,310 cell=600,64 columns=1";

    [Fact]
    public void The_bar_leads_the_list_and_follows_it()
    {
        var list = Start(MakeList(Settings), 1000);
        var bar = list.Object.Parent!.Find("ScrollBar")!;
        // A thumb in true proportion would be under two units high, as 310 of 64000 are in view,
        // so 32 is a lower bound.
        Assert.Equal(32, bar.Find("ScrollThumb")!.GetComponent<Widget>()!.Height);

        // The thumb at the top, taken a little beside its middle, and brought to the middle of the track.
        Press(314, 145);
        for (var y = 130; y >= 6; y -= 4)
            Move(314, y);
        Release();
        Assert.Equal("497-502", Shown(list));

        // A press on the track brings the thumb there.
        Press(320, -150);
        Release();
        Assert.Equal("995-999", Shown(list));
        Turn(3);
        Play(2);
        // Three turns of the wheel bring the list back a little from its end, and the bar follows
        // to just below 1.
        Assert.InRange(bar.GetComponent<UIScrollViewCameraBar>()!.BarValue, 0.99f, 0.999f);

        // Four lines are 256 high and fit into 310, so there is nothing to scroll: the bar goes
        // and a flick moves nothing.
        list.OnFilter(4, false);
        Assert.False(bar.ActiveSelf);
        Flick(new(0, -100), new(0, 100));
        Assert.Equal("0-3", Shown(list));
        list.OnFilter(1000, false);
        Assert.True(bar.ActiveSelf);
    }

    [Fact]
    public void Two_lists_keep_to_their_windows()
    {
        var screen = Start(MakeList(Settings), 1000);
        var front = new SceneObject("Front") { Layer = Layers.Find("Front") };
        var camera = new SceneObject("FrontCamera").AddComponent<Camera>();
        (camera.LayerMask, camera.Depth) = (1u << front.Layer, 40);
        var dialog = Start(MakeList("size=300,310 cell=300,64 columns=1", front), 1000);
        // The list's camera comes just above the one that shows its layer, at 40 + 1.
        Assert.Equal(41, dialog.GetComponent<Camera>()!.Depth);

        // At x = 0 the lists overlap and the dialog alone may move. At -200 the touch is beside
        // the dialog, which reaches from -150 to 150, and goes to the wider list behind.
        Flick(new(0, -100), new(0, 100));
        Play(1);
        Assert.Equal(("0-4", false), (Shown(screen), Shown(dialog) == "0-4"));
        Flick(new(-200, -100), new(-200, 100));
        Play(1);
        Assert.NotEqual("0-4", Shown(screen));

        // A dialog that nobody sees takes no touches.
        screen.Refresh(true);
        front.Alpha = 0;
        Frame();
        // The same flick that the dialog took before must now reach the list behind it.
        Flick(new(0, -100), new(0, 100));
        Assert.NotEqual("0-4", Shown(screen));
    }

    [Fact]
    public void Items_leave_with_the_id_that_they_came_with()
    {
        var told = new List<string>();
        var holder = Make("""
            object Ids
              + CommonCamScrollView
              list size=600,310 cell=600,64 columns=1
              Label Label_Blank
                + CommonLabelObject
            """);
        var ids = holder.GetComponent<CommonCamScrollView>()!;
        var line = Make("list-line size=580,60", ids.scrollViewCamera!.LinkItem);
        line.AddComponent<Row>();
        // There are no files here: the list keeps the template that it had first.
        ids.scrollViewCamera.OnStart(line, 0, null, null, null);
        // Filtering with null before the list has started must be borne.
        ids.OnFilter(null, true);
        ids.OnStartWithObject("", [], told, null);
        Assert.True(ids.IsBlank);

        ids.OnStart("", [7, 8, 9], null);
        Frame();
        Assert.False(ids.IsBlank);
        // The new ids replace the old at once, without a frame. The items must still leave as 7, 8
        // and 9, though the list no longer holds those ids.
        ids.OnStart("", [5], null);
        Assert.Equal(["+7", "+8", "+9", "-7", "-8", "-9", "+5"], told);
    }

    private UIScrollViewCamera Start(UIScrollViewCamera list, int count)
    {
        list.OnStart(Make("list-line size=580,60", list.LinkItem), count, null, null, null);
        Frame();
        return list;
    }

    private sealed class Row : CommonCamScrollViewItem
    {
        /// <summary>
        /// The shared object is the list of strings given to OnStartWithObject, and it stays with
        /// the items when OnStart is called later without one.
        /// </summary>
        public override void InsideCallBack(int id) => ((List<string>)m_object!).Add($"+{id}");

        public override void OutsideCallBack(int id) => ((List<string>)m_object!).Add($"-{id}");
    }
}
