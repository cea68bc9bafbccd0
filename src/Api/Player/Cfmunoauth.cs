namespace K7.Api.Player.Cfmunoauth;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/cfmunoauth, which lists the sign-in accounts bound to the player.</summary>
    public sealed class Main
    {
        public string? google_name; // name the service shows
        public string? facebook_name;
        public string? apple_name;
        public OauthBindData.OauthBindObject? oauth_bind;
    }

    public static class OauthBindData
    {
        /// <summary>Which services hold a binding; other than 0 means yes.</summary>
        public sealed class OauthBindObject
        {
            public int google;
            public int facebook;
            public int apple;
        }
    }
}
