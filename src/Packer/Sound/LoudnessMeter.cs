namespace K7.Packer.Sound;

/// <summary>Measures loudness in LUFS, as broadcasters do (ITU-R BS.1770).</summary>
internal static class LoudnessMeter
{
    private const int Hop = Stereo.Rate / 10;

    /// <summary>The loudness of the whole, leaving out its pauses.</summary>
    public static double Measure(Stereo sound)
    {
        var blocks = Blocks(sound);
        var loud = blocks.Where(power => ToLufs(power) > -70).ToArray();
        if (loud.Length == 0)
            return -70;
        var gate = ToLufs(loud.Average()) - 10;
        return ToLufs(loud.Where(power => ToLufs(power) > gate).Average());
    }

    /// <summary>The loudness of its loudest 0.4 seconds, which is what counts for an effect.</summary>
    public static double MeasurePeak(Stereo sound) => ToLufs(Blocks(sound).Max());

    private static double ToLufs(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>The weighted power of each stretch of 0.4 seconds, ten a second.</summary>
    private static double[] Blocks(Stereo sound)
    {
        var hops = new double[sound.Frames / Hop + 4];
        foreach (var channel in (float[][])[sound.Left, sound.Right])
        {
            // A shelf for the head's effect on high tones, then a cut of the lowest.
            var shelf = new Biquad(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
            var cut = new Biquad(1, -2, 1, -1.99004745483398, 0.99007225036621);
            for (var i = 0; i < channel.Length; i++)
            {
                var sample = cut.Pass(shelf.Pass(channel[i]));
                hops[i / Hop] += sample * sample / (4.0 * Hop);
            }
        }
        return [.. Enumerable.Range(0, hops.Length - 3).Select(i => hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3])];
    }
}
