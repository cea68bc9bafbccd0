using K7.Api.Codec;
using K7.Packer.Art;
using K7.Packer.Templates;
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
        var digest = content.Digest([.. content.Under("world"), .. content.Under("texts"), .. content.Under("sound")],
            CodeDigest.Of("Packer/World", "Packer/Texts", "Packer/Text", "Packer/Sound/SheetSource.cs"),
            $"{typeof(WorldRules).Module.ModuleVersionId} {typeof(MsgPackSerializer).Module.ModuleVersionId}",
            $"{typeof(SkillBook).Module.ModuleVersionId}");
        jobs.Add(new Job("world", digest,
            () => WorldFiles.Make(world).Concat(world.Sheets.Select(sheet => Pack(sheet.Key, sheet.Value)))));
        jobs.Add(new Job("voices", content.Digest([], voices.Digest, string.Concat(world.Lines)),
            () => voices.Pack(world.Lines)));
        AddPictures(jobs, easel, world);
        AddRooms(jobs, easel, world);
    }

    /// <summary>A job that makes nothing, and only tells what is missing.</summary>
    private static void AddDisplayCheck(
        List<Job> jobs, ContentFolder content, Lazy<Kits> kits, string templateDigest, WorldContent world)
    {
        var digest = content.Digest(
            [.. content.Under("world"), .. content.Under(DisplayCheck.Town), DisplayCheck.Bar, DisplayCheck.Talks],
            templateDigest, CodeDigest.Of("Packer/World/DisplayCheck.cs"), $"{typeof(ItemType).Module.ModuleVersionId}");
        jobs.Add(new Job("display of the world", digest, () =>
        {
            DisplayCheck.Run(world.Source, content, kits.Value);
            return [];
        }));
    }

    /// <summary>Each picture is a job of its own, so a new line in the story draws nothing, and a new hat one card.</summary>
    private static void AddPictures(List<Job> jobs, Easel easel, WorldContent world)
    {
        var looks = world.Looks;
        var memberCode = CodeDigest.Of("Packer/World/Pictures/MemberPictures.cs");
        Add("blank cards", "", members => members.Blanks());
        // Those with the same frame, marks and air follow each other, as what they share isn't kept for long.
        foreach (var face in looks.Cards.OrderBy(face => (face.Look.Rarity, face.Look.Attribute, face.Look.Air, face.Look.Season)))
            Add($"card {face.Member}-{face.Variation}", face.Recipe, members => members.Card(face));
        foreach (var id in world.Master.m_chara!.Select(chara => chara.chara_id))
            Add($"portrait {id}", Looks.Describe(looks.Of(id)), members => members.Portraits(id, looks.Of(id)));
        foreach (var (genre, face) in looks.Moved)
            Add($"{genre} {face.Member}-{face.Variation}", Looks.Describe(face.Look.Member),
                members => [members.Moved(genre, face)]);
        foreach (var extra in world.Master.m_chara!.Where(chara => chara.team_type >= FirstTeamOfExtras))
            Add($"extra {extra.chara_id}", $"{extra.team_type} {Looks.Describe(looks.Of(extra.chara_id))}",
                members => [members.Extra(extra.team_type % FirstTeamOfExtras + 1, looks.Of(extra.chara_id))]);
        foreach (var name in world.Master.m_program_etude!.Select(etude => etude.boss_resource_string!).Distinct())
        {
            var member = int.Parse(name.Split('_')[0]);
            Add($"rival {name}", Looks.Describe(looks.Of(member)), members => members.Rival(name, member, looks.Of(member)));
        }
        foreach (var (path, look) in looks.Costumes)
            jobs.Add(easel.Job($"costume {path}", Looks.Describe(look),
                art => [new PackedFile($"{path}.png", new SmallArt(art).PaintCostume(look).ToPhoto())]));
        Add("usher", Looks.Describe(looks.Of(Usher)), members => members.Usher(looks.Of(Usher)));

        var code = CodeDigest.Of("Packer/World/Pictures");
        jobs.Add(easel.Job("plates", code + string.Join(' ', looks.Plates), art => looks.Plates.Select(plate =>
            new PackedFile($"Img/Title01/Title01_{plate.Number:000}.png", TitlePlatePainter.Paint(art, plate).ToPng()))));
        foreach (var poster in looks.Posters.Concat(world.Digests.Posters))
        {
            var folder = poster.Path.StartsWith("Img/", StringComparison.Ordinal) ? "" : $"{PackedFile.ForTheServer}images/";
            jobs.Add(easel.Job($"poster {poster.Path}", code + poster.Recipe,
                art => [new PackedFile($"{folder}{poster.Path}.png", new PosterPainter(art).Paint(poster))]));
        }

        void Add(string name, string recipe, Func<MemberPictures, IEnumerable<PackedFile>> draw) =>
            jobs.Add(easel.Job(name, memberCode + recipe, art => draw(new MemberPictures(art))));
    }
}
