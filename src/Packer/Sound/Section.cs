namespace K7.Packer.Sound;

/// <summary>A stretch of a score: for every bar the chords, and what each part plays.</summary>
internal sealed class Section(string name, double slow)
{
    public string Name => name;

    /// <summary>What becomes of the tempo by the end, 1 for no change.</summary>
    public double Slow => slow;

    public int Bars { get; set; }

    /// <summary>The chords by the beat, counted from the section's beginning, at which they begin.</summary>
    public List<(double At, Chord Chord)> Chords { get; } = [];

    /// <summary>For each part one entry a bar, null where it rests.</summary>
    public Dictionary<string, List<Bar?>> Lines { get; } = [];

    /// <summary>The same music up to a certain bar.</summary>
    public Section Take(int bars, int beats)
    {
        var part = new Section(name, 1) { Bars = Math.Min(bars, Bars) };
        part.Chords.AddRange(Chords.Where(chord => chord.At < bars * beats));
        foreach (var (player, line) in Lines)
            part.Lines.Add(player, line.GetRange(0, Math.Min(bars, line.Count)));
        return part;
    }

    public List<Bar?> Line(string part)
    {
        if (!Lines.TryGetValue(part, out var line))
            Lines.Add(part, line = []);
        return line;
    }

    public Chord? ChordAt(double beat)
    {
        Chord? chord = null;
        foreach (var (at, next) in Chords)
            if (at <= beat + 1e-6)
                chord = next;
        return chord;
    }

    /// <summary>The beat at which the chord after this beat begins, or the section's end.</summary>
    public double ChangeAfter(double beat, double end)
    {
        foreach (var (at, _) in Chords)
            if (at > beat + 1e-6)
                return at;
        return end;
    }
}
