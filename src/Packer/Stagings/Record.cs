/*
 * Keeps named values in the order in which they were first set, and turns them into template
 * fields when Fields is read. Until then they stay as given, so one can still be read back or
 * replaced, as a balloon's place is.
 */
using System.Collections;
using System.Numerics;
using K7.Engine.Templates;

namespace K7.Packer.Stagings;

/// <summary>A block of fields on its way into a template or a data asset.</summary>
internal sealed class Record
{
    private readonly OrderedDictionary<string, object> _fields = [];

    public Record(params ReadOnlySpan<(string Name, object Value)> fields)
    {
        foreach (var (name, value) in fields)
            _fields[name] = value;
    }

    public TemplateField[] Fields => [.. _fields.Select(named => new TemplateField(named.Key, ValueOf(named.Value)))];

    public object this[string name]
    {
        get => _fields[name];
        set => _fields[name] = value;
    }

    /// <summary>The same fields under other names.</summary>
    public Record Renamed(IReadOnlyDictionary<string, string> names) =>
        new([.. _fields.Select(field => (names.GetValueOrDefault(field.Key, field.Key), field.Value))]);

    /// <summary>
    /// A string is itself an IEnumerable, so its case stands first; otherwise a text would become a
    /// list of characters. Records and lists are converted down to their innermost values.
    /// </summary>
    private static TemplateValue ValueOf(object value) => value switch
    {
        string text => TemplateValue.Of(text),
        bool isOn => TemplateValue.Of(isOn),
        Record record => TemplateValue.Of(record.Fields),
        Vector3 place => ValueOf(new[] { place.X, place.Y, place.Z }),
        IEnumerable items => TemplateValue.Of([.. items.Cast<object>().Select(ValueOf)]),
        _ => TemplateValue.Of(Convert.ToDouble(value)),
    };
}
