/*
 * Checks that an order picks figures by slots counted from one, and that an order naming a slot
 * beyond the six changes nothing.
 */
namespace K7.Game.Tests.shows;

public sealed class CastOrderTests
{
    [Theory]
    [InlineData(new[] { 3, 1, 2, 4, 5, 6 }, new[] { 13, 11, 12, 14, 15, 16 })]
    [InlineData(new[] { 3, 1, 2, 4, 5, 7 }, new[] { 11, 12, 13, 14, 15, 16 })]
    [InlineData(new[] { 2, 2, 1 }, new[] { 12, 12, 11 })]
    public void The_order_is_the_same_however_often_the_table_is_read(int[] order, int[] figures)
    {
        var cast = new PerformanceData.UnitList();
        for (var slot = 0; slot < 6; slot++)
            cast.Add(slot, 11 + slot, 0, 0);
        cast.ChangeOrder(order);
        // The second call must count from the slots as added: applied to 13, 11, 12 the order 3,
        // 1, 2 would give 12, 13, 11.
        cast.ChangeOrder(order);
        Assert.Equal(figures, cast.GetCardIds());
    }
}
