using K7.Server.Accounts;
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

    public Action<string> Log => Settings.Log;

    /// <summary>The version of the asset manifest as it lies in the content folder now; 0 when there is none.</summary>
    public uint ManifestVersion()
    {
        // It is the first number after the header that all assets have.
        const int HeaderSize = 8;
        var file = new FileInfo(Path.Combine(Settings.ContentFolder, "assets", "master", "Android", "manifest"));
        if (!file.Exists || file.Length < HeaderSize + sizeof(uint))
            return 0;
        using var reader = new BinaryReader(file.OpenRead());
        reader.BaseStream.Position = HeaderSize;
        return reader.ReadUInt32();
    }
}
