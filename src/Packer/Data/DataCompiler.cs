using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Data;

/// <summary>
/// Reads a data record from text: "name value" is a field, a name with keys or with lines below it a record within, and
/// lines that begin with "-" are the items of a list.
/// </summary>
public sealed class DataCompiler(Scope style)
{
    public TemplateField[] Compile(string file, string text) => Fields(SourceLine.Read(file, text));

    private TemplateField[] Fields(List<SourceLine> lines)
    {
        var fields = new List<TemplateField>();
        foreach (var line in lines)
        {
            if (fields.Exists(field => field.Name == line.Kind))
                throw line.Error($"\"{line.Kind}\" is given twice.");
            fields.Add(new TemplateField(line.Kind, Value(line)));
        }
        return [.. fields];
    }

    private TemplateValue Value(SourceLine line)
    {
        if (line.Words is [{ Key: "" } word])
            return line.Children.Count == 0
                ? ValueReader.Read(word.Value, style, line)
                : throw line.Error("What has a value has nothing below it.");
        if (line.Children is [{ Kind: "-" }, ..])
            return TemplateValue.Of([.. line.Children.Select(item => item.Kind == "-"
                ? Value(item)
                : throw item.Error("In a list every line begins with \"-\"."))]);
        var keys = line.Words.Select(word => word.Key != ""
            ? new TemplateField(word.Key, ValueReader.Read(word.Value, style, line))
            : throw line.Error($"\"{word.Value}\" has no name: write NAME={word.Value}."));
        return TemplateValue.Of([.. keys, .. Fields(line.Children)]);
    }
}
