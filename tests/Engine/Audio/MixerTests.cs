/*
 * Plays the cues of a small sheet written to a temporary folder and compares state and position
 * frame by frame. Step passes one frame: with a device it first renders 750 frames of samples,
 * then it updates the mixer, whose clock alone moves the cues when nothing is rendered. Open
 * writes the sheet and registers it, and Log plays one cue under a script of actions, so that the
 * heard and the unheard run can be compared. The other tests cover priorities, missing or damaged
 * files and allocations.
 */
using K7.Engine.Audio;

namespace K7.Engine.Tests.Audio;

/// <summary>
/// Runs cues through the mixer, with samples drawn as a sound device would and without. The sheet's sounds are no real
/// recordings, so all is silence, of the right length.
/// </summary>
public sealed class MixerTests : IDisposable
{
    /// <summary>A frame of the game: 750 of the mixer's frames, so that no rounding blurs the comparison.</summary>
    private const double Frame = 1 / 64.0;

    private readonly string _folder = Directory.CreateTempSubdirectory("k7-sound").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    private string BankFile => Path.Combine(_folder, "test.acb");

    private string StreamFile => Path.Combine(_folder, "test.awb");

    /// <summary>"jingle" lasts 250 ms; "theme" begins with 250 ms, loops over 500 ms and has an ending of 250 ms.</summary>
    private void WriteSheet()
    {
        var noise = new byte[100];
        // The jingle's sound lies in the bank, the theme's in the stream file, so a missing stream
        // file silences only the theme. Cue lengths count 48000 frames to the second.
        SoundBank.Write(
            BankFile, StreamFile, new byte[SoundBank.StampSize],
            [new WaveData(noise, 12000, false), new WaveData(noise, 48000, true)],
            [new Cue("jingle", 0, 0, 12000, 0, 12000, false), new Cue("theme", 1, 0, 48000, 12000, 36000, true)]);
    }

