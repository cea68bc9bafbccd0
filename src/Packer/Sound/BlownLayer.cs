/*
 * Plays a sustained note by looping through wave tables that hold one period each. Play fetches a
 * mellow and a bright table for the note's pitch from a cache, which MakeTable fills by adding up
 * sine partials, shaped by Resonance if vowels are set. Each player then runs through both tables
 * at its own pitch, phase and place between the speakers, and is added to the track. Pitch, blend
 * and target loudness are renewed every 32 samples, while the loudness itself moves in a straight
 * line between those points.
 */
using System.Collections.Concurrent;

namespace K7.Packer.Sound;

/// <summary>
/// Whatever keeps sounding while it is driven: winds, bowed strings, reeds, voices. It reads one period of a wave again
/// and again, blended from a mellow and a bright form, with vibrato on longer notes and several players if wanted.
/// </summary>
internal sealed class BlownLayer : Layer
{
    private const int TableBits = 11;
    private const int TableSize = 1 << TableBits;

    private const int Stretch = 32;

    /// <summary>Centre and level (in dB) of three resonances of the mouth.</summary>
    private static readonly Dictionary<string, (double Hertz, double Level)[]> Vowels = new()
    {
        ["a"] = [(800, 0), (1250, -6), (2800, -18)],
        ["e"] = [(450, 0), (1900, -12), (2600, -18)],
        ["i"] = [(300, 0), (2300, -16), (3000, -20)],
        ["o"] = [(450, 0), (850, -8), (2700, -26)],
        ["u"] = [(330, 0), (700, -14), (2500, -34)],
        ["m"] = [(250, 0), (1100, -24), (2200, -34)],
    };

    private readonly double _level, _tilt, _bright, _attack, _release, _vibrato, _rate, _after, _spread, _wide;
    private readonly double _swell, _scoop, _fade;
    private readonly int _partials, _players;
    private readonly double[] _levels;
    private readonly string? _vowels;
    /// <summary>
    /// Filled on demand and kept as long as the layer. If two threads make the same table at once,
    /// one result is dropped, which does no harm because a table depends only on its key and the
    /// settings.
    /// </summary>
    private readonly ConcurrentDictionary<(int Pitch, int Form), float[]> _tables = new();

    public BlownLayer(Words words)
    {
        _level = words.Number("level", 0);
        _partials = (int)words.Number("partials", 32);
        _tilt = words.Number("tilt", -9);
        _levels = words.Numbers("levels");
        _bright = words.Number("bright", 2);
        _attack = words.Number("attack", 0.05);
        _release = words.Number("release", 0.09);
        _vibrato = words.Number("vibrato", 0);
        _rate = words.Number("rate", 5.2);
        _after = words.Number("after", 0.25);
        _players = (int)words.Number("players", 1);
        _spread = words.Number("spread", 8);
        _wide = words.Number("wide", 0.6);
        _swell = words.Number("swell", 0);
        _scoop = words.Number("scoop", 0);
        _fade = words.Number("fade", 0);
        _vowels = words.Text("vowels");
    }

