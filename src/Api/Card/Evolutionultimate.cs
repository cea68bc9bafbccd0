namespace K7.Api.Card.Evolutionultimate;

public static class Request
{
    /// <summary>api/card/evolutionultimate gives a card its ultimate evolution.</summary>
    public sealed class Main
    {
        public long base_card_no;
        public int item_id; // the material consumed, always 59
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/evolutionultimate.</summary>
    public sealed class Main : DeltaBody;
}
