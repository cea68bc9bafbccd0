/*
 * Writes numbers into rows of bare sprites and reads them back as text, from the sprites that are
 * active. Numbers below zero show as 0, and those too long for the row as its highest, 999,999.
 */
using K7.Engine.Scene;
using K7.Engine.Ui;

namespace K7.Game.Tests.ui.menu;

public sealed class NumberFaceTests : IDisposable
{
    private readonly World _world;

    public NumberFaceTests()
    {
        GameScope.Begin();
        // The sprites are objects of a scene, so a world must stand before they are made.
        _world = new World();
    }

    public void Dispose() => _world.Dispose();

    /// <summary>With six digits and one separator, as the header has them for gems.</summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(-4, "0")]
    [InlineData(999, "999")]
    [InlineData(1000, "1,000")]
    [InlineData(348200, "348,200")]
    [InlineData(1000000, "999,999")]
    public void A_number_takes_as_many_sprites_as_it_needs(long number, string expected)
    {
        var (digits, commas) = (Sprites(6), Sprites(1));
        // What Write returns tells ShowCommas how many separators to show.
        NumberFace.ShowCommas(commas, NumberFace.Gauge.Write(digits, number));

        var shown = "";
        // The lowest digit comes first in the array, so each one is put in front. For 1000 the
        // text grows from "000" to ",000" before the fourth digit makes it "1,000".
        for (var i = 0; i < digits.Length; i++)
        {
            if (i == 3 && commas[0].Object.ActiveSelf)
                shown = "," + shown;
            if (digits[i].Object.ActiveSelf)
                shown = digits[i].SpriteName["Num_Gauge_".Length..] + shown;
        }
        Assert.Equal(expected, shown);
    }

    private static Sprite[] Sprites(int count) =>
        [.. Enumerable.Range(0, count).Select(_ => new SceneObject("").AddComponent<Sprite>())];
}
