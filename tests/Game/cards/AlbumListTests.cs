using K7.Game.Tests.data;

namespace K7.Game.Tests.cards;

/// <summary>Which of a card's stages the album shows. The card is 10 as it comes, 11 in bloom and 12 in full bloom.</summary>
public sealed class AlbumListTests : DataTest
{
    public AlbumListTests()
    {
        SysRequest.Store.MergeMasterData(new Api.Master.MasterObject
        {
            m_chara = [new() { chara_id = 1, team_type = 1, chara_type = 1 }],
            m_card = [.. Enumerable.Range(0, 3).Select(bloom => new Api.Master.MCardObject
            {
                card_id = 10 + bloom, chara_id = 1, bloom_group_id = 1, bloom = bloom, section_id = 1,
            })],
        });
        SysRequest.Store.SetUserData(new());
    }

    /// <param name="album">What the player has had, with an asterisk for what he has only seen with others.</param>
    /// <param name="shown">The cards that the album may show.</param>
    [Theory]
    [InlineData("10", "10 11 12", "10", "10 11")]
    [InlineData("10 11", "10 11 12", "10 11", "10 11")]
    [InlineData("10 11 12", "10 11 12", "10 12", "10 12")]
    [InlineData("10 12", "10 11 12", "10 12", "10 12")]
    [InlineData("11 12*", "10 11 12", "11", "10 11")]
    [InlineData("11* 12*", "10 11 12", "12", "10 12")]
    [InlineData("12*", "10 11 12", "12", "10 12")]
    [InlineData("", "10 11 12", "", "10 11")]
    [InlineData("10 11", "10 12", "10", "10 12")]
    [InlineData("10", "10", "10", "10")]
    public void Blooms_have_one_place_together(string album, string shown, string ofPlayer, string ofAll)
    {
        Player.u_card_album = [.. Words(album).Select(card => new Api.User.UCardAlbumObject
        {
            card_id = int.Parse(card.TrimEnd('*')), get_type = card.EndsWith('*') ? 2 : 1,
        })];
        foreach (var card in Master.m_card!)
            card.album_flag = Words(shown).Contains($"{card.card_id}") ? 1 : 0;

        Assert.Equal(
            (ofPlayer, ofAll), (List(AlbumSortFilterManager.GetCardData.User), List(AlbumSortFilterManager.GetCardData.Master)));
    }

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static string List(AlbumSortFilterManager.GetCardData cards) =>
        string.Join(' ', AlbumSortFilterManager.MemberAlbumSortFilter(SortFilterCommon.SortType.Rarity, cards));
}
