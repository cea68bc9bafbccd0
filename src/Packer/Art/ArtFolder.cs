using System.Collections.Concurrent;
using System.Xml.Linq;

namespace K7.Packer.Art;

/// <summary>The drawings in content/art, read once each and then shared by all threads.</summary>
public sealed class ArtFolder(string root)
{
    readonly ConcurrentDictionary<string, XElement> _files = [];

    public string Root => root;

    /// <summary>The colours that all pictures share (palette.txt).</summary>
    public Palette Palette { get; } = Palette.FromText(File.ReadAllText(Path.Combine(root, "palette.txt")));

    /// <summary>A drawing by its path without ending ("ui/glyphs"), or one group of it by its id ("ui/glyphs#home").</summary>
    public XElement Part(string name)
    {
        var cut = name.IndexOf('#');
        var file = _files.GetOrAdd(cut < 0 ? name : name[..cut], path => XElement.Load(Path.Combine(root, path + ".svg")));
        if (cut < 0)
            return file;
        return _files.GetOrAdd(name, _ => file.Elements().FirstOrDefault(e => e.Attribute("id")?.Value == name[(cut + 1)..])
            ?? throw new InvalidDataException($"{name}: the file has no group with this id."));
    }

    public bool Has(string file) => File.Exists(Path.Combine(root, file + ".svg"));

    public string Text(string file) => File.ReadAllText(Path.Combine(root, file));
}
