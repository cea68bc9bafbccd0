namespace K7.Packer.Sound;

/// <summary>
/// A piece of music or a sound effect as its text has it. README.md in content/sound tells how to write one.
/// </summary>
internal sealed class Score
{
    public double Tempo { get; set; } = 120;

    /// <summary>How many beats a bar has.</summary>
    public int Beats { get; set; } = 4;

    /// <summary>Where in the beat its second half falls.</summary>
    public double Swing { get; set; } = 0.5;

    /// <summary>Seconds that the hall echoes.</summary>
    public double Hall { get; set; } = 1.6;

    /// <summary>The loudness to bring it to, in LUFS.</summary>
    public double Loudness { get; set; } = -16;

    public List<Part> Parts { get; } = [];

    /// <summary>The sections as they are played, one after the other.</summary>
    public List<Section> Order { get; } = [];

    /// <summary>Which of them go round and round.</summary>
    public Range? Loop { get; set; }

    /// <summary>Nothing was written for after the loop; its first section then stands there once more.</summary>
    public bool EndsInLoop { get; set; }
}
