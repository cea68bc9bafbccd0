namespace K7.Packer.Sound;

/// <summary>One bar of one part; the volume in dB and the shift in semitones come from its line.</summary>
internal sealed record Bar(IReadOnlyList<Stroke> Strokes, double Volume, int Shift);
