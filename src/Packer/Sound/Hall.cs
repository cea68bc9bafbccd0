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

    /// <summary>Adds the echo of <paramref name="send"/> to <paramref name="mix"/>.</summary>
    public void Play(Stereo send, Stereo mix)
    {
        if (seconds <= 0)
            return;
        var scale = Math.Clamp(0.6 + seconds * 0.25, 0.5, 1.4);
        var lines = Lengths.Select(length => new float[(int)(length * scale) + 64]).ToArray();
        var feedback = Lengths.Select(length => (float)Math.Pow(10, -3 * length * scale / Stereo.Rate / seconds)).ToArray();
        var places = new int[8];
        var dull = new float[8];
        var heard = new float[8];
        var left = new Diffuser[4];
        var right = new Diffuser[4];
        for (var i = 0; i < 4; i++)
        {
            left[i] = new Diffuser(Diffusers[i]);
            right[i] = new Diffuser(Diffusers[i] + 23 + 7 * i);
        }
        var breaths = new float[8];
        float low = 0, lowRight = 0;
        for (var t = 0; t < mix.Frames; t++)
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
                    breaths[i] = 16 + 12 * MathF.Sin(t * (0.00004f + 0.000011f * i) + i);
            float sum = 0;
            for (var i = 0; i < 8; i++)
            {
                var line = lines[i];
                var whole = (int)breaths[i];
                var at = places[i] + whole;
                if (at >= line.Length)
                    at -= line.Length;
                var a = line[at];
                var b = line[at + 1 == line.Length ? 0 : at + 1];
                var sample = a + (b - a) * (breaths[i] - whole);
                dull[i] += (sample - dull[i]) * 0.42f;
                heard[i] = dull[i] * feedback[i];
                sum += heard[i];
            }
            sum *= 0.25f;
            for (var i = 0; i < 8; i++)
            {
                lines[i][places[i]] = heard[i] - sum + (i % 2 == 0 ? inLeft : inRight) * 0.4f;
                if (++places[i] == lines[i].Length)
                    places[i] = 0;
            }
            mix.Left[t] += heard[0] - heard[2] + heard[4] - heard[6] + 0.3f * (heard[1] - heard[5]);
            mix.Right[t] += heard[1] - heard[3] + heard[5] - heard[7] + 0.3f * (heard[0] - heard[4]);
        }
    }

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
