using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class ActorTests
{
    private static readonly MemberArt Members = new(ArtFolder.Find());

    /// <summary>Something beside the head, two arms apart, and something held up high.</summary>
    [Theory]
    [InlineData("hold")]
    [InlineData("shrug")]
    [InlineData("raise")]
    public void A_narrow_picture_shows_the_face_and_both_hands(string pose)
    {
        using var actor = new Actor(Members, new MemberLook { Pose = pose, Holds = "hammer" });

        var place = actor.WithHands(new(73, 96, 0.44f), new SKSize(150, 330), 5, 0.2f);

        var picture = SKRect.Create(150, 330);
        Assert.True(picture.Contains(place.Face), $"{place.Face}");
        Assert.True(picture.Contains(actor.Hands(place)), $"{actor.Hands(place)}");
    }

    [Fact]
    public void Nobody_goes_to_the_edge_of_a_narrow_picture_for_an_arm_that_reaches_far()
    {
        using var actor = new Actor(Members, new MemberLook { Pose = "sing", Holds = "hammer" });

        var place = actor.WithHands(new(73, 96, 0.44f), new SKSize(150, 330), 5, 0.2f);

        Assert.InRange(place.X, 45, 105);
    }
}
