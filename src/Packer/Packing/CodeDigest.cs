using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Security.Cryptography;
using System.Text;
using K7.Engine.Assets;

namespace K7.Packer.Packing;

/// <summary>
/// Tells whether the code of a part of the packer changed, by the digests of source files that the compiler leaves in the
/// debug information. So a change to how texts are packed draws no picture again.
/// </summary>
public static class CodeDigest
{
    private static readonly ConcurrentDictionary<Assembly, Dictionary<string, string>> Known = [];

    /// <summary>Changes with the version of any library that the packer uses.</summary>
    public static string OfPackages { get; } = Convert.ToHexString(SHA256.HashData(
        File.Exists(PackageList) ? File.ReadAllBytes(PackageList) : []));

    private static string PackageList => Path.ChangeExtension(typeof(CodeDigest).Assembly.Location, ".deps.json");

    /// <param name="folders">Below src, such as "Packer/Templates"; a whole project as "Engine".</param>
    public static string Of(params ReadOnlySpan<string> folders)
    {
        var digest = new StringBuilder();
        foreach (var folder in folders)
        {
            var assembly = (folder + "/").StartsWith("Engine/", StringComparison.Ordinal) ? typeof(Container).Assembly : typeof(CodeDigest).Assembly;
            foreach (var (file, hash) in Known.GetOrAdd(assembly, Read))
                if (file == "" || file.Contains($"/src/{folder}/", StringComparison.Ordinal))
                    digest.Append(hash);
        }
        return digest.ToString();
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
            .ToDictionary(document => reader.GetString(document.Name).Replace('\\', '/'), document => Convert.ToHexString(reader.GetBlobBytes(document.Hash)));
    }
}
