namespace K7.Packer.Sound;

/// <summary>One source of sound in an instrument: it adds its share of a note to the part's track.</summary>
internal abstract class Layer
{
    public abstract void Play(in Note note, Stereo track);

    /// <summary>How long a level of 1 takes to fall to a thousandth, as a factor for each frame.</summary>
    protected static double Fall(double seconds) => Math.Exp(-6.9 / Math.Max(seconds, 1e-4) / Stereo.Rate);

    protected static int ToFrames(double seconds) => (int)(seconds * Stereo.Rate);
}
