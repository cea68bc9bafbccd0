namespace K7.Engine.Assets;

/// <summary>
/// The wrapper around every loadable asset: a signature of 7 bytes, one byte for its kind, then the payload.
/// Opening one costs a comparison and no copy. A protected file is the same file with other first 7 bytes.
/// </summary>
public static class Container
{
    public const int HeaderSize = 8;

    public static ReadOnlySpan<byte> Signature => "K7Asset"u8;

    public static byte[] Wrap(AssetKind kind, ReadOnlySpan<byte> payload)
    {
        var file = new byte[HeaderSize + payload.Length];
        Signature.CopyTo(file);
        file[7] = (byte)kind;
        payload.CopyTo(file.AsSpan(HeaderSize));
        return file;
    }

    /// <summary>False when the bytes are no container; they then belong to nobody and must not be loaded.</summary>
    public static bool TryOpen(ReadOnlyMemory<byte> file, out AssetKind kind, out ReadOnlyMemory<byte> payload)
    {
        if (file.Length < HeaderSize || !file.Span[..7].SequenceEqual(Signature))
        {
            kind = default;
            payload = default;
            return false;
        }
        kind = (AssetKind)file.Span[7];
        payload = file[HeaderSize..];
        return true;
    }
}
