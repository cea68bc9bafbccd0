namespace K7.Api.Scout.Dudiduv;

public static class Request
{
    /// <summary>api/scout/dudiduv draws capsules from an event's boxes.</summary>
    public sealed class Main
    {
        public int event_id;
        public int dudiduv_type; // Sys.DudiduvType
        public int consume_type; // AppSceneEventGacha.PlayType: Singular 1, Multiple 2
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/scout/dudiduv.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? dudiduv; // one row a capsule, in the order they open
        public int complete_flag; // 1 when the draw emptied the box
    }
}
