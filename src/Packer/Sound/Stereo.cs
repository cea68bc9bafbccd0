using System.Numerics;

namespace K7.Packer.Sound;

/// <summary>A stretch of sound in the making: two channels of equal length at 48 kHz.</summary>
internal sealed class Stereo(int frames)
{
    public const int Rate = K7.Engine.Audio.Mixer.Rate;

    public readonly float[] Left = new float[frames];
    public readonly float[] Right = new float[frames];

    public int Frames => Left.Length;

    public void Add(Stereo other, float left, float right)
    {
        Add(Left, other.Left, left);
        Add(Right, other.Right, right);

        static void Add(float[] to, float[] from, float gain)
        {
            var (rest, i) = (to.Length % Vector<float>.Count, 0);
            for (; i < to.Length - rest; i += Vector<float>.Count)
                (new Vector<float>(to, i) + new Vector<float>(from, i) * gain).CopyTo(to, i);
            for (; i < to.Length; i++)
                to[i] += from[i] * gain;
        }
    }

    public void Scale(float gain)
    {
        for (var i = 0; i < Frames; i++)
        {
            Left[i] *= gain;
            Right[i] *= gain;
        }
    }

    public Stereo Cut(int start, int end)
    {
        var cut = new Stereo(end - start);
        Left.AsSpan(start, end - start).CopyTo(cut.Left);
        Right.AsSpan(start, end - start).CopyTo(cut.Right);
        return cut;
    }

    public static float FromDecibels(double decibels) => (float)Math.Pow(10, decibels / 20);
}
