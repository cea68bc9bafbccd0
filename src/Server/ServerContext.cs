using K7.Server.Accounts;
using K7.Server.Http;
using K7.Server.Store;
using K7.Server.World;

namespace K7.Server;

/// <summary>What all requests share.</summary>
internal sealed record ServerContext(
    Uri Address, ServerSettings Settings, Task<GameWorld> Loading, PlayerStore Store, Vault Vault, ServerClock Clock)
{
    /// <summary>The world, once it is read. Only the first requests of a server can come earlier.</summary>
    public GameWorld World => Loading.Result;

    public Attempts Attempts { get; } = new();

    /// <summary>The lines in which those wait who sign in.</summary>
    public Turns<string> SignIns { get; } = new();

    public Action<string> Log => Settings.Log;

    private string? Build { get; } = Settings.IsShared ? ReadBuild(Settings) : null;

    /// <summary>
    /// Where a game finds the server. One on this machine needs no tunnel. Others may seem to be on it as well; they take the
    /// server's own address for the one by which they have asked.
    /// </summary>
    public Uri AddressFor(RequestHeaders client) => client.IsNear ? Address : Settings.PublicAddress ?? Address;

    /// <summary>
    /// Whether a game can play here: its code has to be of the same build as the content. When that was renewed meanwhile, the
    /// server itself is too old.
    /// </summary>
    public bool Fits(string version) =>
        Build is null || Build == ReadBuild(Settings) && version.EndsWith($".{Build}", StringComparison.Ordinal);

    /// <summary>The version of the asset manifest as it lies in the content folder now; 0 when there is none.</summary>
    public uint ManifestVersion()
    {
        // It is the first number after the header that all assets have.
        const int HeaderSize = 8;
        var assets = Settings.Switches.NewerAssets ?? Path.Combine(Settings.ContentFolder, "assets");
        var file = new FileInfo(Path.Combine(assets, "master", "Android", "manifest"));
        if (!file.Exists || file.Length < HeaderSize + sizeof(uint))
            return 0;
        using var reader = new BinaryReader(file.OpenRead());
        reader.BaseStream.Position = HeaderSize;
        return reader.ReadUInt32();
    }

    private static string? ReadBuild(ServerSettings settings)
    {
        var file = Path.Combine(settings.ContentFolder, "server", "build");
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }
}
