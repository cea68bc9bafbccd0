using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Story;
using K7.Packer.Titles;
using K7.Packer.World;
using K7.Packer.World.Pictures;

namespace K7.Packer.Preview;

/// <summary>
/// Looks through all figures that stand on nothing for one that reaches beyond its picture: on the screen, a straight line would cut
/// it off in the air. Only the lower edge may do that.
/// </summary>
public static class CutFigures
{
    private const float Scale = 0.5f;

    /// <summary>A glow that is weaker at the edge ends unseen.</summary>
    private const byte Visible = 9;

    /// <summary>Takes some 20 ms for each figure.</summary>
    /// <param name="names">Parts of the figures' names; none for all.</param>
    public static string[] Find(ArtFolder folder, params string[] names)
    {
        var content = Path.Combine(folder.Root, "..");
        var world = WorldContent.Read(content);
        var (looks, scripts) = (world.Looks, new Scripts(new ContentFolder(content), world));
        var (members, titles, spectators) = (new MemberArt(folder), new TitlePainter(folder), SpectatorPainter.Of(folder));
        IEnumerable<(string Name, Func<string> Fault)> figures =
        [
            .. scripts.Episodes.SelectMany(episode => episode.Faces).Select(face => face.Figure).DistinctBy(figure => figure.Label)
                .Select(figure => Whole($"story {figure.Label}", figure.Look)),
            .. looks.Cards.Select(face => Whole($"card {face.Look.Member.Name} {face.Variation}", face.Look.Member)),
            .. looks.Moved.Select(one => Whole($"{one.Genre} {one.Face.Look.Member.Name} {one.Face.Variation}",
                one.Face.Look.Member)),
            .. looks.Glad.Concat(looks.Marvelling).Concat(looks.Sorry).Select(one => Whole($"{one.Value.Name} {one.Value.Pose}", one.Value)),
            .. looks.TitleChoice.Values.Select(look => ($"title {look.Name}", Cut(() => titles.Member(look)))),
            .. looks.Spectators.SelectMany(one => one.Pictures.Select(picture =>
                ($"spectator {one.Number} {picture.Name}", Cut(() => spectators.Paint(one, picture).Pixels)))),
            .. looks.Guide.Select(face => ($"guide {face.Key}", Cut(() => titles.Guide(face.Value)))),
        ];
        return Findings.Of(figures, names);

        static Func<string> Cut(Func<Pixels> paint) =>
            () => EdgesThatCut(paint()).ToArray() is [_, ..] edges ? $"cut off at the {string.Join(" and ", edges)}" : "";
        (string, Func<string>) Whole(string name, MemberLook look) => (name, Cut(() => members.PaintFigure(look, Scale)));
    }

    internal static IEnumerable<string> EdgesThatCut(Pixels figure)
    {
        if (Enumerable.Range(0, figure.Width).Any(x => IsDrawn(x, 0)))
            yield return "top";
        if (Enumerable.Range(0, figure.Height).Any(y => IsDrawn(0, y)))
            yield return "left";
        if (Enumerable.Range(0, figure.Height).Any(y => IsDrawn(figure.Width - 1, y)))
            yield return "right";

        bool IsDrawn(int x, int y) => figure.Bytes[(y * figure.Width + x) * 4 + 3] > Visible;
    }
}
