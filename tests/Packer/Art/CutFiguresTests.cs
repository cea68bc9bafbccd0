using K7.Packer.Art;
using K7.Packer.Preview;

namespace K7.Packer.Tests.Art;

public class CutFiguresTests
{
    private static readonly ArtFolder Folder = ArtFolder.Find();

    /// <summary>The packer's "cut" lists them.</summary>
    [Fact]
    public void No_figure_reaches_beyond_its_picture() => Assert.Equal([], CutFigures.Find(Folder));

    [Theory]
    [InlineData("stand", "", "")]
    [InlineData("hop", "program", "top")]
    [InlineData("lunge", "sword", "right")]
    public void What_is_held_too_high_or_too_far_is_told(string pose, string thing, string edges) => Assert.Equal(edges, string.Join(", ",
        CutFigures.EdgesThatCut(new MemberArt(Folder).PaintFigure(new MemberLook { Pose = pose, Holds = thing }, 0.5f))));
}
