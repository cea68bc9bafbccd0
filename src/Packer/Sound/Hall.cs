using System.Runtime.Intrinsics;

namespace K7.Packer.Sound;

/// <summary>
/// The room that the players share. Eight delays feed each other, each loses its high tones sooner than its low ones, and
/// their lengths breathe a little, so that no tone of the room itself is heard.
/// </summary>
internal sealed class Hall(double seconds)
{
    private static readonly int[] Lengths = [1553, 1777, 2039, 2297, 2617, 2903, 3251, 3557];
    private static readonly int[] Diffusers = [241, 389, 563, 797];

    private const int PreDelay = 900;

    /// <summary>The echo falls by 60 dB in the hall's time; after this many times it no longer counts.</summary>
    private const double Silent = 1.6;

    /// <summary>More frames than the longest delay; a power of two, so that a mask finds the place of a frame.</summary>
    private const int Kept = 8192;

    /// <summary>What the two ears hear of each delay.</summary>
    private static readonly Vector256<float> ToLeft = Vector256.Create(1, 0.3f, -1, 0, 1, -0.3f, -1, 0),
        ToRight = Vector256.Create(0.3f, 1, 0, -1, -0.3f, 1, 0, -1);

    /// <summary>Adds the echo of <paramref name="send"/> to <paramref name="mix"/>.</summary>
    public void Play(Stereo send, Stereo mix)
    {
        if (seconds <= 0)
            return;
        var scale = Math.Clamp(0.6 + seconds * 0.25, 0.5, 1.4);
        var lengths = Array.ConvertAll(Lengths, length => (int)(length * scale) + 64);
        var feedback = Vector256.Create<float>(
            Array.ConvertAll(Lengths, length => (float)Math.Pow(10, -3 * length * scale / Stereo.Rate / seconds)));
        var left = Array.ConvertAll(Diffusers, length => new Diffuser(length));
        var right = Diffusers.Select((length, i) => new Diffuser(length + 23 + 7 * i)).ToArray();
        // What the delays were fed, side by side for each frame.
        var fed = new float[Kept * 8];
        Span<int> starts = stackalloc int[8];
        Span<float> breaths = stackalloc float[8], older = stackalloc float[8], newer = stackalloc float[8];
        var dull = Vector256<float>.Zero;
        float low = 0, lowRight = 0;
        var end = Math.Min(mix.Frames, LastSound(send) + PreDelay + (int)(seconds * Silent * Stereo.Rate));
        for (var t = 0; t < end; t++)
        {
            var inLeft = t >= PreDelay ? send.Left[t - PreDelay] : 0;
            var inRight = t >= PreDelay ? send.Right[t - PreDelay] : 0;
            // Deep tones would only make the room boom.
            low += (inLeft - low) * 0.02f;
            lowRight += (inRight - lowRight) * 0.02f;
            inLeft -= low;
            inRight -= lowRight;
            for (var i = 0; i < 4; i++)
            {
                inLeft = left[i].Pass(inLeft);
                inRight = right[i].Pass(inRight);
            }
            if (t % 16 == 0)
                for (var i = 0; i < 8; i++)
                {
                    var breath = 16 + 12 * MathF.Sin(t * (0.00004f + 0.000011f * i) + i);
                    starts[i] = (int)breath - lengths[i];
                    breaths[i] = breath - (int)breath;
                }
            for (var i = 0; i < 8; i++)
            {
                older[i] = fed[((t + starts[i]) & (Kept - 1)) * 8 + i];
                newer[i] = fed[((t + starts[i] + 1) & (Kept - 1)) * 8 + i];
            }
            var a = Vector256.Create<float>(older);
            var sample = a + (Vector256.Create<float>(newer) - a) * Vector256.Create<float>(breaths);
            dull += (sample - dull) * 0.42f;
            var heard = dull * feedback;
            var input = Vector256.Create(Vector128.Create(inLeft, inRight, inLeft, inRight)) * 0.4f;
            (heard - Vector256.Create(Vector256.Sum(heard) * 0.25f) + input).CopyTo(fed, (t & (Kept - 1)) * 8);
            mix.Left[t] += Vector256.Dot(heard, ToLeft);
            mix.Right[t] += Vector256.Dot(heard, ToRight);
        }
    }

    private static int LastSound(Stereo send) =>
        Math.Max(send.Left.AsSpan().LastIndexOfAnyExcept(0), send.Right.AsSpan().LastIndexOfAnyExcept(0));

    private struct Diffuser(int length)
    {
        private readonly float[] _line = new float[length];
        private int _place;

        public float Pass(float input)
        {
            var delayed = _line[_place];
            var stored = input + delayed * 0.6f;
            _line[_place] = stored;
            if (++_place == _line.Length)
                _place = 0;
            return delayed - stored * 0.6f;
        }
    }
}
