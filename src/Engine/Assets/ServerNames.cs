using System.Security.Cryptography;
using System.Text;

namespace K7.Engine.Assets;

/// <summary>
/// Where the files lie on the asset server: the manifest and, under their changed names, all files that it lists.
/// </summary>
public static class ServerNames
{
    public const string Root = "master/Android/";
    public const string Manifest = Root + "manifest";
    public const string Resources = Root + "resource/";

    /// <summary>The first part of the path, then the digest of the rest with its bytes taken from both ends in turn.</summary>
    public static string Rename(string path)
    {
        var cut = path.IndexOf('/');
        var digest = MD5.HashData(Encoding.UTF8.GetBytes(cut < 0 ? "" : path[(cut + 1)..]));
        var turned = new byte[digest.Length];
        for (var i = 0; i < digest.Length; i++)
            turned[i] = i % 2 == 0 ? digest[^(i / 2 + 1)] : digest[i / 2];
        return $"{(cut < 0 ? path : path[..cut])}/{Convert.ToHexStringLower(turned)}";
    }
}