    public override void Play(in Note note, Stereo track)
    {
        var start = ToFrames(note.Start);
        var frames = Math.Min(ToFrames(note.Length + _release * 1.4), track.Frames - start);
        // The higher end of a glide, rounded up, decides the table, so that its partials stay
        // below the limit in MakeTable all the way.
        var highest = (int)Math.Ceiling(Math.Max(note.Pitch, note.PitchAtEnd));
        var mellow = _tables.GetOrAdd((highest, 0), MakeTable);
        var bright = _tables.GetOrAdd((highest, 1), MakeTable);
        var random = new Random(note.Seed);
        // Dividing by the root of the player count keeps the power about the same, as players out
        // of step add up in power and not in amplitude.
        var gain = Stereo.FromDecibels(_level) * (0.15 + 0.85 * note.Force) * note.Force * 0.3 / Math.Sqrt(_players);

        for (var player = 0; player < _players; player++)
        {
            // From -1 to 1: three players stand at -1, 0 and 1.
            var place = _players == 1 ? 0 : 2.0 * player / (_players - 1) - 1;
            // In octaves: a spread of 8 cents puts the outer players 8 cents off. The random part,
            // at most about half a cent, keeps even a single player from being exact.
            var detune = place * _spread / 1200 + (random.NextDouble() - 0.5) * 0.0008;
            // They begin nearly together, so that the first moment isn't lost, and drift apart then. The middle leads.
            var phase = (uint)(random.NextDouble() * 0.3 * uint.MaxValue);
            // From three players on, the middle gets 1.25 and the edges 0.7.
            var share = gain * (_players < 3 ? 1 : 1.25 - 0.55 * Math.Abs(place));
            var wave = random.NextDouble() * Math.Tau;
            var rate = _rate * (0.95 + 0.1 * random.NextDouble());
            // The squares of both sides add up to 2 at any place, so the power stays even. "wide"
            // must not exceed 1, or an outer player would need the root of a negative number.
            var panLeft = (float)Math.Sqrt(1 - place * _wide);
            var panRight = (float)Math.Sqrt(1 + place * _wide);
            var level = 0f;

            // Pitch, colour and loudness change slowly: they are set once for a stretch.
            for (var begin = 0; begin < frames; begin += Stretch)
            {
                var length = Math.Min(Stretch, frames - begin);
                // The end of the stretch, because the loudness is to arrive there at the value
                // worked out below.
                var time = (double)(begin + length) / Stereo.Rate;
                var along = Math.Min(1, time / note.Length);
                // Vibrato sets in after "after" seconds and takes 0.4 s to reach its full depth,
                // so short notes stay plain.
                var depth = _vibrato * Math.Clamp((time - _after) / 0.4, 0, 1);
                var shake = Math.Sin(wave + time * rate * Math.Tau);
                var rise = 1 - Math.Exp(-time / (_attack * 0.9));
                var arch = Math.Sin(Math.PI * along);

                // In semitones. The glide starts and ends gently: after a quarter of the note it
                // has covered 16 percent. Vibrato is in cents, hence the 100, and the scoop starts
                // the note that many semitones too low and fades within about a tenth of a second.
                var pitch = note.Pitch + (note.PitchAtEnd - note.Pitch) * along * along * (3 - 2 * along)
                    + detune * 12 + depth * shake / 100 - _scoop * Math.Exp(-time / 0.03);
                // A whole period is the full range of a uint, so the phase wraps around by
                // overflow and needs no check.
                var step = (uint)(Note.ToHertz(pitch) / Stereo.Rate * uint.MaxValue);
                // With vowels the two tables are the first and second vowel, and the blend moves
                // from one to the other in 0.14 s. Otherwise force, swell and vibrato brighten the
                // sound.
                var blend = (float)(_vowels != null
                    ? Math.Min(1, time / 0.14)
                    : Math.Clamp(note.Force * rise + _swell * 0.3 * arch + depth * shake * 0.006, 0, 1));
                // Since exp(-6.9) is about 0.001, the sound is 60 dB down once the release has
                // passed after the note's end.
                var next = share * rise * (1 + _swell * 0.5 * (arch - 0.5) + depth * shake * 0.004)
                    * Math.Exp(-6.9 * Math.Max(0, time - note.Length) / _release);
                if (_fade > 0)
                    next *= Math.Exp(-6.9 * time / _fade);
                // Starts from the level reached so far, so there is no jump between stretches that
                // would click.
                var slope = ((float)next - level) / length;

                var left = track.Left.AsSpan(start + begin, length);
                var right = track.Right.AsSpan(start + begin, length);
                for (var i = 0; i < left.Length; i++)
                {
                    phase += step;
                    // The top 11 bits pick the table entry and the other 21 the point between it
                    // and the next.
                    var index = (int)(phase >> (32 - TableBits));
                    var between = (phase << TableBits) * (1f / uint.MaxValue);
                    var dull = mellow[index] + (mellow[index + 1] - mellow[index]) * between;
                    var clear = bright[index] + (bright[index + 1] - bright[index]) * between;
                    level += slope;
                    var sample = (dull + (clear - dull) * blend) * level;
                    left[i] += sample * panLeft;
                    right[i] += sample * panRight;
                }
            }
        }
    }

    /// <summary>One period and its first sample again, of the same loudness whatever its partials.</summary>
    private float[] MakeTable((int Pitch, int Form) key)
    {
        var hertz = Note.ToHertz(key.Pitch);
        var table = new float[TableSize + 1];
        double power = 0;
        // Partials above 14000 Hz are left out, as those beyond half the sample rate would fold
        // back as false tones. At 440 Hz that leaves 31, and a very high note still has one.
        var count = Math.Max(1, Math.Min(_partials, (int)(14000 / hertz)));
        for (var n = 1; n <= count; n++)
        {
            // Given levels come first; after them the level changes by the tilt per octave. With
            // four levels and a tilt of -9, partial 8 is 9 dB below partial 4.
            var level = n <= _levels.Length ? _levels[n - 1]
                : _levels.Length > 0 ? _levels[^1] + _tilt * Math.Log2((double)n / _levels.Length)
                : _tilt * Math.Log2(n);
            // Form 0 lowers and form 1 raises the upper partials by "bright" dB per octave. With
            // vowels the form picks the letter instead, and a single letter serves both; each must
            // be a key of Vowels.
            level += _vowels != null
                ? Resonance(_vowels[Math.Min(key.Form, _vowels.Length - 1)].ToString(), hertz * n)
                : (key.Form - 0.5) * _bright * Math.Log2(n) * 2;
            var amplitude = Math.Pow(10, level / 20);
            power += amplitude * amplitude;
            // Staggers the partials, which would otherwise peak together and make a spiky wave.
            // Both forms get the same shifts, so blending them doesn't cancel partials.
            var shift = n * n * 0.37;
            for (var i = 0; i < TableSize; i++)
                table[i] += (float)(amplitude * Math.Sin(Math.Tau * n * i / TableSize + shift));
        }
        var scale = (float)(1 / Math.Sqrt(power));
        for (var i = 0; i < TableSize; i++)
            table[i] *= scale;
        // Lets Play read one past the last index without a check.
        table[TableSize] = table[0];
        return table;
    }

    /// <summary>
    /// The level in dB that the mouth gives a frequency, summed over its resonances. Higher ones
    /// are broader: 118 Hz at a centre of 800.
    /// </summary>
    private static double Resonance(string vowel, double hertz)
    {
        double sum = 0;
        foreach (var (centre, level) in Vowels[vowel])
        {
            var width = 70 + centre * 0.06;
            var off = (hertz - centre) / width;
            sum += Math.Pow(10, level / 20) / Math.Sqrt(1 + off * off);
        }
        // The small addend sets a floor at -80 dB and keeps the logarithm finite.
        return 20 * Math.Log10(sum + 1e-4);
    }
}
