namespace K7.Api.Box.Get;

public static class Request
{
    /// <summary>api/box/get takes presents out of the present box.</summary>
    public sealed class Main
    {
        public long[]? box_no_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/box/get.</summary>
    public sealed class Main : DeltaBody
    {
        public BoxItemListObject[]? get_list; // what the player received
        public BoxItemListObject[]? failure_list; // what stayed because a holding limit was reached
        public BoxItemListObject[]? expired_list; // what had expired
    }
}
