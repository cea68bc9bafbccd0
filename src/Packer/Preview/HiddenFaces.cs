/*
 * Gathers named checks of posters, title groups, cards, icons and single figures, and lets
 * Findings.Of run those whose names are asked for. A check is a delegate that draws nothing until
 * it is called, so listing them all costs little even if only one is wanted. Its text joins the
 * hidden faces that a painter reports, and an empty text means that nothing is hidden.
 */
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
    /// <summary>Takes some 20 ms for each person on a picture.</summary>
    /// <param name="names">Parts of the pictures' names; none for all.</param>
    public static string[] Find(ArtFolder folder, params string[] names)
    {
        // The content folder is the parent of the art folder.
        var content = Path.Combine(folder.Root, "..");
        var world = WorldContent.Read(content);
        var (looks, scripts) = (world.Looks, new Scripts(new ContentFolder(content), world));
        // The checks share these three while Findings.Of runs them in parallel, so their Hidden
        // methods must bear calls from several threads at once.
        var (posters, groups, cards) = (new PosterPainter(folder), new PosterArt(folder), new CardArt(folder));
        var screen = new SKSize(SceneArt.Width, SceneArt.Height);
        // The words in front, such as "card" or "icon", tell apart the checks of one face and
        // serve as filters too. A picture that several episodes use is checked once, by its path.
        IEnumerable<(string Name, Func<string> Fault)> pictures =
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
        return Findings.Of(pictures, names);

        static string NameOf(CardFace face) => $"{face.Look.Member.Name} {face.Variation}";
        // The painter is called inside the returned delegate, not here; no hidden face gives the
        // empty text that Findings.Of drops.
        static Func<string> Watch(Func<IEnumerable<HiddenFace>> hidden) => () => string.Join(", ", hidden());
        // Sets one figure in the middle of a plain group scene, so that only its own hands and
        // things can be in the way.
        Func<string> Alone(MemberLook look) => Watch(() => groups.Hidden(
            new("curtain", "day", "spring", [new(look, new(screen.Width / 2, screen.Height / 2, 1))]), screen));
    }
}
