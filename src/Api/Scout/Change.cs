namespace K7.Api.Scout.Change;

public static class Request
{
    /// <summary>api/scout/change takes the card chosen in a scout that lets the player choose.</summary>
    public sealed class Main
    {
        public int scout_id;
        public int card_id; // one of scout_card_id_list
        public int item_id; // the ticket that pays for it
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/scout/change.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? scout; // the card received
        public UScoutLimitedObject[]? u_scout_limited;
    }
}
