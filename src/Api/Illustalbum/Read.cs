namespace K7.Api.Illustalbum.Read;

public static class Request
{
    /// <summary>api/illustalbum/read marks illustrations as seen.</summary>
    public sealed class Main
    {
        public int[]? illust_album_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/illustalbum/read.</summary>
    public sealed class Main
    {
        public UIllustAlbumObject[]? u_illust_album; // the whole album
    }
}
