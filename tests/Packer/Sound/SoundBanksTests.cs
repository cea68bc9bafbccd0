/*
 * Writes small scores, instruments and voices to a temporary folder, packs them, and plays the
 * resulting banks through a Mixer without any sound device. Build must come before Listen, which
 * opens the .acb and .awb files that Build left in the output. Listen returns plain samples at
 * 48000 a second, and the tests measure those by counting waves, comparing loudness or looking for
 * jumps. Other tests stay with the build's list of jobs and errors, or hand lines straight to
 * ScoreReader. One test reads the real content folder instead of the temporary one.
 */
using System.Runtime.CompilerServices;
using K7.Engine.Audio;
using K7.Packer.Packing;
using K7.Packer.Sound;
using K7.Packer.Text;

namespace K7.Packer.Tests.Sound;

/// <summary>Builds a sheet from a few lines of text and listens to it through the engine's mixer.</summary>
public sealed class SoundBanksTests : IDisposable
{
    private const string Instruments = """
        instrument beep
          struck  ratios 1  ring 0.5  damper 0.05

        instrument drone
          blown   levels 0 -12  attack 0.02
        """;

    /// <summary>
    /// At tempo 240 a beat lasts 0.25 s, so a bar of four is 1 s and section A is 3 s long. The
    /// times in the music test are built on that.
    /// </summary>
    private const string Piece = """
        tempo 240
        meter 4
        hall  0.4
        section A
        drone | a3 c4 e4 a4 | a3 c4 e4 a4 | g3 b3 d4 g4 |
        section end
        drone | a3 - - - |
        play [ A ] A:3 end
        """;

    private readonly string _folder = Directory.CreateTempSubdirectory("k7-sound").FullName;

    public SoundBanksTests()
    {
        Write("instruments.txt", Instruments);
        Write("music/round.txt", Piece);
        // At tempo 60 the a4 stands on the second beat, 1 s into the cue.
        Write("Sound001/Sound001_001_001.txt", "cue 1\ntempo 60\nhall 0\nbeep | . a4 . . |");
        Write("Sound003/Sound003_001_001.txt", "cue 1 music round\ncue 2 music round once");
    }

    public void Dispose() => Directory.Delete(_folder, true);

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "in/sound", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private string Output => Path.Combine(_folder, "out");

    private ContentPacker Build()
    {
        var packer = new ContentPacker(Output, new Shipping("*"));
        packer.Run(ContentJobs.List(new ContentFolder(Path.Combine(_folder, "in")), packer));
        return packer;
    }

    /// <summary>The left channel of a cue's first seconds.</summary>
    private float[] Listen(string sheetName, string cue, double seconds)
    {
        // The mixer works in blocks of 480 frames, 10 ms each, with left and right samples taking
        // turns. One block is rendered and one update made before the sheet is registered.
        using var mixer = new Mixer();
        var stereo = new float[480 * 2];
        mixer.Render(stereo);
        mixer.Update(0.01);
        var path = Path.Combine(Output, "builtin/Sound", sheetName[..8], sheetName);
        var sheet = mixer.Register(sheetName, path + ".acb", path + ".awb");

        // This listens faster than the decoder works: let it reach the end first, and keep what it has made. The last cue
        // of each sheet plays to the end of what the others use, too.
        var whole = sheet.Cues[^1];
        var last = sheet.Play(whole, new() { Start = sheet.LengthOf(whole) - 1 });
        last.Pause();
        // Rendering and updating must go on while waiting, and the short sleep leaves time for the
        // decoder.
        for (; last.State == PlaybackState.Preparing; Thread.Sleep(1))
        {
            mixer.Render(stereo);
            mixer.Update(0.01);
        }

        sheet.Play(cue);
        var heard = new float[(int)(seconds * 48000)];
        // A new block is rendered whenever the last is used up. Index i % 480 * 2 picks the left
        // sample of each pair.
        for (var i = 0; i < heard.Length; i++)
        {
            if (i % 480 == 0)
                mixer.Render(stereo);
            heard[i] = stereo[i % 480 * 2];
        }
        Assert.Null(mixer.LastError);
        return heard;
    }

    [Fact]
    public void A_note_sounds_when_and_as_high_as_it_is_written()
    {
        Build();
        var heard = Listen("Sound001_001_001", "1", 1.5);

        // If nothing is loud enough, the index is -1 and the range check on the next line fails.
        var start = Array.FindIndex(heard, sample => Math.Abs(sample) > 0.02);
        Assert.InRange(start / 48000.0, 0.99, 1.01);
        // Counts the rises through zero in 9600 samples, which is 0.2 s. An a4 of 440 Hz has 88 of
        // them, and one more or less is allowed for where the count begins.
        var waves = Enumerable.Range(start, 9600).Count(i => heard[i - 1] < 0 && heard[i] >= 0);
        Assert.InRange(waves, 87, 89);
    }

    [Fact]
    public void Music_goes_round_without_a_seam_or_on_to_its_end()
    {
        Build();

        // Three bars are 3 seconds. A jump at the turn would be far steeper than the tones themselves.
        var round = Listen("Sound003_001_001", "1", 14);
        Assert.InRange(Steepest(round), 0, 0.04);
        // Both windows are 3 s long and begin 6 s apart, which is two rounds of section A. They
        // hold the same stretch of music, so their loudness can be compared.
        var first = Loudness(round, 3.5, 6.5);
        Assert.InRange(Loudness(round, 9.5, 12.5) / first, 0.95, 1.05);

        var once = Listen("Sound003_001_001", "2", 14);
        Assert.InRange(Steepest(once), 0, 0.04);
        // The cue that plays once has to be wholly silent by 10 s, with the echo of the hall gone
        // too.
        Assert.Equal(0, Loudness(once, 10, 12));
    }

