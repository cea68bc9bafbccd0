namespace K7.Api.Music.Read;

public static class Request
{
    /// <summary>api/music/read marks jukebox tracks as seen.</summary>
    public sealed class Main
    {
        public int[]? music_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/music/read.</summary>
    public sealed class Main : DeltaBody;
}
