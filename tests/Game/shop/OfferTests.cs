/*
 * Checks the shop's listing rules on hand-made rows, without a session: order and replacement of
 * packs, sets and voices, and the end that a set tells.
 */
using K7.Api.Master;
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game.Tests.shop;

/// <summary>Which packs and sets are listed, in which order, and until when.</summary>
public sealed class OfferTests
{
    [Fact]
    public void A_pack_takes_the_place_of_an_earlier_one_only()
    {
        (uint Id, int? Replaces)[] packs = [(5, 3), (1, null), (2, null), (3, null), (4, 2)];
        // Pack 4 takes the place of 2, which is already listed. Pack 5 names 3 before 3 has come,
        // so it is left out, and 3 keeps its place.
        Assert.Equal([1u, 4u, 3u], GemList.ProductIds(
            Array.ConvertAll(packs, pack => new MProductObject { product_id = pack.Id, target_product_id = pack.Replaces })));
    }

    [Fact]
    public void Sets_on_sale_come_first_and_those_at_their_limit_last_even_when_on_sale()
    {
        (int Id, int Sale, int Enable)[] sets = [(1, 1, 0), (2, 1, 1), (3, 0, 1), (4, 0, 0), (5, 1, 1)];
        var listed = UIDialogBuyAndSellSetMain.InOrder(
            Array.ConvertAll(sets, set => new ProductsObject { box_id = set.Id, sale_flag = set.Sale, enable = set.Enable }));
        // Sets 1 and 4 have enable 0 and go last, although 1 is on sale; within a group the given
        // order stays.
        Assert.Equal([2, 5, 3, 1, 4], listed.Select(set => set.box_id));
    }

    [Fact]
    public void Voices_of_the_chosen_years_are_listed_year_by_year()
    {
        Sys.Filter.AnnivYear[] years = [Sys.Filter.AnnivYear.y2, Sys.Filter.AnnivYear.y1, Sys.Filter.AnnivYear.y2];
        var listed = AppSceneExchange.GetExchangeCategoryVoiceList(
            [Sys.Filter.AnnivYear.y1, Sys.Filter.AnnivYear.y2, Sys.Filter.VoiceType.All, Sys.Filter.ObtainStateSeason.All],
            [.. years.Select((year, i) => new ExchangeVoiceCategoryData(i) { yearType = year })]);
        // The ids are positions in years: y1 stands at 1, y2 at 0 and 2.
        Assert.Equal([1, 0, 2], listed.Select(category => category.categoryId));
    }

    [Theory]
    [InlineData("2027-01-18 12:00:00", 0, "2027-01-18 12:00:00")]
    [InlineData("2027-01-18 12:00:00", 72, "2027-01-06 12:00:00")]
    [InlineData("2027-01-05 09:00:00", 72, "2027-01-05 09:00:00")]
    [InlineData("2030-01-01 00:00:00", 72, "2027-01-06 12:00:00")]
    [InlineData("2030-01-01 00:00:00", 0, null)]
    [InlineData("2030-01-01 00:00:00", 9000, null)]
    public void A_set_tells_the_earlier_of_its_ends_if_that_is_within_a_year(string end, int firstHours, string? told)
    {
        var now = new DateTime(2027, 1, 4, 12, 0, 0);
        var set = new ProductsObject { ed_date = end, certification = new() { player_time_inside = firstHours } };
        // The first hours count from a day before now: 72 of them end on 6 January at noon. Zero
        // hours set no end, and 9000 are 375 days, which is more than a year ahead.
        Assert.Equal(told, SetTerms.EndOf(set, now.AddDays(-1), now) is { } date ? SysRequest.DateToString(date) : null);
    }
}
