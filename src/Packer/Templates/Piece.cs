using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>
/// A named part that templates are built from: a button, a list, a gauge. It takes parameters, and what
/// stands below the line that uses it.
/// </summary>
internal sealed class Piece
{
    public Piece(SourceLine line)
    {
        Line = line;
        if (line.Words is not [{ Key: "" } name, ..])
            throw line.Error("A piece needs a name: piece NAME key=default.");
        Name = name.Value;
        Parameters = line.Words[1..];
        if (line.Children.Count != 1)
            throw line.Error($"The piece \"{Name}\" must have one line right below it, with all else below that.");
        Root = line.Children[0];
        // What stands below a piece comes last in its first object, unless the piece has another place for it.
        if (!Contains(Root, "slot"))
            Root.Children.Add(Root.Imply("slot"));
    }

    public SourceLine Line { get; }

    public string Name { get; }

    /// <summary>With their defaults; one without a key has none and must be given.</summary>
    public List<SourceWord> Parameters { get; }

    public SourceLine Root { get; }

    private static bool Contains(SourceLine line, string kind) =>
        line.Kind == kind || line.Children.Exists(child => Contains(child, kind));
}
