/*
 * Checks the written items and jobs against the art and prefabs at hand, and throws at the first
 * item or job that lacks something. Run collects the names of drawn pictures and of the objects in
 * two prefabs, then looks up the names that each number leads to. It returns nothing and changes
 * nothing.
 */
using K7.Engine.Templates;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Templates;

namespace K7.Packer.World;

/// <summary>
/// Finds what the game couldn't show: an item without a picture, and a job that has no house, no stretch of the street, no
/// button in the town's bar or no mark in the list of talks.
/// </summary>
internal static class DisplayCheck
{
    public const string Town = "Prefab/3D/ArbeitMain/Map",
        Bar = "Prefab/UI/ArbeitMain/ArbeitMain.prefab",
        Talks = "Prefab/UI/ArbeitUnitSel/DialogContW_TalkComp_Item.prefab";

    public static void Run(WorldSource world, ContentFolder content, Kits kits)
    {
        var art = new UiArt(new ArtFolder(content.FullPath("art")));
        var drawn = art.Names("items").Concat(art.Names("town")).ToHashSet();
        foreach (var item in world.All("item"))
            if ($"Item01_{Items.PictureOf(item.Number):000}" is var picture && !drawn.Contains(picture))
                throw item.Error($"It has no picture: there is no {picture} in art/ui/items.");

        // Compiled once, ahead of the loops, since each job is looked up in both.
        var (bar, talks) = (ObjectsOf(Bar), ObjectsOf(Talks));
        foreach (var area in world.All("area"))
            foreach (var job in area.All("job"))
            {
                var house = $"Town_Place{job.Number:00}";
                // Numbers are padded in pictures and paths but not in object names: job 3 of area
                // 2 needs Town_Place03, Map02/Map02_Area03.prefab, Btn_Place3 and Place3.
                var street = $"{Town}/Map{area.Number:00}/Map{area.Number:00}_Area{job.Number:00}.prefab";
                var (button, mark) = ($"Btn_Place{job.Number}", $"Place{job.Number}");
                string?[] missing =
                [
                    drawn.Contains(house) ? null : $"{house} in art/ui/town",
                    content.Files.Contains(street) ? null : street,
                    bar.Contains(button) ? null : $"{button} in {Bar}",
                    talks.Contains(mark) ? null : $"{mark} in {Talks}",
                ];
                // Nulls stand for what was found and drop out, so one message names all that a job
                // lacks.
                if (string.Join(", ", missing.OfType<string>()) is { Length: > 0 } list)
                    throw job.Error($"It has no place in the town yet. Missing: {list}.");
            }

        HashSet<string> ObjectsOf(string file) =>
            [.. NamesIn(new TemplateCompiler(kits).Compile(content.FullPath(file), content.Text(file)))];
    }

    /// <summary>
    /// Gives the node's own name and then those of everything below it, at any depth.
    /// </summary>
    private static IEnumerable<string> NamesIn(TemplateNode node) => node.Children.SelectMany(NamesIn).Prepend(node.Name);
}
