namespace K7.Api.Player.Advert;

public static class Request
{
    /// <summary>api/player/advert reports the device's advertising identifier.</summary>
    public sealed class Main
    {
        public string? advert_id;
        public int ad_authority_flag; // 1 when the player allows tracking
    }
}

public static class Response
{
    /// <summary>The answer to api/player/advert.</summary>
    public sealed class Root : Reply;
}
