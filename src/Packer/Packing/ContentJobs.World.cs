using K7.Api.Codec;
using K7.Packer.Art;
using K7.Packer.Voices;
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

    private static void AddWorld(List<Job> jobs, ContentFolder content, Easel easel, VoiceBook voices, WorldContent world)
    {
        // The records are the server's and the API's, so new ones make new files.
        var digest = content.Digest(content.Under("world").Concat(content.Under("texts")),
            CodeDigest.Of("Packer/World", "Packer/Texts", "Packer/Text"),
            $"{typeof(WorldRules).Module.ModuleVersionId} {typeof(MsgPackSerializer).Module.ModuleVersionId}",
            $"{typeof(SkillBook).Module.ModuleVersionId}");
        jobs.Add(new Job("world", digest, () => WorldFiles.Make(world).Concat(world.Sheets.Select(sheet => Pack(sheet.Key, sheet.Value)))));
        jobs.Add(new Job("voices", content.Digest([], voices.Digest, string.Concat(world.Lines)), () => voices.Pack(world.Lines)));
        AddPictures(jobs, easel, world);
    }

    /// <summary>Each picture is a job of its own, so a new line in the story draws nothing, and a new hat one card.</summary>
    private static void AddPictures(List<Job> jobs, Easel easel, WorldContent world)
    {
        var code = CodeDigest.Of("Packer/World/Pictures");
        Add("blank cards", "", art => new MemberPictures(art).Blanks());
        foreach (var face in world.Looks.Cards)
            Add($"card {face.Member}-{face.Variation}", face.Recipe, art => new MemberPictures(art).Card(face));
        foreach (var id in world.Master.m_chara!.Select(chara => chara.chara_id))
            Add($"portrait {id}", Looks.Describe(world.Looks.Of(id)), art => new MemberPictures(art).Portraits(id, world.Looks.Of(id)));
        foreach (var extra in world.Master.m_chara!.Where(chara => chara.team_type >= FirstTeamOfExtras))
            Add($"extra {extra.chara_id}", Looks.Describe(world.Looks.Of(extra.chara_id)),
                art => [new MemberPictures(art).Extra(extra.team_type % FirstTeamOfExtras + 1, world.Looks.Of(extra.chara_id))]);
        Add("plates", string.Join(' ', world.Looks.Plates), art => world.Looks.Plates.Select(plate =>
            new PackedFile($"Img/Title01/Title01_{plate.Number:000}.png", TitlePlatePainter.Paint(art, plate).ToPng())));
        Add("usher", Looks.Describe(world.Looks.Of(Usher)), art => new MemberPictures(art).Usher(world.Looks.Of(Usher)));
        foreach (var poster in world.Looks.Posters)
            Add($"poster {poster.Path}", poster.Recipe, art =>
                [new PackedFile((poster.Path.StartsWith("Img/", StringComparison.Ordinal) ? "" : $"{PackedFile.ForTheServer}images/") + poster.Path + ".png",
                    new PosterPainter(art).Paint(poster))]);

        void Add(string name, string recipe, Func<ArtFolder, IEnumerable<PackedFile>> draw) =>
            jobs.Add(easel.Job(name, code + recipe, draw));
    }
}
