using K7.Server.World;

namespace K7.Server;

/// <summary>Where a server finds its content and keeps its players.</summary>
public sealed record ServerSettings
{
    /// <summary>The folder of packed content: <c>assets</c> and <c>server</c> below it are the server's.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Players and keys. Made if need be, for the user's own account alone.</summary>
    public required string DataFolder { get; init; }

    /// <summary>0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>Where others reach the server, if something on this machine lets them in; null when nobody does.</summary>
    public Uri? PublicAddress { get; init; }

    /// <summary>Whether games of other machines come, which may be older or newer than the content.</summary>
    public bool IsShared { get; init; }

    /// <summary>The world to play in; null for the one in the content folder.</summary>
    public GameWorld? World { get; init; }

    public ServerSwitches Switches { get; init; } = new();

    /// <summary>The machine's clock.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Sees every reply before it is sent, on the thread that served it.</summary>
    public Action<ApiOperation, Reply>? Answered { get; init; }

    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
