using System.Runtime.InteropServices;

namespace K7.Engine.Audio;

/// <summary>
/// A line spoken without words, as a recipe of seven bytes a syllable. It lies in a bank in the place of a recording, and
/// becomes sound when it is played.
/// </summary>
public sealed record Murmur(Timbre Timbre, Syllable[] Syllables)
{
    /// <summary>Frames in a hundredth of a second.</summary>
    internal const int Tick = Mixer.Rate / 100;

    /// <summary>Ticks in which the last syllable dies away.</summary>
    private const int Tail = 10;

    private const int TimbreSize = 8;

    private static ReadOnlySpan<byte> Signature => "K7Mu"u8;

    public int Frames => (Syllables.Sum(syllable => syllable.Length + syllable.Rest) + Tail) * Tick;

    /// <summary>Null for bytes that are something else.</summary>
    public static Murmur? FromBytes(ReadOnlySpan<byte> bytes) => bytes.StartsWith(Signature)
        ? new Murmur(
            MemoryMarshal.Read<Timbre>(bytes[Signature.Length..]),
            MemoryMarshal.Cast<byte, Syllable>(bytes[(Signature.Length + TimbreSize)..]).ToArray())
        : null;

    public byte[] ToBytes() => [.. Signature, .. MemoryMarshal.AsBytes([Timbre]), .. MemoryMarshal.AsBytes(Syllables.AsSpan())];
}
