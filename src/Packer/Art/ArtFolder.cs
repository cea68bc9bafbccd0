using System.Collections.Concurrent;
using System.Xml.Linq;

namespace K7.Packer.Art;

/// <summary>The drawings in content/art, read once each and then shared by all threads.</summary>
public sealed class ArtFolder(string root)
{
    readonly ConcurrentDictionary<string, XElement> _files = [];
    readonly ConcurrentDictionary<string, XElement?> _parts = [];

    public string Root => root;

    /// <summary>The folder of this repository, from wherever inside it the program runs.</summary>
    public static ArtFolder Find()
    {
        foreach (var start in new[] { Environment.CurrentDirectory, AppContext.BaseDirectory })
            for (var folder = new DirectoryInfo(start); folder is not null; folder = folder.Parent)
                if (Directory.Exists(Path.Combine(folder.FullName, "content", "art")))
                    return new ArtFolder(Path.Combine(folder.FullName, "content", "art"));
        throw new DirectoryNotFoundException("Run this inside the repository: content/art isn't above this folder.");
    }

    /// <summary>The colours that all pictures share (palette.txt).</summary>
    public Palette Palette { get; } = Palette.FromText(File.ReadAllText(Path.Combine(root, "palette.txt")));

    /// <summary>A drawing by its path without ending ("ui/glyphs"), or one group of it by its id ("ui/glyphs#home").</summary>
    public XElement Part(string name) => Find(name) ?? throw new InvalidDataException($"{name}: the file has no group with this id.");

    public bool Has(string name) => Find(name) is not null;

    XElement? Find(string name)
    {
        var cut = name.IndexOf('#');
        return cut < 0
            ? _files.GetOrAdd(name, path => XElement.Load(Path.Combine(root, path + ".svg")))
            : _parts.GetOrAdd(name, _ => Part(name[..cut]).Elements().FirstOrDefault(e => e.Attribute("id")?.Value == name[(cut + 1)..]));
    }

    public string Text(string file) => File.ReadAllText(Path.Combine(root, file));
}
