using K7.Packer.Art;

namespace K7.Packer.Tests.Art;

public class UiArtTests
{
    private static readonly UiArt Ui = new(ArtFolder.Find());
    private static readonly Dictionary<string, Sprite[]> Sheets = Ui.Sheets.ToDictionary(s => s, Ui.Draw);

    /// <summary>Draws every sprite, so a broken file, an unknown part or a wrong row of sheet.txt shows here.</summary>
    [Fact]
    public void Every_sprite_is_drawn_under_a_name_of_its_own()
    {
        var sprites = Sheets.Values.SelectMany(s => s).ToArray();

        Assert.Equal([], sprites.GroupBy(s => s.Name).Where(g => g.Count() > 1).Select(g => g.Key));
        Assert.Equal([], sprites.Where(s => s.Pixels.Bytes.All(b => b == 0)).Select(s => s.Name));
        Assert.Equal([], sprites.Where(s =>
            s.Left + s.Right >= s.Pixels.Width / SheetBuilder.PixelsPerUnit ||
            s.Top + s.Bottom >= s.Pixels.Height / SheetBuilder.PixelsPerUnit)
                .Select(s => $"{s.Name} has nothing left to stretch"));
    }

    [Theory]
    [InlineData("digits", "Num_Time_", 10)]
    [InlineData("digits", "SubNum01_", 10)]
    [InlineData("menu", "BtnFt0", 14)]
    [InlineData("cards", "Icon_Class0", 6)]
    [InlineData("cards", "Badge_Season", 6)]
    public void A_family_is_complete(string sheet, string start, int count) =>
        Assert.Equal(count,
            Sheets[sheet].Count(s => s.Name.StartsWith(start, StringComparison.Ordinal) && s.Name.Length <= start.Length + 3));
}
