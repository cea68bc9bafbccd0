using K7.Api.Codec;
using K7.Packer.World;
using K7.Server.World;

namespace K7.Packer.Packing;

/// <summary>The world: tables and rules for the game server.</summary>
public static partial class ContentJobs
{
    static partial void AddWorld(List<Job> jobs, ContentFolder content)
    {
        var files = content.Under("world").Concat(content.Under("texts")).ToArray();
        if (!content.Under("world").Any())
            return;
        // The records are the server's and the API's, so new ones make new files.
        var digest = content.Digest(files, CodeDigest.Of("Packer/World", "Packer/Texts", "Packer/Text"),
            $"{typeof(WorldRules).Module.ModuleVersionId} {typeof(MsgPackSerializer).Module.ModuleVersionId}");
        jobs.Add(new Job("world", digest, () => WorldFiles.Make(WorldContent.Read(content.Root))));
    }
}
