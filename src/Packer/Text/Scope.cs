using K7.Engine.Templates;

namespace K7.Packer.Text;

/// <summary>
/// What the names in a part of a content file stand for. A name that it lacks is looked up in the one around it.
/// </summary>
public sealed class Scope(Scope? outer = null)
{
    private readonly Dictionary<string, TemplateValue> _values = [];
    private (List<SourceLine> Lines, Scope Scope)? _slot;

    public TemplateValue this[string name]
    {
        set => _values[name] = value;
    }

    public IEnumerable<string> Names => outer is null ? _values.Keys : _values.Keys.Concat(outer.Names);

    /// <summary>
    /// What was written below a piece, to be put into its slot, with the names of the place where it was written.
    /// </summary>
    public (List<SourceLine> Lines, Scope Scope)? Slot
    {
        get => _slot ?? outer?.Slot;
        init => _slot = value;
    }

    public bool TryGet(string name, out TemplateValue value)
    {
        if (_values.TryGetValue(name, out value))
            return true;
        return outer is not null && outer.TryGet(name, out value);
    }
}
