namespace K7.Game.Tests.ui.scroll;

/// <summary>A list whose middle item is shown large: five lines of 100 in a window of 300, from the bottom up.</summary>
public sealed class ScalingTests : ScreenTest
{
    private const string Acts = """
        Widget Acts size=400,300
          UIAnchor TopLeft side=TopLeft container=Acts
          UIAnchor BottomRight side=BottomRight container=Acts
          object ScrollView
            + Camera layers=MainScrollView depth=21
            + UIDraggableCamera rootForBounds=Items scale=0,1
            + UIScrollViewScaling topLeft=TopLeft bottomRight=BottomRight grid=Items isCentering=on
          object Items
            + Grid cellHeight=-100 maxPerLine=1
            for i=1..5
              object Act_$i
                + UIScrollViewScalingItem colSmall=Small colLarge=. goLarge=Large
                + BoxCollider size=400,140,0
                Widget Small size=400,100
                  + BoxCollider
                Widget Large size=400,140
        """;

    [Fact]
    public void The_middle_item_is_large()
    {
        var list = Make(Acts).GetComponentInChildren<UIScrollViewScaling>()!;
        var large = new List<string>();
        list.OnScaling += item => large.Add(item.Object.Name);
        Frame();
        Assert.Equal("Act_1", Only());

        Flick(new(0, 80), new(0, -60), 14);
        Play(1);
        Assert.Equal("Act_2", Only());
        list.Refresh(4);
        Assert.Equal("Act_4", Only());
        Assert.Equal(["Act_1", "Act_2", "Act_4"], large.Distinct());

        foreach (var item in list.LinkItem.Children)
            item.GetComponent<UIScrollViewItem>()!.Hide = item.Name != "Act_3";
        list.Reposition();
        list.Refresh(1);
        Flick(new(0, 80), new(0, -60), 14);
        Play(1);
        Assert.Equal("Act_3", Only());

        string Only()
        {
            var item = Assert.Single(
                list.LinkItem.Children, child => child.GetComponent<UIScrollViewScalingItem>() is { IsLarge: true, Hide: false });
            Assert.Equal(item.LocalPosition.Y, (list.Camera_T + list.Camera_B) / 2, 0.01f);
            Assert.Equal(1, item.Find("Large")!.LocalScale.X, 0.001f);
            return item.Name;
        }
    }
}
