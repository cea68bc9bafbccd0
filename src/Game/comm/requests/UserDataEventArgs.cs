namespace K7.Game;

/// <summary>What a sign-in service says about the player.</summary>
public sealed class UserDataEventArgs : EventArgs
{
    public enum statusMessage
    {
        ProccessFailed,
        Success,
        Cancel,
    }

    /// <summary>A <see cref="statusMessage"/>.</summary>
    public int status { get; set; }

    public string message { get; set; } = "";

    /// <summary>Who the player is to the service. It lets him in, so it is never logged.</summary>
    public string oauth_id { get; set; } = "";

    public string name { get; set; } = "";

    public string email { get; set; } = "";

    /// <summary>Which service it is.</summary>
    public string type { get; set; } = "";
}
