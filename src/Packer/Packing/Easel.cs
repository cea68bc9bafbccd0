using System.Text;
using K7.Packer.Art;

namespace K7.Packer.Packing;

/// <summary>
/// Makes the jobs that draw from content/art. Each leaves a note of the drawings that it looked at, and is done again only when
/// one of those changed: a new sprite draws one sheet, a new prop no card, another hat the cards that wear it.
/// </summary>
public sealed class Easel(ContentFolder content, ContentPacker packer)
{
    private const string Colours = "art/palette.txt";

    private readonly Lazy<ArtFolder> _folder = new(() => new ArtFolder(content.FullPath("art")));
    private readonly string _allArt = content.Digest(content.Under("art"));

    private readonly string _tools = content.Digest(content.Files.Where(file => file is Colours),
        CodeDigest.OfPackages("Skia", "HarfBuzz", "Inter"),
        CodeDigest.Of("Packer/Art", "Engine/Assets/Container.cs", "Engine/Graphics/CutOutFile.cs"));

    /// <param name="recipe">All that the pictures depend on, beside the drawings and the code in Packer/Art.</param>
    /// <param name="draw">Must take all drawings from the folder that it is given, also through painters that it makes.</param>
    public Job Job(string name, string recipe, Func<ArtFolder, IEnumerable<PackedFile>> draw)
    {
        var note = PackedFile.DraftPath("drawn", name);
        var order = content.Digest([], _tools, recipe);
        var digest = KeptDigest(note, order) ?? content.Digest([], order, _allArt);
        return new Job(name, digest, () =>
        {
            var folder = _folder.Value.Watched();
            PackedFile[] files = [.. draw(folder)];
            string[] lines = [order, digest, .. folder.Seen.Select(seen => $"{_folder.Value.DigestOf(seen)} {seen}")];
            return [.. files, new PackedFile(note, Encoding.UTF8.GetBytes(string.Join('\n', lines)))];
        });
    }

    /// <summary>The digest that the job had last time, when nothing that it looked at is different now.</summary>
    private string? KeptDigest(string note, string order) =>
        packer.FindDraft(note) is { } file && File.ReadAllLines(file) is [var lastOrder, var digest, .. var seen]
            && lastOrder == order
        && (digest == content.Digest([], order, _allArt)
            || seen.All(line => line.Split(' ', 2) is [var was, var name] && _folder.Value.DigestOf(name) == was))
            ? digest
            : null;
}
