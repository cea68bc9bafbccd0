namespace K7.Packer.Sound;

/// <summary>
/// A score put into time: the notes of every part in seconds. A section comes out the same each time it is played, so that
/// loops join.
/// </summary>
internal sealed class Performance
{
    public Performance(Score score)
    {
        Notes = score.Parts.ToDictionary(part => part, _ => new List<Note>());
        SectionStarts = new double[score.Order.Count + 1];
        for (var i = 0; i < score.Order.Count; i++)
        {
            var section = score.Order[i];
            var clock = new Clock(score, section);
            foreach (var part in score.Parts)
                if (section.Lines.TryGetValue(part.Name, out var line))
                    new Player(score, section, clock, SectionStarts[i], part, Notes[part]).Play(line);
            SectionStarts[i + 1] = SectionStarts[i] + clock.Length;
        }
    }

    public Dictionary<Part, List<Note>> Notes { get; }

    /// <summary>When each section begins, in seconds, and at last when the music ends.</summary>
    public double[] SectionStarts { get; }
}
