/*
 * Adds the jobs that draw the anniversary's rooms: one for each team, with its curtain and emblem,
 * and one for each member on a stage, with a bust and a small figure in every dress. The dresses
 * come from the world's tables and are laid over the member's own look. Each member's recipe
 * describes these looks, so a changed dress draws the members again but no team.
 */
using K7.Packer.Art;
using K7.Packer.World;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>The pictures of the anniversary's rooms that differ by team and member.</summary>
public static partial class ContentJobs
{
    private const string RoomFolder = "Img/3D/AnnivMain/";
    private const float RoomPortraitScale = 0.7f, RoomScale = 1.5f;

    private static void AddRooms(List<Job> jobs, Easel easel, WorldContent world)
    {
        var dresses = AnniversaryTables.Dresses(world.Source);
        // Without dresses there are no rooms, and the stages below are not asked for.
        if (dresses is [])
            return;
        var code = CodeDigest.Of("Packer/Packing/ContentJobs.Anniversary.cs");
        // The order gives the numbers in the file names: spring is 01, winter 04.
        foreach (var (i, team) in new[] { "spring", "summer", "autumn", "winter" }.Index())
        {
            jobs.Add(easel.Job($"room {team}", code, art =>
            [
                new PackedFile($"{RoomFolder}AnnivMain_Curtain{i + 1:00}.png", PaintForTeam(art, "curtain", team, 540, 310)),
                new PackedFile($"{RoomFolder}AnnivMain_ObjClass{i + 1:00}.png",
                    PaintForTeam(art, $"emblems#{team}", team, 200, 130)),
            ]));
        }
        foreach (var id in world.Master.m_event_anniv2nd_stage!.Select(stage => stage.chara_id).Distinct())
        {
            var look = world.Looks.Of(id);
            // A dress replaces all accessories, so the member's marks are read apart and put in
            // front of those of the dress.
            var marks = world.Source.All("member").First(member => member.Number == id).Get("look").Find("marks")?.Words ?? [];
            // A dress is a row of words: the outfit, four cloths, then any number of accessories.
            // It needs at least five.
            var dressed = Array.ConvertAll(dresses, words =>
                look with { Outfit = words[0], Cloth = words[1..5], Accessories = [.. marks, .. words[5..]] });
            jobs.Add(easel.Job($"room {id}", code + string.Concat(dressed.Prepend(look).Select(Looks.Describe)), art =>
            [
                new PackedFile($"{RoomFolder}AnnivMain_ObjChr{id:000}.png",
                    new MemberArt(art).PaintBust(look with { Mood = "bright" }, RoomPortraitScale).ToPhoto()),
                .. dressed.Select((dress, i) =>
                    new PackedFile(AnniversaryTables.SheetOf(id, i + 1), new SmallArt(art).Paint(dress).ToPhoto())),
            ]));
        }
    }

    /// <summary>A drawing of art/room, in which the role "team" has the team's colour.</summary>
    private static byte[] PaintForTeam(ArtFolder art, string drawing, string team, int width, int height)
    {
        // One drawing serves all four teams, as only what "team" stands for differs.
        var colours = new Palette(art.Palette) { ["team"] = art.Palette.Resolve(team) };
        var svg = new Sketch(art).Add($"room/{drawing}", new Sketch.Manner(colours)).ToSvg(width, height);
        return VectorPainter.Paint(svg, RoomScale).ToPhoto();
    }
}
