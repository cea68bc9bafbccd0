using K7.Packer.Sound;

namespace K7.Packer.Packing;

/// <summary>Music, effects and voices, played from their scores.</summary>
public static partial class ContentJobs
{
    static partial void AddSound(List<Job> jobs, ContentFolder content, string workFolder)
    {
        var files = content.Under("sound").ToArray();
        if (files.Length > 0)
            jobs.Add(new Job("sound", content.Digest(files, CodeDigest.OfPackages, CodeDigest.Of("Packer/Sound", "Engine/Audio")), () =>
            {
                // The banks know themselves which of them are out of date, so they keep a folder of their own.
                var output = Path.Combine(workFolder, "sound");
                return SoundBanks.Build(content.FullPath("sound"), output, CodeDigest.OfPackages + CodeDigest.Of("Packer/Sound", "Engine/Audio"))
                    .Select(file => new PackedFile(file, File.ReadAllBytes(Path.Combine(output, file)))).ToArray();
            }));
    }
}
