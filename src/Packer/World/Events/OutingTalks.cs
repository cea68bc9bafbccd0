using K7.Engine.Templates;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>
/// What two cards say after an outing's act: "talk NUMBER CHANCE", the chance in thousandths, and below it a line for each as
/// "CARD MOOD words". The first stands at the left.
/// </summary>
internal static class OutingTalks
{
    public static void Fill(WorldDraft world) => world.Master.m_event_sd_talk =
    [
        .. from outing in Outings(world)
           from talk in outing.Own.All("talk")
           let lines = Lines(world, talk)
           select new MEventSdTalkObject
           {
               event_id = outing.Id,
               talk_id = talk.Number,
               bloom_group_id1 = lines[0].Group,
               bloom_group_id2 = lines[1].Group,
               talk_rate = talk.NumberAt(1),
           },
    ];

    public static TemplateField[] Sheet(WorldDraft world) =>
    [
        List("allOutingTalkDataList", Outings(world).Select(outing => Record(
            ("outingMadId", outing.Id % 100), ("talkDataList", outing.Own.All("talk").Select(talk => Talk(world, talk)))))),
    ];

    private static IEnumerable<Season> Outings(WorldDraft world) =>
        Season.All(world.Source).Where(season => season.Traits.HasMap);

    private static TemplateValue Talk(WorldDraft world, Thing talk) => Record(
    [
        ("talkId", talk.Number),
        .. Lines(world, talk).Zip(["left", "right"], (line, side) => new (string, object)[]
        {
            ($"{side}Talk", line.Text), ($"{side}Motion", $"{line.Motion:000}"), ($"{side}Face", $"{line.Face}"),
        }).SelectMany(fields => fields),
    ]);

    private static Line[] Lines(WorldDraft world, Thing talk) =>
        talk.Everything.Select(line => Read(world, line)).ToArray() is [var left, var right] lines && left.Group != right.Group
            ? lines
            : throw talk.Error("Two different cards say a line each.");

    private static Line Read(WorldDraft world, Thing line)
    {
        var id = world.CardId(line, $"{line.Kind} {line.Word(0)}");
        var (text, motion, face) = JobTalks.Spoken(line, line.Name);
        return new(world.Master.m_card!.First(card => card.card_id == id).bloom_group_id, text, motion, face);
    }

    private sealed record Line(int Group, string Text, int Motion, int Face);
}
