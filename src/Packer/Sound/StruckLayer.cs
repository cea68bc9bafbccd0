/*
 * Builds one note as a sum of fading sine waves and adds it to a track that other notes share. The
 * constructor takes its settings out of the line of words, each with a value for when it is
 * absent. Play finds how long the note can last, has Ring add each audible partial to two rented
 * buffers, then shapes their sum with the onset and the damper while adding it to the track.
 * Random choices come from the note's seed, so the same note sounds the same each time.
 */
using System.Buffers;
using System.Numerics;

namespace K7.Packer.Sound;

/// <summary>
/// Whatever is struck or plucked and then rings: strings, bars, bells, wood. It is a set of partials that fade, the high
/// ones sooner. A hard stroke has more of the high ones.
/// </summary>
internal sealed class StruckLayer : Layer
{
    /// <summary>
    /// In hertz. It lies below 24000, half the sample rate, above which a partial would fold back
    /// as a false lower tone.
    /// </summary>
    private const double HighestPartial = 15000;

    /// <summary>
    /// When ratios are given, their number decides how many partials there are, and the partials
    /// and stretch settings have no effect.
    /// </summary>
    private readonly double[] _ratios, _levels;
    private readonly int _partials;
    private readonly double _level, _tilt, _at, _stretch, _ring, _damp, _pair, _damper, _soft, _wide, _fixedPitch;

    public StruckLayer(Words words)
    {
        _level = words.Number("level", 0);
        _partials = (int)words.Number("partials", 24);
        _tilt = words.Number("tilt", -6);
        _at = words.Number("at", 0);
        _stretch = words.Number("stretch", 0);
        _ring = words.Number("ring", 2);
        _damp = words.Number("damp", 0.5);
        _pair = words.Number("pair", 0);
        _damper = words.Number("damper", 0);
        _soft = words.Number("soft", 0.15);
        _wide = words.Number("wide", 0.25);
        _fixedPitch = words.Number("pitch", 0);
        _ratios = words.Numbers("ratios");
        _levels = words.Numbers("levels");
    }

