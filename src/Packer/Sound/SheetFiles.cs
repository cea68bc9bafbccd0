using System.Security.Cryptography;
using K7.Engine.Audio;
using K7.Packer.Packing;

namespace K7.Packer.Sound;

/// <summary>Collects the cues of one sheet, such as "Sound001_001_001", and makes its bank and stream file of them.</summary>
internal sealed class SheetFiles(string name, bool streams)
{
    private readonly List<WaveData> _waves = [];
    private readonly List<Cue> _cues = [];

    /// <summary>The number of a wave in this sheet; cues may share one.</summary>
    public int IndexOf(WaveData wave)
    {
        wave = wave with { Streamed = wave.Streamed && streams };
        if (!_waves.Contains(wave))
            _waves.Add(wave);
        return _waves.IndexOf(wave);
    }

    public void Add(Cue cue) => _cues.Add(cue);

    /// <summary>It is streamed, so that of a story's hundreds of lines only the one that is spoken takes memory.</summary>
    public void Add(string cue, Murmur murmur)
    {
        var frames = murmur.Frames;
        Add(new Cue(cue, IndexOf(new WaveData(murmur.ToBytes(), frames, Streamed: true)), 0, frames, 0, frames, Loops: false));
    }

    public PackedFile[] Pack()
    {
        // The stamp is made of the sound, so players download a sheet again only when it sounds another way.
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var wave in _waves)
            sum.AppendData(wave.Bytes.Span);
        var (bank, stream) = SoundBank.ToBytes(sum.GetHashAndReset().AsSpan(0, SoundBank.StampSize), _waves, _cues);
        var path = $"Sound/{name.Split('_')[0]}/{name}";
        return streams ? [new(path + ".acb", bank), new(path + ".awb", stream)] : [new(path + ".acb", bank)];
    }
}
