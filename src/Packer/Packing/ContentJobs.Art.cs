using K7.Packer.Art;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>What is drawn: the sheets of the user interface and the large pictures.</summary>
public static partial class ContentJobs
{
    private const string Backdrops = "art/backdrops.txt";

    /// <summary>The sheet whose sprites rewards and lists show one by one.</summary>
    private const string Items = "items";

    static partial void AddArt(List<Job> jobs, ContentFolder content, Looks? looks)
    {
        if (!content.Files.Contains(Palette))
            return;
        var folder = new Lazy<ArtFolder>(() => new ArtFolder(content.FullPath("art")));
        var code = CodeDigest.OfPackages + CodeDigest.Of("Packer/Art", "Engine/Assets");
        // Sheets borrow from each other, so one digest covers them all.
        var sheets = content.Under("art/ui").ToArray();
        var sheetDigest = content.Digest(sheets.Append(Palette), code);
        foreach (var sheet in sheets.Where(file => file.Count(c => c == '/') == 3).Select(file => file.Split('/')[2]).Distinct())
            jobs.Add(new Job($"sheet {sheet}", sheetDigest,
                () => [new PackedFile($"UI/{sheet}.atlas", SheetBuilder.Build(new UiArt(folder.Value).Draw(sheet)).ToBytes())])
            { IsFirst = true });

        if (sheets.Any(file => file.StartsWith($"art/ui/{Items}/", StringComparison.Ordinal)))
            jobs.Add(new Job("pictures of items", sheetDigest, () => Array.ConvertAll(
                new UiArt(folder.Value).Draw(Items), sprite => new PackedFile($"Img/Item01/{sprite.Name}.png", sprite.Pixels.ToWebp()))));

        var posters = content.Digest(Drawings(content), code);
        if (looks is { Guide.Count: > 0 })
            jobs.Add(new Job("sheet guide", content.Digest([], posters, string.Join(' ', looks.Guide.Values.Select(Looks.Describe))), () =>
            {
                var art = new PosterArt(folder.Value);
                Sprite[] faces = [.. looks.Guide.Select(face => new Sprite($"Navi_Face_{face.Key:00}", art.Guide(face.Value)))];
                return [new PackedFile("UI/guide.atlas", SheetBuilder.Build(faces).ToBytes())];
            })
            { IsFirst = true });
        jobs.Add(new Job("splash", posters,
            () => [new PackedFile("art/splash.png", new PosterArt(folder.Value).Splash(SheetBuilder.PixelsPerUnit).ToJpeg())]));
        jobs.Add(new Job("icon", content.Digest(["art/logo.svg", Palette], code),
            () => [new PackedFile("art/icon.png", new PosterArt(folder.Value).Icon().ToPng())]));
        foreach (var (number, troupe) in looks?.Titles ?? new Dictionary<int, GroupPicture>())
            jobs.Add(new Job($"title {number}", content.Digest([], posters, Looks.Describe(troupe)), () =>
            {
                var art = new PosterArt(folder.Value);
                return
                [
                    new PackedFile($"art/title{(number == 1 ? "" : number)}.png", art.Title(troupe, SheetBuilder.PixelsPerUnit).ToJpeg()),
                    new PackedFile($"Img/TitleScreen/TitleScreen_{number:000}.png", art.Title(troupe, 0.5f).ToWebp()),
                ];
            }));

        if (!content.Files.Contains(Backdrops))
            return;
        var scenes = content.Digest(content.Under("art/scenes").Concat(content.Under("art/ui")).Append(Palette), code);
        foreach (var backdrop in Backdrop.Read(content.Text(Backdrops)))
            jobs.Add(new Job($"backdrop {backdrop.Path}", content.Digest([], scenes, backdrop.Recipe),
                () => [new PackedFile(backdrop.Path, backdrop.Paint(folder.Value).ToJpeg())]));
    }

    /// <summary>What pictures of people and places are made of. Of the screens' sprites they borrow signs, petals and curtains.</summary>
    private static IEnumerable<string> Drawings(ContentFolder content) => content.Under("art").Where(file =>
        !file.StartsWith("art/ui/", StringComparison.Ordinal) || file.Split('/')[2] is "effects" or "stage" or "glyphs.svg");
}
