using System.Numerics;

namespace K7.Engine.Audio;

/// <summary>
/// Turns a <see cref="Murmur"/> into samples. The voice is a row of overtones, each as strong as the shape of the mouth lets
/// it be, with a little breath. Shape, pitch and level only ever glide, so nothing clicks, and all vowels are equally loud.
/// </summary>
public sealed class Mouth
{
    /// <summary>Frames for which one shape is worked out: 5 ms.</summary>
    private const int Step = Murmur.Tick / 2;

    /// <summary>No overtone lies above this many Hz; up there a voice would only buzz.</summary>
    private const float Top = 4600;

    /// <summary>The root mean square of a plain vowel, which makes a line some -16 LUFS.</summary>
    private const float Loudness = 0.16f;

    private const int MaxOvertones = 64;

    /// <summary>The three resonances of a mouth in Hz, and how far it is open; by <see cref="Vowel"/>.</summary>
    private static readonly Vector4[] Shapes =
    [
        new(700, 1200, 2550, 1), new(500, 1750, 2500, 1), new(330, 2100, 2800, 0.9f), new(490, 880, 2500, 1),
        new(340, 850, 2300, 0.8f), new(520, 1350, 2450, 0.85f), new(250, 1100, 2300, 0.1f),
    ];

    private readonly Timbre _timbre;
    private readonly Syllable[] _syllables;
    private readonly float[] _strengths = new float[MaxOvertones], _wanted = new float[MaxOvertones], _samples = new float[Step];
    private int _syllable, _stepInSyllable, _steps, _framesLeft, _read = Step;
    private Vector4 _shape;
    private float _semitones, _voiced, _hiss, _waver, _breathLevel, _hissLevel;
    private double _phase;
    private Band _breathBand, _hissBand;
    private uint _dice = 0x9e3779b9;

    public Mouth(Murmur murmur)
    {
        (_timbre, _syllables, _framesLeft) = (murmur.Timbre, murmur.Syllables, murmur.Frames);
        if (_syllables is [var first, ..])
            (_shape, _semitones) = (Shapes[(int)first.Vowel], first.From / 4f);
    }

    /// <summary>Fills in the next samples, left and right in turn, and tells how many there were.</summary>
    public int Read(Span<float> stereo)
    {
        var frames = Math.Min(stereo.Length / 2, _framesLeft);
        for (var i = 0; i < frames; i++)
        {
            if (_read == Step)
            {
                Move();
                Sound();
                _read = 0;
            }
            stereo[2 * i] = stereo[2 * i + 1] = _samples[_read++];
        }
        _framesLeft -= frames;
        return frames * 2;
    }

    /// <summary>Brings mouth, pitch and levels one step nearer to what the present syllable asks for.</summary>
    private void Move()
    {
        var (voiced, hiss) = (0f, 0f);
        if (_syllable < _syllables.Length)
        {
            var syllable = _syllables[_syllable];
            var (at, length) = (_stepInSyllable, syllable.Length * 2);
            if (at < length)
                (voiced, hiss) = Follow(syllable, at, length);
            if (++_stepInSyllable >= length + syllable.Rest * 2)
                (_syllable, _stepInSyllable) = (_syllable + 1, 0);
        }
        _voiced += (voiced - _voiced) * 0.32f;
        _hiss += (hiss - _hiss) * 0.35f;
        _waver += (Noise() - _waver) * 0.2f;
        _steps++;
    }

    private (float Voiced, float Hiss) Follow(Syllable syllable, int at, int length)
    {
        var level = syllable.Level / 100f;
        var onset = Math.Min(length / 3, syllable.Onset switch { Onset.Open => 0, Onset.Stop => 6, _ => 9 });
        var along = Math.Max(0, (float)(at - onset) / (length - onset));
        var shape = at >= onset ? syllable.Vowel : syllable.Onset switch
        {
            Onset.Hum => Vowel.M,
            Onset.Glide => Vowel.U,
            _ => Vowel.Uh,
        };
        _shape += (Shapes[(int)shape] - _shape) * 0.24f;
        _semitones += (float.Lerp(syllable.From, syllable.To, along * along * (3 - 2 * along)) / 4 - _semitones) * 0.25f;
        if (at < onset)
            return syllable.Onset switch
            {
                Onset.Stop => (0, 0),
                Onset.Hiss => (0, level),
                _ => (0.45f * level, 0),
            };
        // It sinks towards the next syllable, and nearly to nothing before a rest.
        var sinks = syllable.Rest > 0 || _syllable == _syllables.Length - 1 ? 0.85f : 0.6f;
        return (level * (1 - sinks * along * along * along), 0);
    }

