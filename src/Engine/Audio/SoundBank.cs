using System.Text;

namespace K7.Engine.Audio;

/// <summary>
/// The two files of a cue sheet. The bank file lists the cues and holds the short sounds, the stream file holds the long
/// ones. Both open with the same stamp, so that a bank never plays from the stream file of another version. Reading a
/// bank reads its list only, and refuses a damaged one with an <see cref="InvalidDataException"/>.
/// </summary>
public sealed class SoundBank
{
    public const int StampSize = 16;

    /// <summary>The longest wave: 46 minutes.</summary>
    private const int MaxFrames = 1 << 27;

    private const int MaxItems = 4096;
    private const int MaxListSize = 1 << 20;
    private const int HeaderSize = 8 + StampSize;

    private static ReadOnlySpan<byte> BankSignature => "K7Bank1\n"u8;
    private static ReadOnlySpan<byte> StreamSignature => "K7Strm1\n"u8;

    private SoundBank(Wave[] waves, Cue[] cues)
    {
        Waves = waves;
        Cues = cues;
    }

    public IReadOnlyList<Cue> Cues { get; }

    internal Wave[] Waves { get; }

    /// <summary>The stamp of a bank or stream file, or null when the file is missing or is neither.</summary>
    public static byte[]? ReadStamp(string path)
    {
        if (!File.Exists(path))
            return null;
        using var file = File.OpenRead(path);
        var header = new byte[HeaderSize];
        return file.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) == HeaderSize
            && (header.AsSpan(0, 8).SequenceEqual(BankSignature) || header.AsSpan(0, 8).SequenceEqual(StreamSignature))
                ? header[8..]
                : null;
    }

    public static SoundBank Read(string bankFile, string? streamFile)
    {
        using var file = File.OpenRead(bankFile);
        using var reader = new BinaryReader(file, Encoding.UTF8);
        try
        {
            if (!reader.ReadBytes(8).AsSpan().SequenceEqual(BankSignature))
                throw new InvalidDataException("it is no sound bank");
            var stamp = reader.ReadBytes(StampSize);
            var listSize = Within(reader.ReadInt32(), 8, MaxListSize);
            using var list = new BinaryReader(new MemoryStream(reader.ReadBytes(listSize)), Encoding.UTF8);
            return ReadList(list, stamp, bankFile, file.Length, streamFile);
        }
        catch (Exception e) when (e is EndOfStreamException or FormatException or ArgumentException)
        {
            throw new InvalidDataException("its list of sounds is cut off or damaged", e);
        }
    }

    private static SoundBank ReadList(BinaryReader list, byte[] stamp, string bankFile, long bankSize, string? streamFile)
    {
        var waves = new Wave[Within(list.ReadInt32(), 0, MaxItems)];
        for (var i = 0; i < waves.Length; i++)
        {
            var streamed = list.ReadBoolean();
            var offset = list.ReadInt64();
            var size = list.ReadInt32();
            var frames = Within(list.ReadInt32(), 1, MaxFrames);
            if (offset < HeaderSize || size <= 0 || !streamed && offset + size > bankSize)
                throw new InvalidDataException("a sound lies outside its file");
            waves[i] = new Wave(streamed ? streamFile : bankFile, stamp, offset, size, frames, streamed);
        }

        var cues = new Cue[Within(list.ReadInt32(), 0, MaxItems)];
        for (var i = 0; i < cues.Length; i++)
        {
            var name = list.ReadString();
            var wave = Within(list.ReadInt32(), 0, waves.Length - 1);
            var end = Within(list.ReadInt32(), 1, waves[wave].Frames);
            var start = Within(list.ReadInt32(), 0, end - 1);
            var loopEnd = Within(list.ReadInt32(), start + 1, end);
            var loopStart = Within(list.ReadInt32(), start, loopEnd - 1);
            var loops = list.ReadBoolean();
            var volume = list.ReadSingle();
            if (!(volume >= 0 && volume <= 4))
                throw new InvalidDataException("a cue has no proper volume");
            cues[i] = new Cue(name, wave, start, end, loopStart, loopEnd, loops, volume);
        }
        return new SoundBank(waves, cues);
    }

    /// <summary>
    /// Writes both files; without <paramref name="streamFile"/> there must be no streamed wave. The stamp is any 16
    /// bytes that tell one version of the sheet from the next.
    /// </summary>
    public static void Write(
        string bankFile, string? streamFile, ReadOnlySpan<byte> stamp, IReadOnlyList<WaveData> waves, IReadOnlyList<Cue> cues)
    {
        var (bank, stream) = ToBytes(stamp, waves, cues);
        File.WriteAllBytes(bankFile, bank);
        if (streamFile != null)
            File.WriteAllBytes(streamFile, stream);
    }

    /// <summary>What <see cref="Write"/> puts into the two files.</summary>
    public static (byte[] Bank, byte[] Stream) ToBytes(
        ReadOnlySpan<byte> stamp, IReadOnlyList<WaveData> waves, IReadOnlyList<Cue> cues)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(stamp.Length, StampSize);

        // The list's size moves the sounds behind it, and doesn't depend on where they are: measure it first.
        var listSize = ListOf(waves, cues, 0).Length;
        var list = ListOf(waves, cues, HeaderSize + sizeof(int) + listSize);

        using MemoryStream bank = new(), stream = new();
        bank.Write([.. BankSignature, .. stamp, .. BitConverter.GetBytes(list.Length), .. list]);
        stream.Write([.. StreamSignature, .. stamp]);
        foreach (var wave in waves)
            (wave.Streamed ? stream : bank).Write(wave.Bytes.Span);
        return (bank.ToArray(), stream.ToArray());
    }

    private static byte[] ListOf(IReadOnlyList<WaveData> waves, IReadOnlyList<Cue> cues, long bankOffset)
    {
        using var bytes = new MemoryStream();
        using var list = new BinaryWriter(bytes);
        long streamOffset = HeaderSize;
        list.Write(waves.Count);
        foreach (var wave in waves)
        {
            list.Write(wave.Streamed);
            list.Write(wave.Streamed ? streamOffset : bankOffset);
            list.Write(wave.Bytes.Length);
            list.Write(wave.Frames);
            if (wave.Streamed)
                streamOffset += wave.Bytes.Length;
            else
                bankOffset += wave.Bytes.Length;
        }
        list.Write(cues.Count);
        foreach (var cue in cues)
        {
            list.Write(cue.Name);
            list.Write(cue.Wave);
            list.Write(cue.End);
            list.Write(cue.Start);
            list.Write(cue.LoopEnd);
            list.Write(cue.LoopStart);
            list.Write(cue.Loops);
            list.Write(cue.Volume);
        }
        list.Flush();
        return bytes.ToArray();
    }

    private static int Within(int value, int least, int most) =>
        value >= least && value <= most ? value : throw new InvalidDataException("its list of sounds is damaged");
}
