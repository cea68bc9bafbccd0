namespace K7.Game;

/// <summary>The jukebox.</summary>
public static class SysRequestMusic
{
    /// <summary>Notes that the player has seen these pieces.</summary>
    public static void Read(int[] musicIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.MusicRead, responseDel, new Api.Music.Read.Request.Main { music_id_list = musicIdList });
}
