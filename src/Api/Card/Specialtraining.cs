namespace K7.Api.Card.Specialtraining;

public static class Request
{
    /// <summary>api/card/specialtraining raises a card's parameters by one or more special training steps.</summary>
    public sealed class Main
    {
        public long card_no;
        public int count; // steps at once
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/specialtraining.</summary>
    public sealed class Main : DeltaBody;
}
