using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;
using System.Security.Cryptography;
using System.Text;
using K7.Engine.Audio;

namespace K7.Packer.Sound;

/// <summary>
/// Makes all cue sheets of the game from their texts: plays the scores, encodes them and writes each sheet's bank and
/// stream file. A sheet whose texts haven't changed since is left alone. All of it takes a few seconds on eight cores.
/// </summary>
public sealed class SoundBanks
{
    /// <summary>The encoder's scale goes from 0 to 1.</summary>
    const float MusicQuality = 0.5f, EffectQuality = 0.6f;

    /// <summary>Frames of silence between two effects of one wave.</summary>
    const int Gap = 4800;

    readonly string _folder, _code, _instrumentsText;
    readonly Lazy<Studio> _studio;
    readonly ConcurrentDictionary<string, (WaveData Wave, int LoopStart, int LoopEnd)> _pieces = new();
    readonly ConcurrentDictionary<SheetSource, (WaveData Wave, List<(int Start, int End)> Places)> _effects = new();

    SoundBanks(string folder, string code)
    {
        _folder = folder;
        _code = code;
        var instruments = Path.Combine(folder, "instruments.txt");
        _instrumentsText = File.ReadAllText(instruments);
        _studio = new(() => new Studio(Instrument.ReadAll(instruments, _instrumentsText)));
    }

    /// <summary>
    /// Builds what is out of date and returns all files of the set, relative to <paramref name="output"/>, such as
    /// "Sound/Sound001/Sound001_001_001.acb".
    /// </summary>
    /// <param name="code">
    /// Tells this version of the synthesiser from others, which may play the same text another way. Without it, any change
    /// to the packer counts.
    /// </param>
    public static IReadOnlyList<string> Build(string content, string output, string? code = null)
    {
        var banks = new SoundBanks(content, code ?? typeof(SoundBanks).Module.ModuleVersionId.ToString());
        var files = new List<string>();
        var changed = new List<(SheetSource Sheet, byte[] Stamp, string Path)>();
        var sheets = Directory.EnumerateFiles(content, "Sound*.txt", SearchOption.AllDirectories);
        foreach (var file in sheets.Order(StringComparer.Ordinal))
        {
            var sheet = SheetSource.Read(file);
            var name = $"Sound/{sheet.Name[..8]}/{sheet.Name}";
            var path = Path.Combine(output, name);
            var stamp = banks.StampOf(sheet);
            string[] ends = sheet.Streams ? [".acb", ".awb"] : [".acb"];
            files.AddRange(ends.Select(end => name + end));
            if (ends.Any(end => !stamp.AsSpan().SequenceEqual(SoundBank.ReadStamp(path + end))))
                changed.Add((sheet, stamp, path));
        }

        banks.Record([.. changed.Select(item => item.Sheet)]);
        foreach (var (sheet, stamp, path) in changed)
            banks.Write(sheet, stamp, path);
        return files;
    }

    /// <summary>Makes every sound that the sheets need, each once, on all cores. Music takes longest, so it goes first.</summary>
    void Record(SheetSource[] sheets)
    {
        var pieces = sheets.SelectMany(sheet => sheet.Cues).Where(cue => cue.Piece != null).DistinctBy(cue => cue.Recording);
        Action[] work =
        [
            .. pieces.Select(cue => (Action)(() => RecordPiece(cue))),
            .. sheets.Where(sheet => sheet.Effects.Any()).Select(sheet => (Action)(() => RecordEffects(sheet))),
        ];
        try
        {
            Parallel.ForEach(Partitioner.Create(work, EnumerablePartitionerOptions.NoBuffering), job => job());
        }
        catch (AggregateException e)
        {
            // One mistake in a text is enough to tell.
            ExceptionDispatchInfo.Throw(e.Flatten().InnerExceptions[0]);
        }
    }

    /// <summary>Tells versions apart: by all texts that go into a sheet, and by the program that plays them.</summary>
    byte[] StampOf(SheetSource sheet)
    {
        var texts = new StringBuilder(_code).Append(_instrumentsText).Append(sheet.Text);
        foreach (var piece in sheet.Cues.Select(cue => cue.Piece).OfType<string>().Distinct())
            texts.Append(File.ReadAllText(PieceFile(piece)));
        return SHA256.HashData(Encoding.UTF8.GetBytes(texts.ToString()))[..SoundBank.StampSize];
    }

    string PieceFile(string piece) => Path.Combine(_folder, "music", piece + ".txt");

    void RecordPiece(CueSource cue)
    {
        var file = PieceFile(cue.Piece!);
        var lines = File.ReadLines(file).Select((line, index) => (index + 1, line));
        var recording = _studio.Value.RecordMusic(ScoreReader.Read(file, lines, cue.Order));
        var wave = new WaveData(VorbisWriter.Encode(recording.Sound, MusicQuality), recording.Sound.Frames, Streamed: true);
        _pieces[cue.Recording] = (wave, recording.LoopStart, recording.LoopEnd);
    }

    /// <summary>Short sounds lie one after the other in one wave, which costs one header and is decoded in one go.</summary>
    void RecordEffects(SheetSource sheet)
    {
        var sounds = sheet.Effects.AsParallel().AsOrdered()
            .Select(cue => _studio.Value.RecordEffect(ScoreReader.Read(sheet.File, cue.Lines))).ToArray();
        var all = new Stereo(sounds.Sum(sound => sound.Frames + Gap));
        var places = new List<(int Start, int End)>();
        var at = 0;
        foreach (var sound in sounds)
        {
            sound.Left.CopyTo(all.Left, at);
            sound.Right.CopyTo(all.Right, at);
            places.Add((at, at + sound.Frames));
            at += sound.Frames + Gap;
        }
        _effects[sheet] = (new WaveData(VorbisWriter.Encode(all, EffectQuality), all.Frames, Streamed: false), places);
    }

    void Write(SheetSource sheet, byte[] stamp, string path)
    {
        var waves = new List<WaveData>();
        var cues = new List<Cue>();
        var effects = 0;
        foreach (var cue in sheet.Cues)
            if (cue.Piece != null)
            {
                var (wave, loopStart, loopEnd) = _pieces[cue.Recording];
                var index = Add(wave with { Streamed = sheet.Streams });
                cues.Add(new Cue(cue.Name, index, 0, wave.Frames, loopStart, loopEnd, Loops: !cue.Once && loopStart > 0));
            }
            else
            {
                var (wave, places) = _effects[sheet];
                var (start, end) = places[effects++];
                cues.Add(new Cue(cue.Name, Add(wave), start, end, start, end, Loops: false));
            }

        // A file cut short by an interruption would pass for a finished one, so they get their names last.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SoundBank.Write(path + ".acb.new", sheet.Streams ? path + ".awb.new" : null, stamp, waves, cues);
        if (sheet.Streams)
            File.Move(path + ".awb.new", path + ".awb", true);
        File.Move(path + ".acb.new", path + ".acb", true);

        int Add(WaveData wave)
        {
            var index = waves.IndexOf(wave);
            if (index >= 0)
                return index;
            waves.Add(wave);
            return waves.Count - 1;
        }
    }
}
