namespace K7.Api.Cardalbum.Read;

public static class Request
{
    /// <summary>api/cardalbum/read marks entries of the card album as seen.</summary>
    public sealed class Main
    {
        public int[]? card_album_id_list; // card ids
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/cardalbum/read.</summary>
    public sealed class Main : DeltaBody;
}
