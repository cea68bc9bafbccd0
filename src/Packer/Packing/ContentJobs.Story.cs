/*
 * Adds the jobs of the stories: the records and voices of each episode, the pictures, and the
 * figures with their faces. Scripts reads everything first, and the jobs are made from what its
 * episodes ask for. Pictures and figures are gathered over all episodes, so that one used in
 * several is drawn once.
 */
using K7.Engine.Templates;
using K7.Packer.Story;
using K7.Packer.Voices;
using K7.Packer.World;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>The stories: each episode's rows and voices, and the figures and pictures that their scripts ask for.</summary>
public static partial class ContentJobs
{
    private static void AddStories(List<Job> jobs, ContentFolder content, Easel easel, VoiceBook voices, WorldContent world)
    {
        if (!content.Files.Contains(StoryStock.File))
            return;
        var scripts = new Scripts(content, world);
        // A script with an error becomes a job that throws it when run, so the jobs of the other
        // scripts are still listed.
        foreach (var slip in scripts.Errors)
            jobs.Add(new Job($"script {slip.File}({slip.Line})", slip.Message, () => throw slip));
        if (scripts.Unwritten.Length > 0)
            Console.WriteLine($"Stories: {scripts.Unwritten.Length} listed episodes have no script yet.");

        AddRecords("story master", [(Episode.MasterPath, Episode.Master(scripts.Stock))], []);
        foreach (var episode in scripts.Episodes)
            AddRecords($"episode {episode.Key}", episode.Records, episode.Lines);

        var code = CodeDigest.Of("Packer/Story/StoryPainter.cs", "Packer/World/Pictures/PosterPainter.cs",
            "Engine/Assets/AtlasData.cs");
        // The path decides what is the same picture; the first episode that names it gives the
        // recipe.
        foreach (var picture in scripts.Episodes.SelectMany(episode => episode.Pictures).DistinctBy(picture => picture.Path))
            jobs.Add(easel.Job(picture.Path, code + picture.Recipe,
                art => [new(picture.Path, picture.Paint(new StoryPainter(art)))]));
        foreach (var seen in scripts.Episodes.SelectMany(episode => episode.Faces).GroupBy(face => face.Figure.Label))
        {
            // Only the faces that some script uses are drawn.
            var figure = seen.First().Figure;
            // Faces are numbered from 1 by their place in the stock. Uses of the fifth, the first
            // and again the fifth give 1 and 5.
            int[] faces = [.. seen.Select(face => scripts.Stock.Faces.IndexOf(face.Face) + 1).Distinct().Order()];
            // The numbers of the faces belong to the recipe, since a script that uses another face
            // changes the sheet.
            var recipe = $"{code} {Looks.Describe(figure.Look)} {figure.Who.Drop} {string.Join(' ', faces)}";
            jobs.Add(easel.Job(figure.BodyPath, recipe, art => FigureFiles(new StoryPainter(art), figure, faces)));
        }

        // The records are packed at once, because their bytes are part of the digest. Only the
        // voices wait until the job runs.
        void AddRecords(string name, (string Path, TemplateField[] Record)[] records, List<SpokenLine> lines)
        {
            var files = Array.ConvertAll(records, record => Pack(record.Path, record.Record));
            var digest = content.Digest([],
                [voices.Digest, .. files.Select(file => Convert.ToBase64String(file.Bytes)), string.Join('\n', lines)]);
            jobs.Add(new Job(name, digest, () => files.Concat(voices.Pack(lines).Select(InFolderOfItsKind))));
        }
    }

    /// <summary>Voices of stories lie one folder deeper, which is named by the second part of the sheet's name.</summary>
    private static PackedFile InFolderOfItsKind(PackedFile sheet) =>
        new(sheet.Path.Insert(sheet.Path.LastIndexOf('/'), "/" + Path.GetFileName(sheet.Path).Split('_')[1]), sheet.Bytes);

    /// <summary>
    /// Makes three files that belong together: the body, the sheet of faces, and a node whose
    /// Sprite component names that sheet by its path without ".atlas".
    /// </summary>
    private static PackedFile[] FigureFiles(StoryPainter painter, Figure figure, int[] faces)
    {
        var (body, sheet) = painter.Figure(figure, faces);
        var carrier = new TemplateComponent { Type = "Sprite", Fields = [new("atlas", TemplateValue.Of(figure.SheetPath))] };
        return
        [
            new(figure.BodyPath, body),
            new(figure.SheetPath + ".atlas", sheet.ToBytes()),
            Pack(figure.FacesPath, new TemplateNode { Name = figure.Label, Components = [carrier] }),
        ];
    }
}
