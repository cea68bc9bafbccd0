/*
 * Turns a list of five pages by arrows, flicks, the wheel and direct calls, and checks where the
 * camera rests, which arrows can be pressed and which marks stand below. The tests share one
 * layout, in which pages are 400 apart in a window 400 wide. Start makes it, subscribes to the
 * page changes and runs the first frame; tests of what happens before that frame make the layout
 * themselves.
 */
using K7.Engine.Input;
using K7.Engine.Scene;

namespace K7.Game.Tests.ui.scroll;

/// <summary>Lists with items of their own, which are turned page by page.</summary>
public sealed class PageTests : ScreenTest
{
    private const string Pages = """
        Widget Pages size=400,200
          UIAnchor TopLeft side=TopLeft container=Pages
          UIAnchor BottomRight side=BottomRight container=Pages
          object ScrollView
            + Camera layers=MainScrollView depth=21
            + UIDraggableCamera rootForBounds=Items scale=1,0
            + UIScrollViewCamera topLeft=TopLeft bottomRight=BottomRight grid=Items isCentering=on
              radioButton={table=Marks onSprite=On offSprite=Off}
                arrowMin={sprite=Back collision=Back} arrowMax={sprite=Next collision=Next}
          Widget Back at=-300,0
            + BoxCollider
          Widget Next at=300,0
            + BoxCollider
          object Items
            + Grid cellWidth=400
            for i=1..5
              Widget Page_$i size=380,200
                + BoxCollider
          Widget Marks
            + Table off padding=5,0 pivot=0.5,0.5
            Widget On size=10,10
            Widget Off size=10,10
        """;

    /// <summary>
    /// The pages told by the callback, in order. The first page is not among them, as opening the
    /// list is no turn.
    /// </summary>
    private readonly List<int> _turned = [];

    [Fact]
    public void Pages_turn_by_arrow_flick_and_wheel()
    {
        var (list, back, next) = Start();
        Assert.Equal((1, false, true), Page(list));

        Tap(300);
        Assert.Equal((2, true, true), Page(list));
        // The finger goes 180 units, less than half a page, and still turns exactly one.
        Flick(new(100, 0), new(-80, 0), 12);
        Play(1);
        Assert.Equal((3, true, true), Page(list));
        Turn(-1);
        Play(1);
        Turn(-1);
        Play(1);
        Assert.Equal((5, true, false), Page(list));
        Turn(-1);
        Play(1);
        Tap(-300);
        Assert.Equal((4, true, true), Page(list));
        Assert.Equal([2, 3, 4, 5, 4], _turned);

        // Beyond the last page there is nothing; the list comes back.
        list.Refresh(5);
        Flick(new(100, 0), new(-190, 0));
        Play(1);
        Assert.Equal((5, true, false), Page(list));

        (int, bool, bool) Page(UIScrollViewCameraBase shown)
        {
            // Page 1 has its left edge at -200 and page 5 at 1400, which gives (1400 + 200) / 400
            // + 1 = 5. A list that rests between two pages fails the check for a whole number.
            var page = (shown.Camera_L + 200) / 400 + 1;
            Assert.Equal(MathF.Round(page), page, 0.001f);
            return ((int)page, back.Enabled, next.Enabled);
        }

        void Tap(float x)
        {
            Press(x, 0);
            Release();
            Play(1);
        }
    }

    [Theory]
    [InlineData(5, 3, "--*--")]
    [InlineData(5, 5, "----*")]
    [InlineData(2, 1, "*-")]
    [InlineData(0, 1, "")]
    public void Each_page_has_its_mark(int count, int page, string marks)
    {
        var (list, _, _) = Start();
        // Hidden pages get no mark, so hiding those from count on leaves a list of count pages; it
        // must come before the refresh that lays out the marks.
        foreach (var item in list.LinkItem.Children)
            item.GetComponent<UIScrollViewItem>()!.Hide = item.SiblingIndex >= count;
        list.Refresh(page);
        // The marks are read by their place from left to right, since their order as children need
        // not be that of the row.
        var row =
            World.Current.Root.FindDeep("Marks")!.Children.Where(mark => mark.ActiveSelf).OrderBy(mark => mark.LocalPosition.X);
        Assert.Equal(marks, string.Concat(row.Select(mark => mark.Name == "On" ? '*' : '-')));
    }

    [Fact]
    public void A_page_may_be_asked_for_before_the_list_is_seen()
    {
        var list = Make(Pages).GetComponentInChildren<UIScrollViewCamera>()!;
        list.Refresh(4);
        Frame();
        // Page 4 has its middle at 3 * 400 = 1200, and its left edge 200 before that.
        Assert.Equal(1000, list.Camera_L, 0.01f);
    }

    [Fact]
    public void Pages_beside_the_window_may_be_switched_off_and_leave_before_others_enter()
    {
        var list = Make(Pages.Replace("isCentering=on", "isCentering=on dontShowOutsideObj=on"))
            .GetComponentInChildren<UIScrollViewCamera>()!;
        list.Refresh(4);
        Frame();
        var told = new List<string>();
        // The callbacks are set once page 4 is shown, so they tell of the next change alone.
        foreach (var item in list.LinkItem.GetComponentsInChildren<UIScrollViewItem>(includeInactive: true))
        {
            item.insideItemCallBack = page => told.Add($"+{page}");
            item.outsideItemCallBack = page => told.Add($"-{page}");
        }
        list.Refresh(2);
        Frame();
        // The old page must leave before the new one enters, so that what both use is free by
        // then.
        Assert.Equal(["-4", "+2"], told);
        Assert.Equal("Page_2", Assert.Single(list.LinkItem.Children, page => page.ActiveSelf).Name);
    }

    private (UIScrollViewCamera List, BoxCollider Back, BoxCollider Next) Start()
    {
        var pages = Make(Pages);
        var list = pages.GetComponentInChildren<UIScrollViewCamera>()!;
        // Subscribed before the first frame, so a turn told while the list opens would show up in
        // _turned.
        list.pageChangeCallBack += _turned.Add;
        Frame();
        return (list, pages.Find("Back")!.GetComponent<BoxCollider>()!, pages.Find("Next")!.GetComponent<BoxCollider>()!);
    }
}
