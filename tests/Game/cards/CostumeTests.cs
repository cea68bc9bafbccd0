/*
 * Checks how the small figure dresses, turns and raises an arm, using the "small-character" prefab
 * without a server. Textures are set by direct calls, but scale and arm angle are written to the
 * objects and take effect in the figure's own update, so Frame has to run before anything is read.
 */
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
        // All sheets hold the same white pixel; Assert.Same tells them apart by reference.
        Texture Sheet() => Texture.FromPixels(platform, 1, 1, [255, 255, 255, 255]);
        var (costume, juniper, theo) = (Sheet(), Sheet(), Sheet());
        string[] own = ["hair-back", "head", "face", "hair-front", "bare-arm"];

        figure.SetTexture(juniper);
        figure.Wear(costume);
        // The wearer changes while the costume is on: the parts in own must take theo's sheet and
        // the others must keep the costume.
        figure.SetTexture(theo);
        Assert.All(Shown(), part => Assert.Same(own.Contains(part.Object.Name) ? theo : costume, part.Texture));
        Assert.DoesNotContain(Shown(), part => part.Object.Name == "hair-crown");

        figure.Wear(null);
        Assert.All(Shown(), part => Assert.Same(theo, part.Texture));
        Assert.DoesNotContain(Shown(), part => part.Object.Name == "bare-arm");

        List<Picture> Shown() => figure.Object.GetComponentsInChildren<Picture>();
    }

    [Fact]
    public void Whoever_turns_round_is_never_a_sliver_and_what_is_on_their_shirt_stays_readable()
    {
        var figure = Make("small-character").GetComponent<CharactorSdScript>()!;
        var (angle, letters) = (figure.ctrlAngleObj!, figure.Object.FindDeep("letters")!);
        // The width keeps its sign, but its size doesn't fall below 0.7: 0.3 becomes 0.7 and -0.1
        // becomes -0.7, while 0.9 stays. The letters object is active just for the negative
        // widths.
        foreach (var (width, shown) in new[] { (1f, 1f), (0.9f, 0.9f), (0.3f, 0.7f), (-0.1f, -0.7f), (-1f, -1f) })
        {
            angle.LocalScale = new(width, 1, 1);
            Frame();
            Assert.Equal((shown, shown < 0), (angle.LocalScale.X, letters.ActiveSelf));
        }
    }

    [Fact]
    public void A_raised_arm_grows_out_from_below_the_collar_with_its_hand_before_the_hair_until_it_hangs_again()
    {
        var figure = Make("small-character").GetComponent<CharactorSdScript>()!;
        var arm = figure.Object.FindDeep("arm-right-upper")!;
        int Depth(string part) => figure.Object.FindDeep(part)!.GetComponent<Picture>()!.Depth;
        // The order of the angles matters, because 45 degrees gives two results: not yet raised on
        // the way up from 9, still raised on the way down from 138. Testing the angles separately
        // would miss that memory.
        foreach (var (angle, isBefore) in new[] { (9, false), (45, false), (138, true), (45, true), (9, false) })
        {
            arm.LocalAngle = angle;
            Frame();
            Assert.Equal(isBefore, Depth("arm-right-upper") > Depth("letters"));
            Assert.True(Depth("arm-right-upper") < Depth("collar"));
            Assert.Equal(isBefore, Depth("arm-right-lower") > Depth("hat"));
        }
    }
}
