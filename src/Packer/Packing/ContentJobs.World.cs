using K7.Api.Codec;
using K7.Packer.Art;
using K7.Packer.Text;
using K7.Packer.World;
using K7.Packer.World.Pictures;
using K7.Server.World;

namespace K7.Packer.Packing;

/// <summary>The world: tables and rules for the game server, data that clients load as assets, and the pictures that go with them.</summary>
public static partial class ContentJobs
{
    static partial void AddWorld(List<Job> jobs, ContentFolder content)
    {
        if (!content.Under("world").Any())
            return;
        // The records are the server's and the API's, so new ones make new files.
        var digest = content.Digest(content.Under("world").Concat(content.Under("texts")), CodeDigest.Of("Packer/World", "Packer/Texts", "Packer/Text"),
            $"{typeof(WorldRules).Module.ModuleVersionId} {typeof(MsgPackSerializer).Module.ModuleVersionId}");
        jobs.Add(new Job("world", digest, () =>
        {
            var world = WorldContent.Read(content.Root);
            return WorldFiles.Make(world).Concat(world.Sheets.Select(sheet => Pack(sheet.Key, sheet.Value)));
        }));
        try
        {
            AddPosters(jobs, content, WorldContent.Read(content.Root).Looks);
        }
        catch (ContentException)
        {
            // The job above tells what is wrong.
        }
    }

    private static void AddPosters(List<Job> jobs, ContentFolder content, Looks looks)
    {
        var painter = new Lazy<PosterPainter>(() => new PosterPainter(new ArtFolder(content.FullPath("art"))));
        var art = content.Digest(content.Under("art").Where(file => !file.StartsWith("art/ui/", StringComparison.Ordinal)),
            CodeDigest.OfPackages, CodeDigest.Of("Packer/Art", "Packer/World/Pictures"));
        foreach (var banner in looks.Banners)
            jobs.Add(new Job($"banner {banner.Path}", content.Digest([], art, banner.Recipe),
                () => [new PackedFile($"{PackedFile.ForTheServer}images/{banner.Path}", painter.Value.Banner(banner).ToPng())]));
        foreach (var picture in looks.Album)
            jobs.Add(new Job($"picture {picture.Path}", content.Digest([], art, picture.Recipe), () =>
            [
                new PackedFile($"Img/StoryIllust01/StoryIllust01_{picture.Path}.png", painter.Value.Scene(picture, 1.5f).ToPng()),
                new PackedFile($"Img/StoryIllust02/StoryIllust02_{picture.Path}.png", painter.Value.Scene(picture, 0.4f).ToPng()),
            ]));
    }
}
