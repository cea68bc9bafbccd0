/*
 * Adds the jobs for what is drawn from the art folder: a sheet for each folder of art/ui, loose
 * pictures of some sprites, the splash, the icon and the backdrops. Titles and spectators are
 * added too if there are looks. Each job gets a recipe of what it depends on besides the art, such
 * as the code that lays out sheets, and does its drawing only when it runs. The spectators share
 * one sheet, which is painted in parallel.
 */
using K7.Packer.Art;
using K7.Packer.Motions;
using K7.Packer.Text;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>What is drawn: the sheets of the user interface and the large pictures.</summary>
public static partial class ContentJobs
{
    private const string Backdrops = "art/backdrops.txt";

    /// <summary>The sheet whose sprites rewards and lists show one by one.</summary>
    private const string Items = "items";

    /// <summary>Sheets whose sprites also become pictures of their own, and where those lie.</summary>
    private static readonly (string Sheet, string Folder)[] Loose = [("doodles", "Graffiti"), ("outing-spots", "OutingSpot")];

    /// <summary>What small figures do.</summary>
    private const string SmallActs = "motion/small-act.motion";

    private static void AddArt(List<Job> jobs, ContentFolder content, Easel easel, Looks? looks)
    {
        // Without a palette nothing here is drawn, not even the splash or the icon.
        if (!content.Files.Contains(Palette))
            return;
        // Only files right inside a folder of art/ui count: "art/ui/items/Star.svg" has four parts
        // and gives the sheet "items".
        var sheets = content.Under("art/ui").Select(file => file.Split('/')).Where(path => path.Length == 4)
            .Select(path => path[2]).Distinct().ToArray();
        // The form of a finished sheet. It belongs in the recipe of whatever is packed as an
        // atlas; loose pictures do without it.
        var format = CodeDigest.Of("Engine/Assets/AtlasData.cs", "Engine/Assets/SpriteData.cs", "Packer/Packing/SheetPages.cs");
        foreach (var sheet in sheets)
        {
            var job = easel.Job($"sheet {sheet}", format,
                art => [new PackedFile($"UI/{sheet}.atlas", SheetPages.Pack(new UiArt(art).Draw(sheet)))]);
            jobs.Add(job with { IsFirst = true });
        }
        // Sprites whose names start with "Event" go to Img/EventItem01, the others to Img/Item01.
        if (sheets.Contains(Items))
            jobs.Add(easel.Job("pictures of items", "", art => new UiArt(art).Draw(Items)
                .Select(sprite => new PackedFile(
                    $"Img/{(sprite.Name.StartsWith("Event", StringComparison.Ordinal) ? "Event" : "")}Item01/{sprite.Name}.png",
                    sprite.Pixels.ToPhoto()))));
        foreach (var (sheet, folder) in Loose.Where(loose => sheets.Contains(loose.Sheet)))
            jobs.Add(easel.Job(sheet, "", art => new UiArt(art).Draw(sheet)
                .Select(sprite => new PackedFile($"Img/{folder}/{sprite.Name}.png", sprite.Pixels.ToPhoto()))));

        if (looks is not null)
        {
            AddTitles(jobs, easel, looks, format);
            AddSpectators(jobs, content, easel, looks, format);
        }
        jobs.Add(easel.Job("splash", "",
            art => [new PackedFile("art/splash.png", new PosterArt(art).Splash(SheetBuilder.PixelsPerUnit).ToPhoto())]));
        jobs.Add(easel.Job("icon", "", art => [new PackedFile("art/icon.png", new PosterArt(art).Icon().ToPng())]));

        // Each backdrop is a job with its own recipe, so editing one entry of the list does not
        // paint the others again.
        if (content.Files.Contains(Backdrops))
            foreach (var backdrop in Backdrop.Read(content.Text(Backdrops)))
                jobs.Add(easel.Job($"backdrop {backdrop.Path}", backdrop.Recipe,
                    art => [new PackedFile(backdrop.Path, backdrop.Paint(art).ToPhoto())]));
    }

    /// <summary>
    /// The town in the stalls and in the street, on a sheet. Who does the same at the same place is on the same page, so that an
    /// audience takes up only what it does.
    /// </summary>
    private static void AddSpectators(List<Job> jobs, ContentFolder content, Easel easel, Looks looks, string sheetFormat)
    {
        // One entry for each picture of each spectator. The recipe, the painting and the names
        // below all follow this order.
        var pictures = looks.Spectators.SelectMany(one => one.Pictures.Select(picture => (who: one, picture))).ToArray();
        if (pictures.Length == 0)
            return;
        // Holds the acts by content and, for each picture, who it shows, its name, its way and its
        // look. Something new that changes how a spectator is drawn has to be added here.
        var recipe = content.Digest([SmallActs], sheetFormat, CodeDigest.Of("Packer/World/Pictures/SpectatorPainter.cs"),
            string.Join(' ', pictures.Select(one =>
                one.who.Number + one.picture.Name + one.picture.Way + Looks.Describe(one.picture.Look))));
        jobs.Add(easel.Job("sheet spectators", recipe, art =>
        {
            // Compiled once and then used by all the painting below.
            var acts = new MotionCompiler(new Scope()).Compile(SmallActs, content.Text(SmallActs));
            var painter = new SpectatorPainter(art, acts);
            // Zip matches sprites and pictures by position, so the parallel painting must keep
            // their order; without AsOrdered a sprite could get the name of another.
            var painted = pictures.AsParallel().AsOrdered().Select(one => painter.Paint(one.who, one.picture)).ToArray();
            // Pictures of the same name are packed together, each group on pages of its own, and
            // the pages of all groups make one atlas.
            return [new("UI/spectators.atlas", [.. painted.Zip(pictures, (sprite, one) => (sprite, one.picture.Name))
                .GroupBy(one => one.Name, one => one.sprite).SelectMany(SheetPages.Pack)])];
        }) with
        { IsFirst = true });
    }
}
