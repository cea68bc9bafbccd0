using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class SmallArtTests
{
    private static readonly SmallArt Small = new(ArtFolder.Find());

    [Fact]
    public void Parts_have_places_of_their_own_and_hang_on_one_another()
    {
        var places = Small.Parts.Where(p => p.Name != "face").Concat(Small.Faces.Select(Small.Face)).ToArray();
        var sheet = new SKRectI(0, 0, SmallArt.SheetWidth, SmallArt.SheetHeight);

        foreach (var a in places)
        {
            Assert.True(sheet.Contains(Place(a)), $"{a.Name} lies outside the sheet.");
            foreach (var b in places.Where(b => !ReferenceEquals(a, b)))
                Assert.False(Place(a).IntersectsWith(Place(b)), $"{a.Name} and {b.Name} share pixels.");
            Assert.True(
                a.Parent == "-" || places.Any(b => b.Name == a.Parent), $"{a.Name} hangs on {a.Parent}, which is no part.");
        }
    }

    [Theory]
    [MemberData(nameof(Outfits))]
    public void Shoes_show_below_every_outfit(string outfit)
    {
        var sheet = Small.Paint(new MemberLook { Outfit = outfit });
        var (skirt, thigh, shin) = (Part(SmallArt.Skirt), Part("leg-left-upper"), Part("leg-left-lower"));

        var hem = Lowest(skirt);
        var sole = thigh.JointY + shin.JointY + Lowest(shin);

        Assert.True(sole - hem >= 8, $"The hem is at {hem}, and the sole at {sole}.");

        SmallPart Part(string name) => Small.Parts.Single(part => part.Name == name);

        // Below the pivot
        int Lowest(SmallPart part) => Enumerable.Range(0, part.Height).LastOrDefault(y => Enumerable.Range(0, part.Width)
            .Any(x => sheet.Bytes[((part.Y + y) * sheet.Width + part.X + x) * 4 + 3] > 128)) - (int)part.PivotY;
    }

    public static TheoryData<string> Outfits() =>
        [.. Directory.GetFiles(Path.Combine(ArtFolder.Find().Root, "members", "outfits")).Select(file =>
            Path.GetFileNameWithoutExtension(file))];

    private static SKRectI Place(SmallPart p) => SKRectI.Create(p.X, p.Y, p.Width, p.Height);
}
