using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class ActorTests
{
    private static readonly MemberArt Members = new(ArtFolder.Find());

    /// <summary>Something beside the head, an arm that reaches out, two arms apart, and something held up high.</summary>
    [Theory]
    [InlineData("hold")]
    [InlineData("sing")]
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
}
