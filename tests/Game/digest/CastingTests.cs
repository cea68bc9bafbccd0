namespace K7.Game.Tests.digest;

public sealed class CastingTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.5, 25, 80)]
    [InlineData(12.5, 1120, 1380)]
    [InlineData(33.333333333333, 3100, 3550)]
    [InlineData(100, 10_000, 10_000)]
    public void An_adlib_comes_as_often_as_its_chance_says(double percent, int least, int most)
    {
        var usual = AppRandom.Shared;
        AppRandom.Shared = new Random(7);
        var hits = Enumerable.Range(0, 10_000).Count(_ => DigestUnitSelCtrlBtnSet.DetectFromPercent(percent));
        AppRandom.Shared = usual;
        Assert.InRange(hits, least, most);
    }
}
