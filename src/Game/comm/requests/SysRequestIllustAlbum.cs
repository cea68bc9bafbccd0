namespace K7.Game;

/// <summary>The album of illustrations.</summary>
public static class SysRequestIllustAlbum
{
    /// <summary>Notes that the player has seen these illustrations.</summary>
    public static void IllustAlbumRead(List<int> illustAlbumIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.IllustalbumRead, responseDel, new Api.Illustalbum.Read.Request.Main
        {
            illust_album_id_list = [.. illustAlbumIdList],
        });
}
