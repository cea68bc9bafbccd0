using System.Numerics;

namespace K7.Packer.Sound;

/// <summary>A stretch of sound in the making: two channels of equal length at 48 kHz.</summary>
internal sealed class Stereo(int frames)
{
    public const int Rate = K7.Engine.Audio.Mixer.Rate;

    public readonly float[] Left = new float[frames];
    public readonly float[] Right = new float[frames];

    public int Frames => Left.Length;

    /// <summary>
    /// Adds this to a mix and to what its hall will hear, and leaves silence. All in one go, as the sounds of whole pieces don't fit
    /// into the processor's cache.
    /// </summary>
    public void PourInto(Stereo mix, Stereo send, float left, float right, float hall)
    {
        Pour(Left, mix.Left, send.Left, left);
        Pour(Right, mix.Right, send.Right, right);

        void Pour(float[] from, float[] mix, float[] send, float gain)
        {
            var i = 0;
            for (; i <= from.Length - Vector<float>.Count; i += Vector<float>.Count)
            {
                var sound = new Vector<float>(from, i) * gain;
                (new Vector<float>(mix, i) + sound).CopyTo(mix, i);
                (new Vector<float>(send, i) + sound * hall).CopyTo(send, i);
                Vector<float>.Zero.CopyTo(from, i);
            }
            for (; i < from.Length; i++)
            {
                mix[i] += from[i] * gain;
                send[i] += from[i] * gain * hall;
                from[i] = 0;
            }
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
