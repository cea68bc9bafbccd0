using System.Security.Cryptography;
using System.Text;

namespace K7.Server.Store;

/// <summary>
/// Keeps secrets that have to lie on disk unreadable, and signs what the server wants to know again. Each installation has a key
/// of its own, which only the user's account can read.
/// </summary>
internal sealed class Vault
{
    private const int KeySize = 32, NonceSize = 12, TagSize = 16;

    private readonly byte[] _sealKey;
    private readonly byte[] _signKey;

    /// <param name="hasSecrets">Whether anything was sealed here before. A new key could never open it.</param>
    public Vault(string folder, bool hasSecrets)
    {
        KeyFile = Path.Combine(folder, "server.key");
        var key = ReadKey(KeyFile)
            ?? (hasSecrets ? throw StorageFault.Damaged(KeyFile) : WriteKey(KeyFile, RandomNumberGenerator.GetBytes(KeySize)));
        _sealKey = HKDF.DeriveKey(HashAlgorithmName.SHA256, key, 32, info: "seal"u8.ToArray());
        _signKey = HKDF.DeriveKey(HashAlgorithmName.SHA256, key, 32, info: "sign"u8.ToArray());
        // Nothing that lasts depends on this one.
        var videoFile = Path.Combine(folder, "video.key");
        VideoKey = ReadKey(videoFile)
            ?? WriteKey(videoFile, Encoding.ASCII.GetBytes(RandomNumberGenerator.GetHexString(KeySize)));
    }

    public string KeyFile { get; }

    /// <summary>
    /// The key that proves watched videos: 32 letters, which the client on this machine reads from the same file,
    /// <c>video.key</c>.
    /// </summary>
    public byte[] VideoKey { get; }

    public byte[] Seal(ReadOnlySpan<byte> secret)
    {
        var box = new byte[NonceSize + TagSize + secret.Length];
        var nonce = box.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(_sealKey, TagSize);
        cipher.Encrypt(nonce, secret, box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize));
        return box;
    }

    /// <summary>What was sealed, or null when it was damaged or sealed with another key.</summary>
    public byte[]? Open(ReadOnlySpan<byte> box)
    {
        if (box.Length < NonceSize + TagSize)
            return null;
        var secret = new byte[box.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(_sealKey, TagSize);
        try
        {
            cipher.Decrypt(box[..NonceSize], box[(NonceSize + TagSize)..], box.Slice(NonceSize, TagSize), secret);
            return secret;
        }
        catch (AuthenticationTagMismatchException)
        {
            return null;
        }
    }

    public string Sign(string text) => Convert.ToBase64String(HMACSHA256.HashData(_signKey, Encoding.UTF8.GetBytes(text)));

    public bool IsSigned(string text, string signature) => CryptographicOperations.FixedTimeEquals(
        Encoding.UTF8.GetBytes(Sign(text)), Encoding.UTF8.GetBytes(signature));

    private static byte[]? ReadKey(string file) =>
        File.Exists(file) && File.ReadAllBytes(file) is { Length: KeySize } key ? key : null;

    private static byte[] WriteKey(string file, byte[] key)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(file, options);
        stream.Write(key);
        stream.Flush(flushToDisk: true);
        return key;
    }
}
