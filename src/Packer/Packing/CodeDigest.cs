using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using K7.Engine.Assets;

namespace K7.Packer.Packing;

/// <summary>
/// Tells whether the code of a part of the packer changed, by the digests of source files that the compiler leaves in the
/// debug information. So a change to how texts are packed draws no picture again.
/// </summary>
public static class CodeDigest
{
    private static readonly ConcurrentDictionary<Assembly, Dictionary<string, string>> Known = [];

    /// <summary>Name and version of each library that the packer uses.</summary>
    private static readonly string[] Packages = ReadPackages();

    /// <summary>Changes with the version of the libraries that have one of these words in their names.</summary>
    public static string OfPackages(params string[] words) => string.Join(' ', Packages.Where(name => words.Any(name.Contains)));

    /// <param name="places">Files or folders below src, such as "Packer/Templates"; a whole project as "Engine".</param>
    public static string Of(params ReadOnlySpan<string> places)
    {
        var digest = new StringBuilder();
        foreach (var place in places)
        {
            var assembly = (place.Split('/')[0] == "Engine" ? typeof(Container) : typeof(CodeDigest)).Assembly;
            var within = $"/src/{place}/";
            var before = digest.Length;
            foreach (var (file, hash) in Known.GetOrAdd(assembly, Read))
                if (file == "" || file.Contains(within, StringComparison.Ordinal))
                    digest.Append(hash);
            // A job that names a file that was moved would never notice its changes.
            if (digest.Length == before)
                throw new ArgumentException($"There is no code at src/{place}.", nameof(places));
        }
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(digest.ToString())));
    }

    private static string[] ReadPackages()
    {
        var file = Path.ChangeExtension(typeof(CodeDigest).Assembly.Location, ".deps.json");
        if (!File.Exists(file))
            return [];
        using var list = JsonDocument.Parse(File.ReadAllBytes(file));
        return [.. list.RootElement.GetProperty("libraries").EnumerateObject().Select(library => library.Name)];
    }

    private static Dictionary<string, string> Read(Assembly assembly)
    {
        var symbols = Path.ChangeExtension(assembly.Location, ".pdb");
        // Without them every change to the assembly counts for all its folders.
        if (!File.Exists(symbols))
            return new() { [""] = assembly.ManifestModule.ModuleVersionId.ToString() };
        using var provider = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(symbols));
        var reader = provider.GetMetadataReader();
        return reader.Documents.Select(reader.GetDocument)
            .ToDictionary(document => reader.GetString(document.Name).Replace('\\', '/') + "/",
                document => Convert.ToHexString(reader.GetBlobBytes(document.Hash)));
    }
}
