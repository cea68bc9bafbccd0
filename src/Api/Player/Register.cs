namespace K7.Api.Player.Register;

public static class Request
{
    /// <summary>api/player/register creates the player for this device.</summary>
    public sealed class Main
    {
        public string? player_name; // 1 to 15 characters
        public string? heroine_name; // 1 to 10 characters
        public string? oauth_id; // the sign-in account to bind; all four are empty without one
        public string? oauth_type; // "google", "facebook" or "apple"
        public string? name;
        public string? email;
    }
}

public static class Response
{
    /// <summary>The answer to api/player/register.</summary>
    public sealed class Root : Reply;
}
