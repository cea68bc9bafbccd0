using K7.Packer.Art;
using K7.Packer.Movies;
using K7.Packer.Templates;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>Films, drawn from their texts.</summary>
public static partial class ContentJobs
{
    static partial void AddMovies(List<Job> jobs, ContentFolder content, Lazy<Kits> kits, Looks? looks)
    {
        var files = content.Under("movie").Where(file => file.EndsWith(".txt", StringComparison.Ordinal)).ToArray();
        var art = content.Under("art").Concat(content.Files.Where(file => file is Palette or Style)).ToArray();
        foreach (var file in files)
            jobs.Add(new Job(file,
                content.Digest(art.Append(file), CodeDigest.OfPackages + CodeDigest.Of("Packer/Movies", "Packer/Art", "Packer/Motions", "Packer/Text", "Engine/Movies", "Engine/Animation"), looks?.Recipe ?? ""),
                () => MovieCompiler.Compile(content.FullPath(file), content.Text(file), kits.Value.Style, new ArtFolder(content.FullPath("art")), looks)
                    .Select(movie => new PackedFile($"Movie/{movie.Name}.usm", movie.Movie.ToBytes())).ToArray()));
    }
}
