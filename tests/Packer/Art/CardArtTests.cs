using K7.Packer.Art;

namespace K7.Packer.Tests.Art;

public class CardArtTests
{
    private static readonly ArtFolder Folder = ArtFolder.Find();

    [Fact]
    public void A_card_comes_in_every_size_whatever_its_rarity_attribute_and_place()
    {
        var art = new CardArt(Folder);
        var scenes = new SceneArt(Folder);
        string[] attributes = ["comedy", "action", "serious"];
        var cards = scenes.Places.Select((place, i) => new CardLook(new MemberLook(), i % 4 + 1, attributes[i % 3])
        {
            Place = place,
            Season = scenes.Seasons.ElementAt(i / 2 % 4),
            Time = scenes.Times.ElementAt(i % 4),
        });

        var sizes = cards.AsParallel().SelectMany(c => art.PaintAll(c).Select(p => (p.Key, p.Value.Width, p.Value.Height)))
            .Distinct().Order().ToArray();

        Assert.Equal([
            (CardPicture.Icon, 240, 240), (CardPicture.Small, 480, 672), (CardPicture.Large, 660, 924),
            (CardPicture.LineUp, 540, 960), (CardPicture.Tall, 300, 660),
        ], sizes);
    }

    [Theory]
    [InlineData("lamp", "left")]
    [InlineData("moon", "right")]
    public void A_shadow_falls_away_from_the_light(string light, string side)
    {
        var (art, card) = (new CardArt(Folder), new CardLook(new MemberLook(), 4, "comedy") { Place = "curtain", Lit = light });

        var changed = art.Paint(card with { Casts = "tall" }, CardPicture.Large, 1)
            .Differences(art.Paint(card, CardPicture.Large, 1));

        Assert.Equal(side, changed.MidX < 220 ? "left" : "right");
    }
}
