namespace K7.Packer.Sound;

/// <summary>One cue: the piece that it plays, which of its sections, and whether it ends although the piece loops.</summary>
internal sealed record CueSource(string Name, string? Piece, string? Order, bool Once, List<(int Number, string Text)> Lines)
{
    /// <summary>The same for all cues that can share a recording.</summary>
    public string Recording => $"{Piece} {Order}".TrimEnd();

    /// <summary>Who speaks, and what, in a cue that is a voice.</summary>
    public (string Speaker, string Text)? Says { get; init; }
}
