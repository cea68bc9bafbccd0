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

    private static SKRectI Place(SmallPart p) => SKRectI.Create(p.X, p.Y, p.Width, p.Height);
}
