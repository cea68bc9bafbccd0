namespace K7.Engine.Assets;

/// <summary>The checksum of files on the asset server: FNV-1 with 64 bits. It finds damage, not forgery.</summary>
public static class Fnv64
{
    /// <summary>The sum of nothing.</summary>
    public const ulong Start = 0xcbf29ce484222325;

    /// <param name="sum">That of the bytes before, when a file comes in pieces.</param>
    public static ulong Of(ReadOnlySpan<byte> bytes, ulong sum = Start)
    {
        foreach (var b in bytes)
            sum = sum * 0x100000001b3 ^ b;
        return sum;
    }
}
