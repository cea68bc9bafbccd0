using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>
/// What all templates share: the values of the style by name, and the pieces of the kits. Read once, then only looked at.
/// </summary>
public sealed class Kits
{
    private readonly Dictionary<string, Piece> _pieces = [];

    public Scope Style { get; } = new();

    internal IEnumerable<string> PieceNames => _pieces.Keys;

    /// <summary>Adds the values of a style: lines with a name and a value, which may use the ones before it.</summary>
    public void AddStyle(string file, string text)
    {
        foreach (var line in SourceLine.Read(file, text))
        {
            if (line.Words is not [{ Key: "" } value])
                throw line.Error("A style's line is a name and a value.");
            Style[line.Kind] = ValueReader.Read(value.Value, Style, line);
        }
    }

    /// <summary>Adds colours: lines with a name and a colour, or the name of another one.</summary>
    public void AddPalette(string file, string text)
    {
        foreach (var line in SourceLine.Read(file, text))
            if (line.Words is [var colour])
                Style[line.Kind] = Style.TryGet(colour.Value, out var same) ? same : ValueReader.Read(colour.Value, Style, line);
    }

    public void AddKit(string file, string text)
    {
        foreach (var line in SourceLine.Read(file, text))
        {
            if (line.Kind != "piece")
                throw line.Error($"A kit consists of pieces, not of \"{line.Kind}\".");
            var piece = new Piece(line);
            if (_pieces.TryGetValue(piece.Name, out var other))
                throw line.Error($"There is a piece \"{piece.Name}\" in {other.Line.File}({other.Line.Number}) already.");
            _pieces.Add(piece.Name, piece);
        }
    }

    internal Piece? Find(string name) => _pieces.GetValueOrDefault(name);
}
