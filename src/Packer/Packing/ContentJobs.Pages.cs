/*
 * Adds a single job that copies the files below the pages folder unchanged to the server's part,
 * or none if there are no pages.
 */
namespace K7.Packer.Packing;

/// <summary>The game server's web pages, as they are.</summary>
public static partial class ContentJobs
{
    static partial void AddPages(List<Job> jobs, ContentFolder content)
    {
        var pages = content.Under("pages").ToArray();
        if (pages.Length > 0)
            jobs.Add(new Job("pages", content.Digest(pages), () =>
                Array.ConvertAll(
                    pages, page => new PackedFile(PackedFile.ForTheServer + page, File.ReadAllBytes(content.FullPath(page))))));
    }
}