    public override void Play(in Note note, Stereo track)
    {
        var lowest = _fixedPitch > 0 ? _fixedPitch : Note.ToHertz(note.Pitch);
        var start = ToFrames(note.Start);
        var stop = _damper <= 0 ? int.MaxValue : ToFrames(note.Length);
        var random = new Random(note.Seed);
        // Force counts squared: half the force gives a quarter of the amplitude, about 12 dB less.
        var gain = Stereo.FromDecibels(_level) * note.Force * note.Force * 0.35;
        var strings = _pair > 0 ? 2 : 1;
        var count = _ratios.Length > 0 ? _ratios.Length : _partials;

        var longest = 0;
        for (var n = 1; n <= count; n++)
            longest = Math.Max(longest, Length(n));
        longest = Math.Min(longest, track.Frames - start);
        // Without a damper, stop is the largest int, so this test also keeps the sum below from
        // overflowing.
        if (stop < longest)
            longest = Math.Min(longest, stop + ToFrames(_damper * 1.3));
        if (longest <= 0)
            return;
        // Ring writes whole vectors, so its last one may reach past the longest partial by almost
        // a vector.
        var size = longest + Vector<float>.Count;
        var left = ArrayPool<float>.Shared.Rent(size);
        var right = ArrayPool<float>.Shared.Rent(size);
        // Rented arrays still hold what their last user left, and Ring adds to what it finds.
        Array.Clear(left, 0, size);
        Array.Clear(right, 0, size);

        for (var n = 1; n <= count; n++)
        {
            var hertz = Hertz(n);
            // Skips rather than ends the loop, as given ratios may stand in any order.
            if (hertz > HighestPartial)
                continue;
            // At force 1 the exponent is 0 and nothing is lost. With soft 0.15 and force 0.5, a
            // partial at five times the lowest keeps exp(-0.3), about 0.74.
            var amplitude = gain * Amplitude(n) * Math.Exp(-_soft * (1 - note.Force) * (hertz / lowest - 1)) / strings;
            if (amplitude < 2e-6)
                continue;
            for (var s = 0; s < strings; s++)
            {
                // In cents: with pair 2, one string lies 0.8 to 1.2 below the pitch and the other
                // as much above, so that they beat slowly.
                var detune = strings == 1 ? 0 : (s - 0.5) * _pair * (0.8 + 0.4 * random.NextDouble());
                var pan = strings == 1 ? (random.NextDouble() - 0.5) * _wide : (s - 0.5) * _wide * 2;
                Ring(left, right, hertz * Math.Pow(2, detune / 1200), amplitude, RingTime(n), pan, Math.Min(Length(n), longest));
            }
        }

        var damper = Fall(_damper);
        var hold = 1.0;
        for (var i = 0; i < longest; i++)
        {
            if (i >= stop)
                hold *= damper;
            // A ramp over 24 frames, half a millisecond, keeps the start from clicking.
            var level = (float)hold * Math.Min(1, i / 24f);
            track.Left[start + i] += left[i] * level;
            track.Right[start + i] += right[i] * level;
        }
        ArrayPool<float>.Shared.Return(left);
        ArrayPool<float>.Shared.Return(right);

        // Stretch pushes high partials up: with 0.0001 the tenth lies at 10.05 times the lowest
        // instead of 10.
        double Hertz(int n) => _ratios.Length > 0
            ? lowest * _ratios[n - 1]
            : lowest * n * Math.Sqrt(1 + _stretch * n * n);

        double Amplitude(int n)
        {
            // Partials beyond the given levels follow the tilt, in decibels per octave: with -6
            // the fourth gets -12. Below, a partial with a node where the string is struck falls
            // silent, so at 0.5 takes out the even ones.
            var level = n <= _levels.Length ? _levels[n - 1] : _tilt * Math.Log2(n);
            return Stereo.FromDecibels(level) * (_at > 0 ? Math.Abs(Math.Sin(n * Math.PI * _at)) : 1);
        }

        // Low strings ring longer than high ones, and low partials longer than high ones.
        double RingTime(int n) =>
            _ring * Math.Pow(262 / lowest, 0.55) / (1 + _damp * (Hertz(n) / lowest - 1) * Math.Sqrt(lowest / 262));

        int Length(int n) => ToFrames(RingTime(n) * 1.35);
    }

    /// <summary>
    /// Adds one partial. Each lane of the vectors is one of eight frames in a row, and all turn on by eight frames at once.
    /// </summary>
    private static void Ring(float[] left, float[] right, double hertz, double amplitude, double ring, double pan, int frames)
    {
        // The processor decides the number of lanes, and nothing below relies on its being eight.
        var lanes = Vector<float>.Count;
        var turn = Math.Tau * hertz / Stereo.Rate;
        var fall = Fall(ring);
        Span<float> cosines = stackalloc float[lanes], sines = stackalloc float[lanes];
        for (var i = 0; i < lanes; i++)
        {
            cosines[i] = (float)(amplitude * Math.Pow(fall, i) * Math.Cos(turn * i));
            sines[i] = (float)(amplitude * Math.Pow(fall, i) * Math.Sin(turn * i));
        }
        var real = new Vector<float>(cosines);
        var imaginary = new Vector<float>(sines);
        var stepReal = new Vector<float>((float)(Math.Pow(fall, lanes) * Math.Cos(turn * lanes)));
        var stepImaginary = new Vector<float>((float)(Math.Pow(fall, lanes) * Math.Sin(turn * lanes)));
        // For a pan from -1 to 1 the squares of both gains add up to 2, so the power stays the
        // same wherever the partial lies.
        var gainLeft = new Vector<float>((float)Math.Sqrt(1 - pan));
        var gainRight = new Vector<float>((float)Math.Sqrt(1 + pan));
        for (var i = 0; i < frames; i += lanes)
        {
            (new Vector<float>(left, i) + imaginary * gainLeft).CopyTo(left, i);
            (new Vector<float>(right, i) + imaginary * gainRight).CopyTo(right, i);
            // A complex product that turns and fades at once. The old real part is still needed in
            // the next line, so the new one waits in next.
            var next = real * stepReal - imaginary * stepImaginary;
            imaginary = real * stepImaginary + imaginary * stepReal;
            real = next;
        }
    }
}
