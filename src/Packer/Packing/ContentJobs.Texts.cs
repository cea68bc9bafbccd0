using K7.Packer.Texts;
using K7.Packer.World;

namespace K7.Packer.Packing;

/// <summary>
/// The text database, with the world's texts: one for the first start, inside the program, and the same on the server, which may
/// have a newer one.
/// </summary>
public static partial class ContentJobs
{
    static partial void AddTextDatabase(List<Job> jobs, ContentFolder content)
    {
        var (texts, world) = (content.Under("texts").ToArray(), content.Under("world").ToArray());
        if (texts.Length == 0)
            return;
        var code = CodeDigest.Of("Packer/Texts", "Packer/World", "Packer/Text", "Engine/Assets");
        var digest = content.Digest(
            [.. texts, .. world, .. content.Under(MusicLengths.Scores)], CodeDigest.OfPackages("Sqlite", "SQLite"), code);
        jobs.Add(new Job("texts", digest, () =>
        {
            var source = world.Length > 0 ? WorldContent.Read(content.Root).Texts : TextSource.Read(content.FullPath("texts"));
            var database = TextDatabase.Make(source);
            return [new PackedFile(TextDatabase.FileName, database), new PackedFile("String/" + TextDatabase.FileName, database)];
        }));
    }
}
