using K7.Engine.Audio;
using K7.Packer.Packing;
using K7.Packer.Voices;

namespace K7.Packer.Sound;

/// <summary>
/// Makes cue sheets from their texts: plays the scores and encodes them. Music is recorded apart from the sheets, as several
/// may hold one piece, and a piece takes seconds.
/// </summary>
internal sealed class SoundBanks(string folder)
{
    /// <summary>The encoder's scale goes from 0 to 1.</summary>
    private const float MusicQuality = 0.5f, EffectQuality = 0.6f;

    /// <summary>Frames of silence between two effects of one wave.</summary>
    private const int Gap = 4800;

    private readonly Lazy<Studio> _studio = new(() =>
    {
        var file = Path.Combine(folder, "instruments.txt");
        return new Studio(Instrument.ReadAll(file, File.ReadAllText(file)));
    });

    /// <summary>The piece of a cue: its length and its loop in frames, then its sound.</summary>
    public byte[] RecordPiece(CueSource cue)
    {
        var file = Path.Combine(folder, "music", cue.Piece + ".txt");
        var lines = File.ReadLines(file).Select((line, index) => (index + 1, line));
        var (sound, loopStart, loopEnd) = _studio.Value.RecordMusic(ScoreReader.Read(file, lines, cue.Order));
        return [.. new[] { sound.Frames, loopStart, loopEnd }.SelectMany(BitConverter.GetBytes),
            .. VorbisWriter.Encode(sound, MusicQuality)];
    }

    /// <param name="recorded">Gives what <see cref="RecordPiece"/> made.</param>
    public PackedFile[] Pack(SheetSource sheet, VoiceBook voices, Func<CueSource, byte[]> recorded)
    {
        var files = new SheetFiles(sheet.Name, sheet.Streams);
        var pieces = sheet.Pieces.ToDictionary(cue => cue.Recording, recorded);
        var (effects, places) = RecordEffects(sheet);
        foreach (var cue in sheet.Cues)
            if (cue.Says is var (speaker, text))
                files.Add(cue.Name, voices.Say(speaker, text));
            else if (cue.Piece != null)
            {
                var piece = pieces[cue.Recording];
                var (frames, from, to) =
                    (BitConverter.ToInt32(piece, 0), BitConverter.ToInt32(piece, 4), BitConverter.ToInt32(piece, 8));
                var wave = files.IndexOf(new WaveData(piece.AsMemory(12), frames, Streamed: true));
                files.Add(new Cue(cue.Name, wave, 0, frames, from, to, Loops: !cue.Once && from > 0));
            }
            else
            {
                var (start, end) = places.Dequeue();
                files.Add(new Cue(cue.Name, files.IndexOf(effects), start, end, start, end, Loops: false));
            }
        return files.Pack();
    }

    /// <summary>Short sounds lie one after the other in one wave, which costs one header and is decoded in one go.</summary>
    private (WaveData Wave, Queue<(int Start, int End)> Places) RecordEffects(SheetSource sheet)
    {
        var sounds = sheet.Effects.Select(cue => _studio.Value.RecordEffect(ScoreReader.Read(sheet.File, cue.Lines))).ToArray();
        if (sounds.Length == 0)
            return (default, []);
        var all = new Stereo(sounds.Sum(sound => sound.Frames + Gap));
        var places = new Queue<(int Start, int End)>();
        var at = 0;
        foreach (var sound in sounds)
        {
            sound.Left.CopyTo(all.Left, at);
            sound.Right.CopyTo(all.Right, at);
            places.Enqueue((at, at + sound.Frames));
            at += sound.Frames + Gap;
        }
        return (new WaveData(VorbisWriter.Encode(all, EffectQuality), all.Frames, Streamed: false), places);
    }
}
