/*
 * Adds a job for each text below the movie folder, which compiles it and packs every film that it
 * yields. The recipe joins the text, the code that draws films, the looks and only those lines of
 * the style that the text depends on.
 */
using K7.Packer.Movies;
using K7.Packer.Templates;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>Films, drawn from their texts.</summary>
public static partial class ContentJobs
{
    private static void AddMovies(List<Job> jobs, ContentFolder content, Easel easel, Lazy<Kits> kits, Looks? looks)
    {
        var code = CodeDigest.Of("Packer/Movies", "Packer/Motions", "Packer/Text",
            "Packer/World/Pictures/GoldLetters.cs", "Engine/Movies", "Engine/Animation/Ease.cs", "Engine/Animation/MotionTrack.cs");
        foreach (var file in content.Under("movie").Where(file => file.EndsWith(".txt", StringComparison.Ordinal)))
        {
            var recipe = content.Digest([file], code, looks?.Recipe ?? "", StyleUsedIn(content, content.Text(file)));
            // The kits are asked for inside the job, so listing the jobs does not load them for
            // this.
            jobs.Add(easel.Job($"film {file}", recipe, art => MovieCompiler
                .Compile(content.FullPath(file), content.Text(file), kits.Value.Style, art, looks)
                .Select(movie => new PackedFile($"Movie/{movie.Name}.usm", movie.Movie.ToBytes()))));
        }
    }

    /// <summary>The lines of the style that a text names, and those that they name.</summary>
    private static string StyleUsedIn(ContentFolder content, string text)
    {
        var lines = content.Files.Contains(Style) ? content.Text(Style).Split('\n') : [];
        // Going upwards, a text that names "$title" takes that line first; if the line names
        // "$cream", the line of "$cream" further up is then found too.
        var used = "";
        // A value is made of those above it only.
        foreach (var line in lines.Reverse())
            if (line.Split(' ')[0] is not ("" or "#") and var name && (text + used).Contains(name, StringComparison.Ordinal))
                used += line;
        return used;
    }
}
