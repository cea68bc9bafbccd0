using K7.Packer.Texts;

namespace K7.Packer.Packing;

/// <summary>
/// The last part of the game's version. It is another one whenever a game and a server no longer fit: it follows from the records
/// and formulas that both use, and from all that the game's code and its content know of each other.
/// </summary>
public static class BuildNumber
{
    private const long Limit = 1_000_000;

    private static readonly string[] Code = ["Api", "Engine", "Packer/Stagings", "Packer/Story", "Rules"];

    private static readonly string[] Endings = [".asset", ".kit", ".motion", ".prefab"];

    /// <summary>The same on every machine for the same files. Of texts only the names and numbers count.</summary>
    public static int Of(ContentFolder content)
    {
        var sources = Path.Combine(content.Root, "..", "src");
        var code = Code.Select(place => Path.Combine(sources, place)).Where(Directory.Exists)
            .SelectMany(place => Directory.EnumerateFiles(place, "*.cs", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(content.Root, file).Replace('\\', '/'))
            .Where(file => !file.Contains("/obj/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);
        var texts = content.Under("texts").Any() ? TextSource.Read(content.FullPath("texts")).Categories : [];
        var digest = content.Digest(
            [.. code, .. content.Files.Where(file => Endings.Contains(Path.GetExtension(file)))],
            [.. texts.SelectMany(category => category.Entries.Select(text => $"{category.Name}.{text.Name} {text.Id}"))]);
        return (int)(Convert.ToInt64(digest[..12], 16) % Limit);
    }
}
