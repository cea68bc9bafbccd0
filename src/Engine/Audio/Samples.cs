using NVorbis;

namespace K7.Engine.Audio;

/// <summary>
/// The decoded samples of one wave: 16-bit stereo, in blocks that the decoder adds while the front already plays.
/// A minute takes 11 MB and an eighth of a second to decode. What can't be read stays silence of the right length.
/// </summary>
internal sealed class Samples(Wave wave)
{
    public const int BlockFrames = 1 << 15;

    private readonly short[]?[] _blocks = new short[]?[(wave.Frames + BlockFrames - 1) / BlockFrames];
    private VorbisReader? _reader;
    private Mouth? _mouth;
    private volatile int _ready;
    private volatile bool _dropped;

    /// <summary>How many frames from the beginning can be played.</summary>
    public int Ready => _ready;

    /// <summary>The block that holds a frame, or null where the sound is silent.</summary>
    public short[]? BlockAt(int frame) => _blocks[frame / BlockFrames];

    /// <summary>Nobody wants the rest any more.</summary>
    public void Drop() => _dropped = true;

    /// <summary>Decodes one more block and returns whether there is more to do. Decoder's thread only.</summary>
    public bool DecodeBlock(float[] scratch)
    {
        if (_dropped)
        {
            _reader?.Dispose();
            return false;
        }
        try
        {
            if (_ready == 0)
                Open();
            var block = new short[BlockFrames * 2];
            var count = 0;
            for (int read; count < block.Length; count += read)
            {
                var wanted = Math.Min(scratch.Length, block.Length - count);
                read = _mouth?.Read(scratch.AsSpan(0, wanted)) ?? _reader!.ReadSamples(scratch, 0, wanted);
                if (read <= 0)
                    break;
                for (var i = 0; i < read; i++)
                    block[count + i] = (short)Math.Clamp(scratch[i] * short.MaxValue, short.MinValue, short.MaxValue);
            }
            _blocks[_ready / BlockFrames] = block;
            if (count == block.Length && _ready + BlockFrames < wave.Frames)
            {
                _ready += BlockFrames;
                return true;
            }
            _reader?.Dispose();
            _ready = wave.Frames;
            return false;
        }
        catch
        {
            _reader?.Dispose();
            _ready = wave.Frames;
            throw;
        }
    }

    private void Open()
    {
        var bytes = wave.ReadBytes();
        if (Murmur.FromBytes(bytes) is { } murmur)
        {
            _mouth = new Mouth(murmur);
            return;
        }
        _reader = new VorbisReader(new MemoryStream(bytes), closeOnDispose: true);
        if (_reader.Channels != 2 || _reader.SampleRate != Mixer.Rate)
            throw new InvalidDataException("its sound isn't stereo at the mixer's rate");
    }
}
