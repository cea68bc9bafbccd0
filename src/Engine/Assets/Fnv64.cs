namespace K7.Engine.Assets;

/// <summary>The checksum of files on the asset server: FNV-1 with 64 bits. It finds damage, not forgery.</summary>
public static class Fnv64
{
    public static ulong Of(ReadOnlySpan<byte> bytes)
    {
        var hash = 0xcbf29ce484222325;
        foreach (var b in bytes)
            hash = hash * 0x100000001b3 ^ b;
        return hash;
    }
}
