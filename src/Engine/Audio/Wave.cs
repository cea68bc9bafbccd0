namespace K7.Engine.Audio;

/// <summary>
/// Where a recorded sound lies, and its samples while they are wanted. It reads its bytes in one go when decoding
/// starts, so no sound file stays open and a download may replace it at any time.
/// </summary>
internal sealed class Wave(string? file, byte[] stamp, long offset, int size, int frames, bool streamed)
{
    public int Frames => frames;

    public bool Streamed => streamed;

    /// <summary>Set while the sound is wanted by somebody. Main thread only.</summary>
    public Samples? Samples;

    /// <summary>How many voices play it now. Main thread only.</summary>
    public int Voices;

    public byte[] ReadBytes()
    {
        if (file == null || !File.Exists(file))
            throw new FileNotFoundException("its sound file is missing");
        if (!stamp.AsSpan().SequenceEqual(SoundBank.ReadStamp(file)))
            throw new InvalidDataException("its sound file is of another version");
        using var stream = File.OpenRead(file);
        if (offset + size > stream.Length)
            throw new InvalidDataException("its sound file is cut off");
        stream.Position = offset;
        var bytes = new byte[size];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
