namespace K7.Packer.Stagings;

/// <summary>A sound in its sheet.</summary>
internal sealed record Cue(string Sheet, string Name, bool Streams)
{
    public double Volume { get; init; } = 1;
}
