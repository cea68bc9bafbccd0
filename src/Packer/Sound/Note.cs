namespace K7.Packer.Sound;

/// <summary>
/// One tone to be played: times in seconds, pitches in semitones with 60 as middle c. Where it glides, the second pitch
/// differs. The force goes from 0 to 1.
/// </summary>
internal readonly record struct Note(double Start, double Length, double Pitch, double PitchAtEnd, double Force)
{
    public static double ToHertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>A seed that is the same for the same note wherever it stands, so that a repeat sounds the same.</summary>
    public int Seed => (int)(Pitch * 64) * 7919 ^ (int)(Force * 4096) * 104729 ^ (int)(Length * 4096) * 1299709;
}
