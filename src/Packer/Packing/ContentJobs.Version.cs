using System.Text;
using K7.Engine.Templates;
using K7.Packer.Data;
using K7.Packer.Templates;
using K7.Packer.Text;

namespace K7.Packer.Packing;

/// <summary>The game's version, which the program tells the server, and the number by which the server knows it.</summary>
public static partial class ContentJobs
{
    private const string Version = "System/version.asset";

    private static void AddVersion(List<Job> jobs, ContentFolder content, Lazy<Kits> kits, string recordDigest)
    {
        if (!content.Files.Contains(Version))
            return;
        var build = BuildNumber.Of(content);
        jobs.Add(new Job(Version, content.Digest([Version], recordDigest, $"{build}"), () =>
        {
            var style = new Scope(kits.Value.Style) { ["build"] = TemplateValue.Of(build) };
            return
            [
                Pack(Version, new DataCompiler(style).Compile(content.FullPath(Version), content.Text(Version))),
                new PackedFile(PackedFile.ForTheServer + "build", Encoding.ASCII.GetBytes($"{build}")),
            ];
        }));
    }
}
