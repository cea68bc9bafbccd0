using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace K7.Packer.Packing;

/// <summary>The folder that everything is packed from. Each file is read once, whoever asks for its text or its digest.</summary>
public sealed class ContentFolder
{
    private readonly ConcurrentDictionary<string, byte[]> _digests = [];

    public ContentFolder(string root)
    {
        Root = Path.GetFullPath(root);
        Files = [.. Directory.EnumerateFiles(Root, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)];
    }

    public string Root { get; }

    /// <summary>The paths of all files, with "/" between their parts, in order.</summary>
    public IReadOnlyList<string> Files { get; }

    public IEnumerable<string> Under(string folder) =>
        Files.Where(file => file.StartsWith(folder + "/", StringComparison.Ordinal));

    public string FullPath(string file) => Path.Combine(Root, file);

    public string Text(string file) => File.ReadAllText(FullPath(file));

    /// <summary>One digest for all that something is made from: files by name and content, and anything else as text.</summary>
    public string Digest(IEnumerable<string> files, params ReadOnlySpan<string> others)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in files)
        {
            sum.AppendData(Encoding.UTF8.GetBytes(file));
            sum.AppendData(_digests.GetOrAdd(file, path => SHA256.HashData(File.ReadAllBytes(FullPath(path)))));
        }
        foreach (var other in others)
            sum.AppendData(Encoding.UTF8.GetBytes(other + "\n"));
        return Convert.ToHexStringLower(sum.GetHashAndReset());
    }
}
