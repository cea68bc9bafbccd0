using K7.Packer.Art;
using K7.Packer.Preview;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class HiddenFacesTests
{
    private static readonly ArtFolder Folder = ArtFolder.Find();

    /// <summary>The packer's "faces" lists them. What is meant to be so says "half-hidden".</summary>
    [Fact]
    public void Nothing_lies_before_an_eye_or_a_mouth_on_any_picture() => Assert.Equal([], HiddenFaces.Find(Folder));

    /// <summary>Theo's head is at 300, and Juniper comes before him.</summary>
    [Theory]
    [InlineData("stand", "stand", 500, "")]
    [InlineData("stand", "stand", 200, "theo left eye")]
    [InlineData("stand", "stand", 200, "", true)]
    [InlineData("stand", "star", 560, "theo left eye, theo mouth")]
    [InlineData("watch", "stand", 300, "")]
    [InlineData("stand", "stand", 760, "juniper right eye")]
    public void A_neighbor_an_arm_or_the_edge_before_a_face_is_told(
        string pose, string neighbors, float x, string hidden, bool isMeant = false)
    {
        var picture = new GroupPicture("curtain", "day", "spring",
        [
            new(new MemberLook { Name = "theo", Pose = pose }, new StandingPlace(300, 200, 1)) { IsHalfHidden = isMeant },
            new(new MemberLook { Name = "juniper", Pose = neighbors }, new StandingPlace(x, 200, 1)),
        ]);

        Assert.Equal(hidden, string.Join(", ",
            new PosterArt(Folder).Hidden(picture, new SKSize(800, 400)).Select(face => $"{face.Who} {face.What}")));
    }
}
