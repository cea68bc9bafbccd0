using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>A key with its value, and the line that gave it.</summary>
internal readonly record struct Setting(string Key, TemplateValue Value, SourceLine Line)
{
    public bool Is(string key) => Key.Equals(key, StringComparison.OrdinalIgnoreCase);
}
