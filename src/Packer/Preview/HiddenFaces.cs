using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Story;
using K7.Packer.World;
using K7.Packer.World.Pictures;
using SkiaSharp;

namespace K7.Packer.Preview;

/// <summary>
/// Looks through all pictures with people on them for a hand, a thing or a neighbor before somebody's eye or mouth.
/// </summary>
public static class HiddenFaces
{
    /// <summary>Prints a line for each picture that has one, and returns whether there were any.</summary>
    public static int Tell(string[] names)
    {
        var found = Find(ArtFolder.Find(), names);
        foreach (var picture in found)
            Console.WriteLine(picture);
        return found.Length == 0 ? 0 : 1;
    }

    /// <summary>Takes some 20 ms for each person on a picture.</summary>
    /// <param name="names">Parts of the pictures' names; none for all.</param>
    public static string[] Find(ArtFolder folder, params string[] names)
    {
        var content = Path.Combine(folder.Root, "..");
        var world = WorldContent.Read(content);
        var (looks, scripts) = (world.Looks, new Scripts(new ContentFolder(content), world));
        var (posters, groups, cards) = (new PosterPainter(folder), new PosterArt(folder), new CardArt(folder));
        var screen = new SKSize(SceneArt.Width, SceneArt.Height);
        IEnumerable<(string Name, Func<IEnumerable<HiddenFace>> Hidden)> pictures =
        [
            .. looks.Posters.Select(poster => (poster.Path, Watch(() => posters.Hidden(poster)))),
            .. scripts.Episodes.SelectMany(episode => episode.Pictures).Where(picture => picture.Poster is not null)
                .DistinctBy(picture => picture.Path).Select(picture => (picture.Path, Watch(() => posters.Hidden(picture.Poster!)))),
            .. looks.Titles.Select(title => ($"title {title.Key}", Watch(() => groups.Hidden(title.Value, screen)))),
            .. looks.Cards.Select(face => ($"card {NameOf(face)}", Watch(() => cards.Hidden(face.Look, CardPicture.Large)))),
            .. looks.Cards.Select(face => ($"icon {NameOf(face)}", Watch(() => cards.Hidden(face.Look, CardPicture.Icon)))),
            .. looks.Cards.Select(face => ($"figure {NameOf(face)}", Alone(face.Look.Member))),
            .. looks.Glad.Concat(looks.Marvelling).Select(one => ($"glad {one.Value.Name} {one.Value.Pose}", Alone(one.Value))),
        ];
        return [.. pictures.Where(picture => names.Length == 0 || names.Any(picture.Name.Contains)).AsParallel().AsOrdered()
            .Select(picture => (picture.Name, Hidden: string.Join(", ", picture.Hidden())))
            .Where(picture => picture.Hidden.Length > 0).Select(picture => $"{picture.Name}: {picture.Hidden}")];

        static string NameOf(CardFace face) => $"{face.Look.Member.Name} {face.Variation}";
        static Func<IEnumerable<HiddenFace>> Watch(Func<IEnumerable<HiddenFace>> hidden) => hidden;
        Func<IEnumerable<HiddenFace>> Alone(MemberLook look) => () => groups.Hidden(
            new("curtain", "day", "spring", [new(look, new(screen.Width / 2, screen.Height / 2, 1))]), screen);
    }
}
