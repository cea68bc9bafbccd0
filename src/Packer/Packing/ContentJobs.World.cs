using K7.Api.Codec;
using K7.Packer.Art;
using K7.Packer.World;
using K7.Packer.World.Pictures;
using K7.Server.World;

namespace K7.Packer.Packing;

/// <summary>
/// The world: tables and rules for the game server, data that clients load as assets, and the pictures that go with them.
/// </summary>
public static partial class ContentJobs
{
    private const int FirstTeamOfExtras = 6;

    /// <summary>Wick, who shows new members in.</summary>
    private const int Usher = 41;

    static partial void AddWorld(List<Job> jobs, ContentFolder content, WorldContent world)
    {
        // The records are the server's and the API's, so new ones make new files.
        var digest = content.Digest(content.Under("world").Concat(content.Under("texts")),
            CodeDigest.Of("Packer/World", "Packer/Texts", "Packer/Text"),
            $"{typeof(WorldRules).Module.ModuleVersionId} {typeof(MsgPackSerializer).Module.ModuleVersionId}",
            $"{typeof(SkillBook).Module.ModuleVersionId}");
        jobs.Add(new Job("world", digest, () => WorldFiles.Make(world).Concat(world.Sheets.Select(sheet => Pack(sheet.Key, sheet.Value)))));
        AddPictures(jobs, content, world);
    }

    /// <summary>Each picture is a job of its own, so a new line in the story draws nothing, and a new hat one card.</summary>
    private static void AddPictures(List<Job> jobs, ContentFolder content, WorldContent world)
    {
        var folder = new Lazy<ArtFolder>(() => new ArtFolder(content.FullPath("art")));
        var posters = new Lazy<PosterPainter>(() => new PosterPainter(folder.Value));
        var members = new Lazy<MemberPictures>(() => new MemberPictures(folder.Value));
        var art = content.Digest(Drawings(content), CodeDigest.OfPackages, CodeDigest.Of("Packer/Art", "Packer/World/Pictures"));

        Add("blank cards", "", () => members.Value.Blanks());
        foreach (var face in world.Looks.Cards)
            Add($"card {face.Member}-{face.Variation}", face.Recipe, () => members.Value.Card(face));
        foreach (var id in world.Master.m_chara!.Select(chara => chara.chara_id))
            Add($"portrait {id}", Looks.Describe(world.Looks.Of(id)), () => members.Value.Portraits(id, world.Looks.Of(id)));
        foreach (var extra in world.Master.m_chara!.Where(chara => chara.team_type >= FirstTeamOfExtras))
            Add($"extra {extra.chara_id}", Looks.Describe(world.Looks.Of(extra.chara_id)),
                () => [members.Value.Extra(extra.team_type % FirstTeamOfExtras + 1, world.Looks.Of(extra.chara_id))]);
        Add("plates", string.Join(' ', world.Looks.Plates), () => world.Looks.Plates.Select(plate =>
            new PackedFile($"Img/Title01/Title01_{plate.Number:000}.png", TitlePlatePainter.Paint(folder.Value, plate).ToPng())));
        Add("usher", Looks.Describe(world.Looks.Of(Usher)), () => members.Value.Usher(world.Looks.Of(Usher)));
        foreach (var poster in world.Looks.Posters)
            Add($"poster {poster.Path}", poster.Recipe, () =>
                [new PackedFile((poster.Path.StartsWith("Img/", StringComparison.Ordinal) ? "" : $"{PackedFile.ForTheServer}images/") + poster.Path + ".png", posters.Value.Paint(poster))]);

        void Add(string name, string recipe, Func<IEnumerable<PackedFile>> make) =>
            jobs.Add(new Job(name, content.Digest([], art, recipe), make));
    }
}
