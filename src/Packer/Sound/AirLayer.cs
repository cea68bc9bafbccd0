/*
 * Plays a note as filtered noise that is added to a stereo track. The constructor reads the
 * settings once, and Play keeps its state in locals, so notes don't influence each other. For
 * every sample, fresh noise passes a band filter per side and is then scaled by the envelope and
 * the specks. The random numbers are seeded by the note, so the same note gives the same noise.
 */
namespace K7.Packer.Sound;

/// <summary>
/// Noise through a band that may move: breath, brushes, whooshes, the knock of a hammer. "grain" breaks it up into
/// that many specks a second, as of sand, sparks or confetti.
/// </summary>
internal sealed class AirLayer : Layer
{
    private readonly double _level, _pass, _to, _width, _attack, _decay, _over, _grain, _wide;
    private readonly bool _held, _follows;

    public AirLayer(Words words)
    {
        _level = words.Number("level", 0);
        _pass = words.Number("pass", 1000);
        // Without "to" the band stays where "pass" puts it.
        _to = words.Number("to", _pass);
        _over = words.Number("over", 0);
        _width = words.Number("width", 1);
        _attack = words.Number("attack", 0.001);
        _decay = words.Number("decay", 0.1);
        _grain = words.Number("grain", 0);
        _wide = words.Number("wide", 0.3);
        _held = words.Flag("held");
        _follows = words.Flag("follows");
    }

    public override void Play(in Note note, Stereo track)
    {
        var start = ToFrames(note.Start);
        // A held sound lasts as long as its note; any other, such as a knock, starts to fall as
        // soon as its attack is over.
        var held = _held ? ToFrames(note.Length) : ToFrames(_attack);
        // Cut off at the end of the track. A note that starts behind it gives a negative count,
        // and the loop doesn't run.
        var frames = Math.Min(held + ToFrames(_decay * 1.4), track.Frames - start);
        var random = new Random(note.Seed);
        var gain = Stereo.FromDecibels(_level) * note.Force * note.Force * 2.5;
        var fall = Fall(_decay);
        var over = _over > 0 ? _over : note.Length;
        double lowLeft = 0, bandLeft = 0, lowRight = 0, bandRight = 0, level = 0, coefficient = 0, loudness = 1, speck = 1;
        for (var i = 0; i < frames; i++)
        {
            // The band moves slowly, so the costly tangent and powers are worked out only every 32
            // samples.
            if (i % 32 == 0)
            {
                var time = (double)i / Stereo.Rate;
                var along = Math.Clamp(time / over, 0, 1);
                // When following the note, "pass" and "to" are multiples of its pitch instead of
                // hertz: a pass of 2 on 440 Hz centres at 880 Hz.
                var unit = _follows ? Note.ToHertz(note.Pitch + (note.PitchAtEnd - note.Pitch) * along) : 1;
                // Glides by equal ratios, as the ear hears pitch: from 500 to 2000 it is at 1000
                // halfway.
                var centre = Math.Clamp(unit * _pass * Math.Pow(_to / _pass, along), 20, 15000);
                coefficient = Math.Tan(Math.PI * centre / Stereo.Rate);
                loudness = Math.Sqrt(_width * 800 / centre) * 3;
            }
            level = i < held
                ? Math.Min(1, level + 1 / (_attack * Stereo.Rate + 1))
                : level * fall;
            // A speck starts at 0.5 to 1.5 and halves about every 86 samples. Without grain it
            // stays at 1.
            if (_grain > 0)
                speck = random.NextDouble() < _grain / Stereo.Rate ? 0.5 + random.NextDouble() : speck * 0.992;
            // Both sides share this noise and add some of their own; the larger "wide", the less
            // they agree. At 0 the sound is mono.
            var common = random.NextDouble() - 0.5;
            var left = Filter(common + (random.NextDouble() - 0.5) * _wide, ref lowLeft, ref bandLeft);
            var right = Filter(common + (random.NextDouble() - 0.5) * _wide, ref lowRight, ref bandRight);
            track.Left[start + i] += (float)(left * gain * level * speck);
            track.Right[start + i] += (float)(right * gain * level * speck);
        }

        // A state variable filter, of which the band is heard: as loud for narrow bands as for wide ones.
        double Filter(double input, ref double low, ref double band)
        {
            var high = (input - low - (_width + coefficient) * band) / (1 + coefficient * (_width + coefficient));
            var middle = coefficient * high + band;
            band = coefficient * high + middle;
            var bottom = coefficient * middle + low;
            low = coefficient * middle + bottom;
            return middle * loudness;
        }
    }
}