    private static float Steepest(float[] sound) =>
        Enumerable.Range(1, sound.Length - 1).Max(i => Math.Abs(sound[i] - sound[i - 1]));

    /// <summary>
    /// Gives the mean of the squared samples, not a level in decibels. Both times are in seconds
    /// and must lie within the sound.
    /// </summary>
    private static double Loudness(float[] sound, double from, double to) =>
        sound[(int)(from * 48000)..(int)(to * 48000)].Average(sample => (double)sample * sample);

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        Build();
        // The piece is a job of its own, and Sound003 is made again because it plays it. Sound001
        // has only its own beep and stays.
        Write("music/round.txt", Piece.Replace("g4", "b4"));
        Assert.Equal(["music round", "sound Sound003_001_001"], Build().Done.Order());

        // Only beep changes, and nobody plays the new kazoo. The piece uses drone, so neither it
        // nor Sound003 is made again, although all instruments share one file.
        Write("instruments.txt", Instruments.Replace("ring 0.5", "ring 0.6") + "\n\ninstrument kazoo\n  blown levels 0");
        Assert.Equal(["sound Sound001_001_001"], Build().Done);
    }

    [Fact]
    public void A_spoken_line_is_heard_beside_the_effects_of_its_sheet()
    {
        Write("voices.txt", "wick pitch 800 whistle 100 breath 0 range 0");
        Write("Sound001/Sound001_001_001.txt", "cue 1\nbeep | a4 |\ncue 2 says wick Ah.");
        Assert.Empty(Build().Errors);
        var heard = Listen("Sound001_001_001", "2", 1);

        // Looks at 0.1 s, from 0.05 s on. A whistle of pitch 800 rises through zero 80 times in
        // it, where the beep of cue 1 would do so only 44 times.
        Assert.InRange(Enumerable.Range(2400, 4800).Count(i => heard[i - 1] < 0 && heard[i] >= 0), 78, 82);
        Assert.Equal(0, Loudness(heard, 0.5, 1));
    }

    [Theory]
    [InlineData("beep | c5 c5 c5 c5 c5 |", "5 words don't fit")]
    [InlineData("beep | c |", "needs its octave")]
    [InlineData("beep | (c5 |", "bracket")]
    [InlineData("beep 3 c5", "expected bars")]
    [InlineData("chords | H |", "no chord")]
    [InlineData("tempo fast", "no number")]
    [InlineData("part a beep loud 3", "means nothing here")]
    [InlineData("play B", "no section B")]
    public void A_slip_of_the_pen_is_named_with_its_line(string line, string problem)
    {
        var error = Assert.Throws<ContentException>(() => ScoreReader.Read("piece.txt", [(1, "tempo 120"), (2, line)]));
        Assert.StartsWith("piece.txt(2): error: ", error.Message);
        Assert.Contains(problem, error.Message);
    }

    [Fact]
    public void A_mistake_in_a_sheet_stops_the_build_and_is_named()
    {
        Write("Sound001/Sound001_001_001.txt", "cue 1\nbeep | a4 |\ncue 2\nkazoo | a4 |");
        Assert.Contains("Sound001_001_001.txt(4): error: there is no instrument kazoo", Assert.Single(Build().Errors));
    }

    [Fact]
    public void A_mistake_in_a_piece_is_told_once_and_not_again_for_its_sheet()
    {
        Write("music/waltz.txt", "beep | a4 |\nplay B");
        Write("Sound001/Sound001_001_001.txt", "cue 1  music waltz");
        // The sheet can't be made without its piece either, yet Single allows just the piece's own
        // error.
        Assert.Contains("waltz.txt(2): error: there is no section B", Assert.Single(Build().Errors));
    }

    /// <summary>Reads all that is written in the content folder, which takes no time as long as nobody plays it.</summary>
    [Fact]
    public void Every_score_of_the_game_can_be_played()
    {
        var content = ContentFolder();
        var file = Path.Combine(content, "instruments.txt");
        var instruments = Instrument.ReadAll(file, File.ReadAllText(file));
        var sheets = Directory.EnumerateFiles(content, "Sound*.txt", SearchOption.AllDirectories).Select(SheetSource.Read);
        foreach (var sheet in sheets)
            foreach (var cue in sheet.Cues.Where(cue => cue.Says == null))
            {
                // For a cue with lines of its own this path means nothing, and it isn't opened
                // then.
                var piece = Path.Combine(content, "music", cue.Piece + ".txt");
                var lines = cue.Piece == null ? cue.Lines : File.ReadLines(piece).Select((line, i) => (i + 1, line));
                var score = ScoreReader.Read($"{sheet.Name} {cue.Name}", lines, cue.Order);
                Assert.All(score.Parts, part => Assert.Contains(part.Instrument, instruments));
                // At least one part must have notes, so a score that reads well but would be
                // silent fails too.
                Assert.Contains(new Performance(score).Notes, part => part.Value.Count > 0);
            }
    }

    /// <summary>
    /// The compiler fills in the path of this source file. Four steps up from it, the first taking
    /// off the file name, is the root that holds content/sound.
    /// </summary>
    private static string ContentFolder([CallerFilePath] string here = "") =>
        Path.GetFullPath(Path.Combine(here, "../../../../content/sound"));
}
