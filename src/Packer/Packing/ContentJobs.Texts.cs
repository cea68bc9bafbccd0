using K7.Packer.Texts;
using K7.Packer.World;

namespace K7.Packer.Packing;

/// <summary>The text database: one for the first start, inside the program, and the same on the server, which may have a newer one.</summary>
public static partial class ContentJobs
{
    static partial void AddTextDatabase(List<Job> jobs, ContentFolder content)
    {
        var files = content.Under("texts").Concat(content.Under("world")).ToArray();
        if (files.Length > 0)
            jobs.Add(new Job("texts", content.Digest(files, CodeDigest.OfPackages, CodeDigest.Of("Packer/Texts", "Packer/World", "Engine/Assets")), () =>
            {
                var database = TextDatabase.Make(WorldContent.Read(content.Root).Texts);
                return [new PackedFile(TextDatabase.FileName, database), new PackedFile("String/" + TextDatabase.FileName, database)];
            }));
    }
}
