namespace K7.Packer.Texts;

/// <summary>A group of texts that the game loads together, such as one screen's.</summary>
public sealed record TextCategory(string Name, int Id, string Purpose)
{
    /// <summary>In the order in which they were written down.</summary>
    public List<TextEntry> Entries { get; } = [];
}
