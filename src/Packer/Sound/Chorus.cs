/*
 * Adds to each channel a delayed copy of itself whose delay slowly swings, read from clones so
 * that what was added isn't delayed again.
 */
namespace K7.Packer.Sound;

/// <summary>Doubles a part with copies that waver around it, one to each side.</summary>
internal static class Chorus
{
    public static void Play(Stereo track, double amount)
    {
        var gain = (float)amount;
        var left = (float[])track.Left.Clone();
        var right = (float[])track.Right.Clone();
        // The longest delay is 740 + 170 = 910 frames, so from 1200 on no read falls before the
        // start.
        for (var i = 1200; i < track.Frames; i++)
        {
            track.Left[i] += gain * Read(left, i - 620 - 170 * Math.Sin(i * 0.00009));
            track.Right[i] += gain * Read(right, i - 740 + 170 * Math.Sin(i * 0.00009 + 0.8));
        }
    }

    private static float Read(float[] samples, double at)
    {
        var index = (int)at;
        return samples[index] + (samples[index + 1] - samples[index]) * (float)(at - index);
    }
}
