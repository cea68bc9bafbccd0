/*
 * Places an object by its anchor against the screen, a widget or a clipped panel, and compares the
 * whole units where it lands. It then moves the object away to see when the anchor acts again.
 */
namespace K7.Game.Tests.ui.scroll;

/// <summary>On a screen much wider than the design: 2400 by 1080, which the camera shows 640 units high.</summary>
public sealed class AnchorTests() : ScreenTest(2400, 1080)
{
    /// <summary>
    /// The screen is 640 * 2400 / 1080 = 1422 wide, so its right side is at 711. Offsets in pixels
    /// shrink by 640 / 1080 there: 27,-54 becomes 16,-32. In a container they do not: the hole's
    /// middle is at 40, its bottom at 20, and 5 less is 15.
    /// </summary>
    [Theory]
    [InlineData("side=Right", 711, 0)]
    [InlineData("side=Right anchorType=Quellin", 569, 0)]
    [InlineData("side=TopLeft pixelOffset=27,-54", -695, 288)]
    [InlineData("side=Bottom relativeOffset=0.25,0", 356, -320)]
    [InlineData("side=TopRight container=Box", 250, 120)]
    [InlineData("side=Bottom container=Hole pixelOffset=0,-5", 130, 15)]
    public void An_anchor_finds_its_place(string anchor, int x, int y)
    {
        var screen = Make($"""
            object
              Widget Box size=300,200 at=100,20
              object Hole at=100,20
                + Panel clipSize=60,40 clipCenter=30,20
              UIAnchor Pin {anchor}
            """);
        Frame();
        var pin = screen.Find("Pin")!;
        Assert.Equal((x, y), ((int)pin.LocalPosition.X, (int)pin.LocalPosition.Y));

        // Once is enough, unless it is told to stay there.
        pin.LocalPosition = default;
        Frame();
        Assert.Equal(default, pin.LocalPosition);
        // Both are needed here: the anchor must be told to stay and be switched on again.
        pin.GetComponent<UIAnchor>()!.runOnlyOnce = false;
        pin.GetComponent<UIAnchor>()!.Enabled = true;
        Frame();
        Assert.NotEqual(default, pin.LocalPosition);
    }
}
