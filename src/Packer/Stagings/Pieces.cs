using K7.Engine.Templates;
using K7.Packer.Templates;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>Directions that are written once and used by their name, and the words that repeat or leave out lines.</summary>
internal sealed class Pieces(Scope style)
{
    private readonly Dictionary<string, SourceLine> _pieces = [];

    public IEnumerable<string> Names => _pieces.Keys;

    public void Add(SourceLine line)
    {
        if (line.Words is not [{ Key: "" } name, ..])
            throw line.Error("A piece needs a name: piece NAME key=default.");
        if (!_pieces.TryAdd(name.Value, line))
            throw line.Error($"There is a piece \"{name.Value}\" in {_pieces[name.Value]} already.");
    }

    /// <summary>The lines of the piece that a direction names, with its parameters filled; nothing when it names none.</summary>
    /// <param name="who">Whose verb it is: $who within the piece.</param>
    public IEnumerable<(SourceLine Line, Scope Scope)>? Open(Direction d, Scope outer, Role? who = null)
    {
        if (!_pieces.TryGetValue(d.Verb, out var piece))
            return null;
        var inner = new Scope(style) { Slot = (d.Line.Children, outer) };
        if (who is not null)
            inner["who"] = TemplateValue.Of(who.Name);
        foreach (var (key, value) in piece.Words.Skip(1))
        {
            if (key == "")
                inner[value] = d.Find(value) ?? d.Next($"\"{value}\"");
            else
                inner[key] = d.Find(key) ?? ValueReader.Read(value, inner, piece);
        }
        d.End();
        return Unfold(piece.Children, inner);
    }

    /// <summary>The lines with "for", "if", "else" and "slot" worked out.</summary>
    public static IEnumerable<(SourceLine Line, Scope Scope)> Unfold(List<SourceLine> lines, Scope scope)
    {
        var applies = false;
        foreach (var line in lines)
        {
            if (line.Kind == "if")
                applies = line.Words.TrueForAll(word => TemplateCompiler.Holds(word, scope, line));
            var unfolded = line.Kind switch
            {
                "if" or "else" => applies == (line.Kind == "if") ? Unfold(line.Children, scope) : [],
                "for" => TemplateCompiler.Turns(line, scope).SelectMany(turn => Unfold(line.Children, turn)),
                "slot" when scope.Slot is { } slot => Unfold(slot.Lines, slot.Scope),
                "slot" => throw line.Error("A slot belongs into a piece."),
                _ => [(line, scope)],
            };
            foreach (var one in unfolded)
                yield return one;
        }
    }
}