    private static void Step(Mixer mixer, bool heard, int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            if (heard)
                mixer.Render(new float[750 * 2]);
            mixer.Update(Frame);
        }
    }

    /// <summary>A mixer with the sheet, whose device, if any, is already drawing.</summary>
    private (Mixer, CueSheet) Open(bool heard)
    {
        WriteSheet();
        var mixer = new Mixer();
        Step(mixer, heard);
        return (mixer, mixer.Register("Test", BankFile, StreamFile));
    }

    /// <summary>
    /// A frame is 15.625 ms. The jingle of 250 ms is over in frame 16, so 15 are alive and the last
    /// position is 234. A loop's position doesn't wrap: 100 frames give 1562. Held from frame 10 to
    /// 40, the jingle lives 30 frames longer. A fade of 500 ms takes 32 frames, so a stop after
    /// frame 10 leaves 41 alive, and a second stop doesn't begin the fade anew. A paused cue that
    /// is stopped ends without fading, at 156.
    /// </summary>
    public static readonly TheoryData<string, PlaySettings, string, int, long> Plays = new()
    {
        { "jingle", new(), "", 15, 234 },
        { "jingle", new() { Start = 200 }, "", 3, 246 },
        { "jingle", new() { Start = 250 }, "", 0, -1 },
        { "jingle", new() { Loop = true }, "", 100, 1562 },
        { "jingle", new(), "10:hold 40:release", 45, 234 },
        { "theme", new() { Start = 5000 }, "", 100, 6562 },
        { "theme", new() { FadeIn = 100, FadeOut = 500 }, "10:stop", 41, 640 },
        { "theme", new() { FadeOut = 500 }, "10:stop 20:stop", 41, 640 },
        { "theme", new() { FadeOut = 500 }, "10:cut", 10, 156 },
        { "theme", new() { FadeOut = 500 }, "10:pause 40:resume", 100, 1093 },
        { "theme", new() { FadeOut = 500 }, "10:pause 40:stop", 40, 156 },
        { "nothing", new(), "", 0, -1 },
    };

    /// <summary>Expected are the frames, out of 100, in which the cue is alive, and its last position in milliseconds.</summary>
    [Theory, MemberData(nameof(Plays))]
    public void A_cue_runs_the_same_heard_and_unheard(string cue, PlaySettings settings, string script, int alive, long last)
    {
        var unheard = Log(cue, settings, script, heard: false);
        var living = unheard.Where(entry => entry.State == PlaybackState.Playing).ToArray();
        Assert.Equal((alive, last), (living.Length, living.Length == 0 ? -1 : living[^1].Position));
        // The whole logs must agree, the frames after the end included.
        Assert.Equal(unheard, Log(cue, settings, script, heard: true));
    }

    private List<(long Position, PlaybackState State)> Log(string cue, PlaySettings settings, string script, bool heard)
    {
        var (mixer, sheet) = Open(heard);
        // The mixer is disposed before Log returns, so the next run can write the same files anew.
        using var _ = mixer;
        if (heard)
        {
            // The first play of a sound has to wait for the decoder.
            var first = sheet.Play(cue);
            // The wait passes frames too, since the state is only seen to change while the mixer
            // is being stepped; the sleep leaves time to the decoder.
            for (; first.State == PlaybackState.Preparing; Thread.Sleep(1))
                Step(mixer, heard);
        }
        var log = new List<(long, PlaybackState)>();
        var playback = sheet.Play(cue, settings);
        for (var frame = 1; frame <= 100; frame++)
        {
            Step(mixer, heard);
            // The entry is made before the frame's actions, so "10:cut" still leaves frame 10
            // alive and shows from frame 11 on.
            log.Add((playback.Position, playback.State));
            // The colon belongs to the comparison: without it frame 1 would also set off
            // "10:stop".
            foreach (var action in script.Split(' ').Where(action => action.StartsWith($"{frame}:")))
                switch (action.Split(':')[1])
                {
                    case "stop":
                        playback.Stop();
                        break;
                    case "cut":
                        playback.Stop(atOnce: true);
                        break;
                    case "pause":
                        sheet.Pause();
                        break;
                    case "resume":
                        sheet.Resume();
                        break;
                    case "hold":
                        mixer.Paused = true;
                        break;
                    case "release":
                        mixer.Paused = false;
                        break;
                }
        }
        return log;
    }

    [Fact]
    public void A_removed_sheet_takes_its_sounds_along()
    {
        var (mixer, sheet) = Open(heard: false);
        using var _ = mixer;
        var playback = sheet.Play("theme");

        mixer.Unregister("Test");

        Assert.Equal((PlaybackState.Removed, -1), (playback.State, playback.Position));
        Assert.Null(mixer.Find("Test"));
    }

    [Fact]
    public void The_clock_takes_over_when_the_device_falls_silent()
    {
        var (mixer, sheet) = Open(heard: true);
        using var _ = mixer;
        var playback = sheet.Play("jingle");

        // 40 frames are 625 ms, enough for the jingle of 250 ms to end by the clock alone.
        Step(mixer, heard: false, 40);

        Assert.Equal(PlaybackState.Removed, playback.State);
    }

    [Fact]
    public void A_full_mixer_gives_way_to_what_matters_more()
    {
        var (mixer, sheet) = Open(heard: false);
        using var _ = mixer;
        var music = sheet.Play("theme", new() { Priority = 50 });
        // A single step is far shorter than a jingle, so whatever is removed here was displaced.
        // Among equals the newest wins: the first of the hundred goes and the last plays. The
        // trifle ranks below them all and finds no place, while the theme ranks above and stays.
        var steps = Enumerable.Range(0, 100).Select(_ => sheet.Play("jingle", new() { Priority = 0 })).ToArray();
        var trifle = sheet.Play("jingle", new() { Priority = -10 });
        Step(mixer, heard: false);

        Assert.Equal(PlaybackState.Playing, music.State);
        Assert.Equal(PlaybackState.Removed, steps[0].State);
        Assert.Equal(PlaybackState.Playing, steps[^1].State);
        Assert.Equal(PlaybackState.Removed, trifle.State);
    }

    [Fact]
    public void Missing_files_give_silence_that_ends()
    {
        WriteSheet();
        using var mixer = new Mixer();
        var none = mixer.Register("None", Path.Combine(_folder, "none.acb"), null);
        Assert.Empty(none.Cues);
        Assert.Contains("None", mixer.LastError);

        var half = mixer.Register("Half", BankFile, Path.Combine(_folder, "none.awb"));
        var playback = half.Play("theme", new() { Start = 900, FadeOut = 50 });
        Step(mixer, heard: true, 5);
        playback.Stop();
        // The state may change only some time after the stop; the limit of 1000 turns endless
        // waiting into a failure.
        for (var i = 0; i < 1000 && playback.State != PlaybackState.Removed; i++, Thread.Sleep(1))
            Step(mixer, heard: true);
        Assert.Equal(PlaybackState.Removed, playback.State);
        Assert.Contains("missing", mixer.LastError);
    }

    /// <summary>Cuts the bank file short at every length and breaks every one of its bytes in turn.</summary>
    [Fact]
    public void A_damaged_bank_never_throws_nor_hangs()
    {
        WriteSheet();
        var sound = File.ReadAllBytes(BankFile);
        using var mixer = new Mixer();
        // For each position i two files are tried: the first i bytes alone, which is an empty file
        // for 0, and the whole with byte i inverted. There is nothing to assert, as an exception
        // fails the test by itself.
        for (var i = 0; i < sound.Length; i++)
            foreach (var damaged in (byte[][])[sound[..i], [.. sound[..i], (byte)~sound[i], .. sound[(i + 1)..]]])
            {
                File.WriteAllBytes(BankFile, damaged);
                var sheet = mixer.Register("Test", BankFile, StreamFile);
                foreach (var cue in sheet.Cues)
                    sheet.Play(cue, new() { Start = 100 });
                // Ten seconds at once take the cues well past the sheet's usual lengths;
                // unregistering then clears the name for the next file.
                mixer.Update(10);
                mixer.Unregister("Test");
            }
    }

    [Fact]
    public void Playing_on_allocates_nothing()
    {
        var (mixer, sheet) = Open(heard: true);
        using var _ = mixer;
        var playback = sheet.Play("theme", new() { FadeIn = 100 });
        for (; playback.State == PlaybackState.Preparing; Thread.Sleep(1))
            Step(mixer, heard: true);
        // The buffer is made and the decoder waited for outside the measured part. The 1000 frames
        // inside are about 15.6 s, so the theme's loop of 500 ms comes round some thirty times.
        var samples = new float[750 * 2];

        Assert.Equal(0, Steady.Allocations(() =>
        {
            for (var i = 0; i < 1000; i++)
            {
                mixer.Render(samples);
                mixer.Update(Frame);
            }
        }));
    }
}
