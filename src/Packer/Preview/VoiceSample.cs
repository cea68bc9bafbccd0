using K7.Engine.Audio;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Voices;

namespace K7.Packer.Preview;

/// <summary>Writes a spoken line as a WAV file, for whoever tunes a voice.</summary>
public static class VoiceSample
{
    public static void Save(string speaker, string text, string file)
    {
        var murmur = VoiceBook.Read(new ContentFolder(Path.Combine(ArtFolder.Find().Root, "..")), null).Say(speaker, text);
        var samples = new float[murmur.Frames * 2];
        new Mouth(murmur).Read(samples);

        using var wav = new BinaryWriter(File.Create(file));
        wav.Write("RIFF"u8);
        wav.Write(36 + samples.Length * 2);
        wav.Write("WAVEfmt "u8);
        // Plain samples in two channels; four bytes a frame, sixteen bits a sample.
        foreach (var field in (int[])[16, 1 | 2 << 16, Mixer.Rate, Mixer.Rate * 4, 4 | 16 << 16])
            wav.Write(field);
        wav.Write("data"u8);
        wav.Write(samples.Length * 2);
        foreach (var sample in samples)
            wav.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
