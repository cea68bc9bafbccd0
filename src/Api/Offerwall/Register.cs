namespace K7.Api.Offerwall.Register;

public static class Request
{
    /// <summary>api/offerwall/register announces that a rewarded video is about to be shown.</summary>
    public sealed class Main
    {
        public string? vendor; // always "Applovin"
        public string? placement; // always "Direct_Video_Play"
        public string? place; // "1" to "5"
        public string? story_id; // for place 5 the episode to unlock, act and episode joined by "-"; else empty
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/offerwall/register.</summary>
    public sealed class Main
    {
        public string? reg_id; // id of the registered view; unused
        public string? pseudo; // the player's pseudonym for the ad service
    }
}
