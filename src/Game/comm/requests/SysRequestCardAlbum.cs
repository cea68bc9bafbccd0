namespace K7.Game;

/// <summary>The card album.</summary>
public static class SysRequestCardAlbum
{
    /// <summary>Notes that the player has seen these cards.</summary>
    public static void CardAlbumRead(List<int> cardAlbumIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardalbumRead, responseDel, new Api.Cardalbum.Read.Request.Main
        {
            card_album_id_list = [.. cardAlbumIdList],
        });
}