    /// <summary>Makes the samples of one step.</summary>
    private void Sound()
    {
        var (rough, whistle) = (_timbre.Rough / 100f, _timbre.Whistle / 100f);
        var tremor = MathF.Sin(_steps * Step * MathF.Tau * 5.6f / Mixer.Rate) * (0.08f + _timbre.Tremor * 0.006f);
        var pitch = Math.Max(50, _timbre.Pitch * MathF.Pow(2, (_semitones + tremor + _waver * (0.25f + rough)) / 12));
        var count = Weigh(pitch, whistle);
        var breath = _voiced * Loudness * (0.015f + _timbre.Breath * 0.0035f) * _shape.W;
        var hiss = _hiss * Loudness * 0.12f * (1 - whistle);
        _breathBand.Tune(float.Lerp(_shape.Y * _timbre.Mouth / 100, pitch * 2, whistle));
        _hissBand.Tune(33f * _timbre.Mouth);

        for (var i = 0; i < Step; i++)
        {
            var along = (i + 1f) / Step;
            _phase = (_phase + Math.Tau * pitch / Mixer.Rate) % (2 * Math.Tau);
            // Each overtone follows from the two below it.
            var (sine, cosine) = Math.SinCos(_phase);
            var (below, tone) = (0.0, 0.0);
            for (var k = 0; k < count; k++)
            {
                tone += sine * (_strengths[k] + (_wanted[k] - _strengths[k]) * along);
                (below, sine) = (sine, 2 * cosine * sine - below);
            }
            // In a rough voice every other wave is the stronger one.
            if (rough > 0)
                tone *= 1 + 0.3 * rough * Math.Sin(_phase / 2);
            _samples[i] = (float)tone
                + _breathBand.Pass(Noise()) * float.Lerp(_breathLevel, breath, along) * (1 + 0.5f * (float)cosine)
                + _hissBand.Pass(Noise()) * float.Lerp(_hissLevel, hiss, along);
        }
        _wanted.CopyTo(_strengths, 0);
        (_breathLevel, _hissLevel) = (breath, hiss);
    }

    /// <summary>Works out how strong each overtone is to be, and tells how many of them sound.</summary>
    private int Weigh(float pitch, float whistle)
    {
        var (count, power) = (0, 1e-9f);
        var tilt = 1.45f - _timbre.Ring * 0.008f + 3 * whistle;
        for (var k = 0; k < MaxOvertones; k++)
        {
            var frequency = pitch * (k + 1);
            _wanted[k] = 0;
            if (frequency < Top || _strengths[k] > 0)
                count = k + 1;
            if (frequency >= Top)
                continue;
            var place = frequency * 100 / Math.Max(_timbre.Mouth, (byte)50);
            var passed = 0.25f * Peak(place, 0, 300) + Peak(place, _shape.X, 110)
                + _shape.W * (0.9f * Peak(place, _shape.Y, 130) + 0.5f * Peak(place, _shape.Z, 190));
            _wanted[k] = float.Lerp(passed, 1, whistle) * MathF.Pow(k + 1, -tilt) * Math.Min(1, (Top - frequency) / 1200);
            power += _wanted[k] * _wanted[k] / 2;
        }
        // The ear takes a pure high tone for louder than it is.
        var gain = _voiced * Loudness * (1 - 0.25f * whistle) / MathF.Sqrt(power);
        for (var k = 0; k < count; k++)
            _wanted[k] *= gain;
        return count;
    }

    private static float Peak(float frequency, float middle, float width) => 1 / (1 + MathF.Pow((frequency - middle) / width, 2));

    /// <summary>From -1 to 1, and the same at every play.</summary>
    private float Noise() => (int)(_dice = _dice * 1664525 + 1013904223) / (float)int.MaxValue;

    /// <summary>Lets the noise around one pitch through, at about a root mean square of 1.</summary>
    private struct Band
    {
        private float _turn, _gain, _low, _band, _soft;

        public void Tune(float frequency)
        {
            _turn = 2 * MathF.Sin(MathF.PI * Math.Clamp(frequency, 200, 5000) / Mixer.Rate);
            _gain = 1.8f / MathF.Sqrt(_turn);
        }

        public float Pass(float noise)
        {
            _low += _turn * _band;
            _band += _turn * (noise - _low - 0.5f * _band);
            _soft += (_band - _soft) * _turn * 0.7f;
            return _soft * _gain;
        }
    }
}
