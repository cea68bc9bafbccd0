namespace K7.Engine.Templates;

/// <summary>A field of a component, or of a block within it, and the value that a template gives it.</summary>
public readonly record struct TemplateField(string Name, TemplateValue Value)
{
    public static void WriteAll(BinaryWriter writer, TemplateField[] fields)
    {
        writer.Write7BitEncodedInt(fields.Length);
        foreach (var field in fields)
        {
            writer.Write(field.Name);
            field.Value.Write(writer);
        }
    }

    public static TemplateField[] ReadAll(BinaryReader reader)
    {
        var fields = new TemplateField[reader.Read7BitEncodedInt()];
        for (var i = 0; i < fields.Length; i++)
            fields[i] = new TemplateField(reader.ReadString(), TemplateValue.Read(reader));
        return fields;
    }

    public override string ToString() => $"{Name}={Value}";
}
