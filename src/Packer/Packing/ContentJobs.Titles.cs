/*
 * Adds the jobs for the title screens and for two sheets of faces, all drawn by a TitlePainter.
 * Every title gets a small picture; one with rows also gets a whole picture and its layers, which
 * are the place and a picture for each row. The local Add puts the digest of the title code in
 * front of each recipe.
 */
using K7.Packer.Art;
using K7.Packer.Titles;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>The pictures of the title screens, and the sheets with the faces of the guide and of the troupe.</summary>
public static partial class ContentJobs
{
    private static void AddTitles(List<Job> jobs, Easel easel, Looks looks, string sheetFormat)
    {
        var code = CodeDigest.Of("Packer/Titles");
        AddSheet("guide", looks.Guide, (art, number, look) => new Sprite($"Navi_Face_{number:00}", art.Guide(look)));
        AddSheet("troupe", looks.TitleChoice, (art, member, look) => new Sprite($"Ti_Icon_{member:000}", art.Icon(look)));
        foreach (var (member, look) in looks.TitleChoice)
            Add($"title member {member}", Looks.Describe(look), art =>
                [new($"Img/TitleImg/TitleImg_009/TitleImg_009_Chr{member:000}.png", art.Member(look).ToPhoto())]);
        foreach (var (number, troupe) in looks.Titles)
        {
            var (folder, recipe) = ($"Img/TitleImg/TitleImg_{number:000}", Looks.Describe(troupe));
            Add($"title {number}", recipe, art =>
                [new($"Img/TitleScreen/TitleScreen_{number:000}.png", art.Small(troupe).ToPhoto())]);
            // Without rows a title has only its small picture.
            if (looks.TitleRows.GetValueOrDefault(number) is not { } rows)
                continue;
            Add($"title {number} whole", recipe, art => [new($"{folder}/Whole.png", art.Whole(troupe).ToPhoto())]);
            // The rows are in this recipe alone, because only the layers depend on how the troupe
            // is split. With rows of 3, 4 and 5, the third starts after 7 members and shows 5.
            Add($"title {number} in layers", $"{recipe} {string.Join(' ', rows)}", art =>
            [
                new($"{folder}/Place.png", art.Place(troupe).ToPhoto()),
                .. rows.Select((count, i) =>
                    new PackedFile($"{folder}/Row{i + 1}.png", art.Row(troupe, rows[..i].Sum(), count).ToPhoto())),
            ]);
        }

        void Add(string name, string recipe, Func<TitlePainter, PackedFile[]> paint) =>
            jobs.Add(easel.Job(name, code + recipe, art => paint(new TitlePainter(art))));

        void AddSheet(string sheet, IReadOnlyDictionary<int, MemberLook> faces, Func<TitlePainter, int, MemberLook, Sprite> paint)
        {
            if (faces.Count == 0)
                return;
            // The number counts beside the look, as it becomes part of the sprite's name.
            var recipe = sheetFormat + string.Join(' ', faces.Select(face => face.Key + Looks.Describe(face.Value)));
            Add($"sheet {sheet}", recipe, art =>
            {
                Sprite[] sprites = [.. faces.Select(face => paint(art, face.Key, face.Value))];
                return [new($"UI/{sheet}.atlas", SheetPages.Pack(sprites))];
            });
            // Add has just put the job at the end of the list, so this must follow it directly.
            jobs[^1] = jobs[^1] with { IsFirst = true };
        }
    }
}
