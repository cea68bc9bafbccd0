using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Ui;
using K7.Game.Tests.ui;

namespace K7.Game.Tests.cards;

public sealed class CostumeTests : ScreenTest
{
    [Fact]
    public void A_costume_stays_on_whoever_comes_to_wear_it_and_leaves_them_their_face_and_hands()
    {
        var (platform, figure) = (GamePlatform.Headless(), Make("small-character").GetComponent<CharactorSdScript>()!);
        Texture Sheet() => Texture.FromPixels(platform, 1, 1, [255, 255, 255, 255]);
        var (costume, juniper, theo) = (Sheet(), Sheet(), Sheet());
        string[] own = ["hair-back", "head", "face", "hair-front", "arm-left-lower", "arm-right-lower"];

        figure.SetTexture(juniper);
        figure.Wear(costume);
        figure.SetTexture(theo);
        Assert.All(Shown(), part => Assert.Same(own.Contains(part.Object.Name) ? theo : costume, part.Texture));

        figure.Wear(null);
        Assert.All(Shown(), part => Assert.Same(theo, part.Texture));
        Assert.DoesNotContain(Shown(), part => part.Object.Name == "sleeve");

        List<Picture> Shown() => figure.Object.GetComponentsInChildren<Picture>();
    }

    [Fact]
    public void Whoever_turns_round_is_never_a_sliver_and_what_is_on_their_shirt_stays_readable()
    {
        var figure = Make("small-character").GetComponent<CharactorSdScript>()!;
        var (angle, letters) = (figure.ctrlAngleObj!, figure.Object.FindDeep("letters")!);
        Play(0.3);
        Assert.False(letters.ActiveSelf);

        figure.ctrlAngleAnimator!.Play("Angle_Reverse");
        for (var frame = 0; frame < 20; frame++)
        {
            Play(1 / 60.0);
            Assert.InRange(MathF.Abs(angle.LocalScale.X), 0.7f, 1);
            Assert.Equal(angle.LocalScale.X < 0, letters.ActiveSelf);
        }
        Assert.Equal(-1, angle.LocalScale.X, 0.01f);
    }
}
