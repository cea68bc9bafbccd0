/*
 * Holds one value of a template as a kind with its content, and writes and reads it in binary.
 * Number serves switches and numbers; texts, lists and blocks each use a reference of their own.
 * Lists hold further values and blocks hold TemplateFields, whose WriteAll and ReadAll call back
 * into Write and Read, so the two sides must match byte for byte.
 */
namespace K7.Engine.Templates;

/// <summary>
/// A value as a template gives it. What a text means (a picture, another object, an enumeration's member) is up to the
/// field that receives it.
/// </summary>
public readonly struct TemplateValue
{
    /// <summary>
    /// Null unless the kind uses it. The properties answer empty instead, so TemplateBuilder can
    /// read Text or Items without asking for the kind.
    /// </summary>
    private readonly string? _text;
    private readonly TemplateValue[]? _items;
    private readonly TemplateField[]? _fields;

    private TemplateValue(
        Kinds kind, double number = 0, string? text = null, TemplateValue[]? items = null, TemplateField[]? fields = null)
    {
        Kind = kind;
        Number = number;
        _text = text;
        _items = items;
        _fields = fields;
    }

    /// <summary>
    /// Write stores these numbers as bytes, so a new order would change the meaning of data already
    /// written. Nothing must stay 0, because default stands for it.
    /// </summary>
    public enum Kinds : byte
    {
        Nothing,
        Switch,
        Number,
        Text,
        List,
        Block,
    }

    public Kinds Kind { get; }

    public double Number { get; }

    public string Text => _text ?? "";

    public TemplateValue[] Items => _items ?? [];

    public TemplateField[] Fields => _fields ?? [];

    public static TemplateValue Nothing => default;

    public static TemplateValue Of(bool value) => new(Kinds.Switch, value ? 1 : 0);

    public static TemplateValue Of(double value) => new(Kinds.Number, value);

    public static TemplateValue Of(string value) => new(Kinds.Text, text: value);

    /// <summary>
    /// The array is kept, not copied: a later change to it changes the value.
    /// </summary>
    public static TemplateValue Of(TemplateValue[] items) => new(Kinds.List, items: items);

    public static TemplateValue Of(TemplateField[] fields) => new(Kinds.Block, fields: fields);

    internal void Write(BinaryWriter writer)
    {
        writer.Write((byte)Kind);
        switch (Kind)
        {
            case Kinds.Switch:
                writer.Write(Number != 0);
                break;
            case Kinds.Number:
                writer.Write(Number);
                break;
            case Kinds.Text:
                writer.Write(Text);
                break;
            case Kinds.List:
                writer.Write7BitEncodedInt(Items.Length);
                foreach (var item in Items)
                    item.Write(writer);
                break;
            case Kinds.Block:
                TemplateField.WriteAll(writer, Fields);
                break;
        }
    }

    internal static TemplateValue Read(BinaryReader reader)
    {
        switch ((Kinds)reader.ReadByte())
        {
            case Kinds.Switch:
                return Of(reader.ReadBoolean());
            case Kinds.Number:
                return Of(reader.ReadDouble());
            case Kinds.Text:
                return Of(reader.ReadString());
            case Kinds.List:
                var items = new TemplateValue[reader.Read7BitEncodedInt()];
                for (var i = 0; i < items.Length; i++)
                    items[i] = Read(reader);
                return Of(items);
            case Kinds.Block:
                return Of(TemplateField.ReadAll(reader));
            // Nothing is written as its kind alone. A byte that is no known kind ends here too,
            // with no content read after it.
            default:
                return Nothing;
        }
    }

    /// <summary>
    /// Fields of type string receive this text: a switch gives on or off, and 1.5 keeps its point
    /// in every culture.
    /// </summary>
    public override string ToString() => Kind switch
    {
        Kinds.Nothing => "",
        Kinds.Switch => Number != 0 ? "on" : "off",
        Kinds.Number => Number.ToString(System.Globalization.CultureInfo.InvariantCulture),
        Kinds.Text => Text,
        Kinds.List => string.Join(',', Items),
        _ => string.Join(' ', Fields),
    };
}
