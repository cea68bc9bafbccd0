using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace K7.Packer.Art;

/// <summary>The drawings in content/art, read once each and then shared by all threads.</summary>
public sealed class ArtFolder
{
    private readonly ConcurrentDictionary<string, XElement> _files = [];
    private readonly ConcurrentDictionary<string, XElement?> _parts = [];
    private readonly ConcurrentDictionary<string, string> _digests = [];
    private readonly ConcurrentDictionary<string, bool> _seen = [];

    /// <summary>Some 400 MB of pictures. All that cards share would take 2 GB.</summary>
    private readonly Shelf<(object Made, ArtFolder From)> _shared = new(room: 250);

    public ArtFolder(string root) =>
        (Root, Palette) = (root, Palette.FromText(File.ReadAllText(Path.Combine(root, "palette.txt"))));

    private ArtFolder(ArtFolder other) =>
        (Root, Palette, _files, _parts, _shared) = (other.Root, other.Palette, other._files, other._parts, other._shared);

    public string Root { get; }

    /// <summary>What was asked for, found or not: drawings and groups by name, texts with ".txt", folders with a "/".</summary>
    public IEnumerable<string> Seen => _seen.Keys.Order(StringComparer.Ordinal);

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
    public Palette Palette { get; }

    /// <summary>The same drawings, with nothing <see cref="Seen"/> yet.</summary>
    public ArtFolder Watched() => new(this);

    /// <summary>
    /// Makes what pictures share only once, if they are drawn soon after each other. Whoever asks for it has seen all that it was
    /// made from.
    /// </summary>
    public T Once<T>(object key, Func<ArtFolder, T> make) where T : class
    {
        var (made, from) = _shared.Take(key, () =>
        {
            var watched = Watched();
            return (make(watched), watched);
        });
        foreach (var name in from._seen.Keys)
            See(name);
        return (T)made;
    }

    /// <summary>A drawing by its path without ending ("ui/glyphs"), or one group of it by its id ("ui/glyphs#home").</summary>
    public XElement Part(string name) =>
        Find(See(name)) ?? throw new InvalidDataException($"{name}: the file has no group with this id.");

    public bool Has(string name) => Find(See(name)) is not null;

    public string Text(string file) => File.ReadAllText(Path.Combine(Root, See(file)));

    /// <summary>The names of the files in a folder, with their endings, in order.</summary>
    public string[] Files(string folder) =>
        [.. Directory.GetFiles(Path.Combine(Root, See(folder + "/")))
            .Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal)];

    /// <summary>Changes when something that was <see cref="Seen"/> does.</summary>
    public string DigestOf(string seen) => _digests.GetOrAdd(seen, _ =>
    {
        try
        {
            var text = seen.EndsWith('/') ? string.Join('/', Files(seen[..^1]))
                : seen.EndsWith(".txt", StringComparison.Ordinal) ? Text(seen)
                : Find(seen)?.ToString() ?? "";
            return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)), 0, 8);
        }
        catch (Exception e) when (e is IOException or XmlException)
        {
            // The job that needs it will say what is wrong.
            return "unreadable";
        }
    });

    private string See(string name)
    {
        _seen.TryAdd(name, true);
        return name;
    }

    private XElement? Find(string name)
    {
        var cut = name.IndexOf('#');
        return cut < 0
            ? _files.GetOrAdd(name, path => XElement.Load(Path.Combine(Root, path + ".svg")))
            : _parts.GetOrAdd(name,
                _ => Find(name[..cut])!.Elements().FirstOrDefault(e => e.Attribute("id")?.Value == name[(cut + 1)..]));
    }
}
