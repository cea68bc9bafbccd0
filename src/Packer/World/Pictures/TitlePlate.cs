namespace K7.Packer.World.Pictures;

/// <summary>The plate of a title that players wear beside their names.</summary>
/// <param name="Metal">A plate of art/plates.svg: the harder the title is to earn, the better.</param>
/// <param name="Sign">What it was earned with, a sign of art/ui/glyphs.svg.</param>
public sealed record TitlePlate(int Number, string Name, string Metal, string Sign)
{
    private static readonly Dictionary<string, string> Signs = new()
    {
        ["login"] = "home",
        ["lesson"] = "edit",
        ["act"] = "mask",
        ["job"] = "jobs",
        ["flower"] = "bloom",
        ["story"] = "story",
        ["tryout"] = "eye",
        ["practice"] = "levelup",
        ["bloom"] = "leaf",
        ["show"] = "stage",
        ["friend"] = "friends",
        ["rank"] = "crown",
    };

    /// <summary>Shown where somebody has no title.</summary>
    public static TitlePlate Unearned { get; } = new(0, "", "unearned", "star");

    internal static TitlePlate Of(Thing title)
    {
        var (deed, gems) =
            (title.Find("for"), title.Find("gives")?.List[0].Split(' ') is [var count, "gems"] ? int.Parse(count) : 0);
        var metal = deed is null ? "star" : gems >= 100 ? "gold" : gems >= 30 ? "silver" : "wood";
        return new(
            title.Number, title.Get("name").Text, metal, deed is null ? "star" : Signs.GetValueOrDefault(deed.Word(0), "star"));
    }
}
