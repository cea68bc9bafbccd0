/*
 * Adds a job for each folder of stage directions, which reads the shared files and its own into
 * one Production and packs that. Sounds, motions, templates, voices and code go into the digest of
 * every job, so a change to one of them makes all the folders again.
 */
using K7.Packer.Stagings;
using K7.Packer.Templates;
using K7.Packer.Voices;

namespace K7.Packer.Packing;

public static partial class ContentJobs
{
    /// <summary>A job for each folder of stage directions. The files beside the folders are read by all.</summary>
    private static void AddStagings(
        List<Job> jobs, ContentFolder content, Lazy<Kits> kits, Lazy<SpriteIndex> sprites,
        string templateDigest, VoiceBook voices)
    {
        // "stagings/lobby/open.staging" belongs to "lobby". A file right below stagings has only
        // two parts and gets the empty key.
        var folders = content.Under("stagings").Where(file => file.EndsWith(".staging", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal).ToLookup(file => file.Split('/') is [_, var folder, _, ..] ? folder : "");
        var named = content.Under("sound")
            .Concat(content.Files.Where(file => file.EndsWith(".motion", StringComparison.Ordinal)));
        var digest = content.Digest(named, templateDigest, voices.Digest, CodeDigest.Of("Packer/Stagings", "Packer/Motions"));
        foreach (var folder in folders.Where(folder => folder.Key != ""))
        {
            // The shared files come first, before those of the folder.
            string[] files = [.. folders[""], .. folder];
            jobs.Add(new Job($"stagings/{folder.Key}", content.Digest(files, digest), () =>
            {
                var production = new Production(kits.Value, sprites.Value, TextOf, voices, voices.Members);
                foreach (var file in files)
                    production.Add(content.FullPath(file), content.Text(file));
                return production.Pack();
            })
            { IsLast = true });
        }

        // Gives null for a file that is not in the folder.
        string? TextOf(string file) => content.Files.Contains(file) ? content.Text(file) : null;
    }
}
