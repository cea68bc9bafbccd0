using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class HiddenFacesTests
{
    private static readonly ArtFolder Folder = ArtFolder.Find();

    /// <summary>Theo's head is at 300, and Juniper comes before him.</summary>
    [Theory]
    [InlineData("stand", "stand", 500, "")]
    [InlineData("stand", "stand", 200, "theo left eye")]
    [InlineData("stand", "star", 560, "theo left eye, theo mouth")]
    [InlineData("watch", "stand", 300, "")]
    [InlineData("stand", "stand", 760, "juniper right eye")]
    public void A_neighbor_an_arm_or_the_edge_before_a_face_is_told(string pose, string neighbors, float x, string hidden)
    {
        var picture = new GroupPicture("curtain", "day", "spring",
        [
            new(new MemberLook { Name = "theo", Pose = pose }, new StandingPlace(300, 200, 1)),
            new(new MemberLook { Name = "juniper", Pose = neighbors }, new StandingPlace(x, 200, 1)),
        ]);

        Assert.Equal(hidden, string.Join(", ",
            new PosterArt(Folder).Hidden(picture, new SKSize(800, 400)).Select(face => $"{face.Who} {face.What}")));
    }
}
