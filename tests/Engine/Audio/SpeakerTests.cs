/*
 * Plays a short synthetic sound through a Speaker and SDL's disk driver, which writes the samples
 * into a file, and once with no device at all. The mixer must bring the cue to its end in each
 * case. When the device comes later, its folder is missing as the speaker opens and is created
 * only afterwards.
 */
using System.Runtime.InteropServices;
using K7.Engine.Audio;
using static SDL.SDL3;

namespace K7.Engine.Tests.Audio;

/// <summary>The way to the sound device, with one that writes into a file. It takes turns with the windows.</summary>
[Collection("Window")]
public sealed class SpeakerTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("k7-speaker").FullName;
    private readonly Mixer _mixer = new();

    public void Dispose()
    {
        _mixer.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("disk", true)]
    [InlineData("disk", true, true)]
    [InlineData("none", false)]
    public void A_line_plays_to_its_end_with_and_without_a_device(string driver, bool isHeard, bool comesLater = false)
    {
        var (bank, device) = (Path.Combine(_folder, "bank"), Path.Combine(_folder, "device"));
        var heard = Path.Combine(device, "heard");
        if (!comesLater)
            Directory.CreateDirectory(device);
        var ah = new Murmur(new Timbre(200, 110, 50, 0, 0, 0, 0), [new Syllable(Onset.Open, Vowel.A, 30, 0, 0, 0, 100)]);
        SoundBank.Write(bank, null, new byte[SoundBank.StampSize], [new WaveData(ah.ToBytes(), ah.Frames, false)],
            [new Cue("ah", 0, 0, ah.Frames, 0, ah.Frames, false)]);
        // The hints belong to the whole process and must be set before Speaker.Open, which chooses
        // the device by them.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, driver);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, heard);

        using (var speaker = Speaker.Open(_mixer))
        {
            Assert.Equal(isHeard, speaker is not null);
            if (comesLater)
            {
                Directory.CreateDirectory(device);
                var hasCome = () => new FileInfo(heard) is { Exists: true, Length: > 0 };
                Assert.True(SpinWait.SpinUntil(hasCome, TimeSpan.FromSeconds(10)));
                _mixer.Update(0.001);
            }
            var playback = _mixer.Register("lines", bank, null).Play("ah");
            // The updates add up to 2 s at most, which has to be enough without a device; the
            // sleeps give a device up to 10 s to draw.
            for (var frame = 0; frame < 2000 && playback.State != PlaybackState.Removed; frame++, Thread.Sleep(5))
                _mixer.Update(0.001);
            Assert.Equal(PlaybackState.Removed, playback.State);
        }

        // Read only after the speaker is disposed. A peak from 0.1 to 0.5 shows sound that is
        // neither silent nor at full scale.
        if (isHeard)
            Assert.InRange(MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(heard)).ToArray().Max(), 0.1, 0.5);
    }
}
