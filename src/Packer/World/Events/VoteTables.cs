using K7.Engine.Templates;
using K7.Packer.Voices;
using K7.Server.World;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>Who stands in a vote: their cards, the titles of their fans, and what they say.</summary>
internal static class VoteTables
{
    private const string Folder = "Sound008", Cheered = "0";
    private const int FullBloom = 2;

    private static readonly string[] GladMoods = ["laugh", "joy", "bright", "smile", "proud", "wink"];

    /// <summary>Poses whose arms would reach into the words that stand beside the figure.</summary>
    private static readonly string[] WidePoses = ["reach", "wide"];

    /// <summary>What the favorite says in each section of a vote. A line's cue is its section, from 1.</summary>
    private static readonly string[] Sections = ["asks", "urges", "after"];

    /// <summary>Fills the table, and tells all that is said aloud.</summary>
    public static List<SpokenLine> Fill(WorldDraft world)
    {
        var candidates = world.Source.All("candidate");
        world.Master.m_event_cheer_place =
            [.. Votes(world).SelectMany(vote => candidates.Select(candidate => Row(world, vote, candidate)))];
        return
        [
            .. candidates.Select(who => new SpokenLine(who.Number, Sheet(who.Number), Cheered, who.Get("cheered").Text)),
            .. Speakers(world).SelectMany(who => Sections.Select((section, i) =>
                new SpokenLine(who.Id, Sheet(who.Id), $"{i + 1}", who.Lines.Get(section).Text))),
        ];
    }

    /// <summary>The favorites' lines, once for each vote.</summary>
    public static IEnumerable<(string Name, TemplateField[] Fields)> Sheets(WorldDraft world) => Votes(world).Select(vote => (
        $"EventVoteChrSelect/select_{vote.Id:000}",
        new[] { List("sheetList", Speakers(world).Select(who => Record(("charaId", who.Id), ("charaData", Lines(who))))) }));

    public static Dictionary<int, string> Names(WorldDraft world) => world.Source.All("candidate")
        .ToDictionary(who => who.Number, who => world.Source.Find(who, "member", who.Name).Get("name").Text);

    private static IEnumerable<Season> Votes(WorldDraft world) =>
        Season.All(world.Source).Where(season => season.Kind == EventKind.Vote);

    private static IEnumerable<(int Id, Thing Lines)> Speakers(WorldDraft world) =>
    [
        .. world.Source.All("candidate").Select(who => (who.Number, who)),
        .. world.Source.InOrder("usher").Select(who => (world.MemberId(who, who.Text), who)),
    ];

    private static IEnumerable<TemplateValue> Lines((int Id, Thing Lines) who) => Sections.Select((section, i) => Record(
        ("section", i + 1), ("voiceType", Folder), ("voiceCueSheet", Sheet(who.Id)), ("voiceCueName", $"{i + 1}"),
        ("voiceStreaming", true), ("text", who.Lines.Get(section).Text)));

    private static MEventCheerPlaceObject Row(WorldDraft world, Season vote, Thing who) => new()
    {
        event_id = vote.Id,
        chara_id = world.MemberId(who, who.Name) == who.Number ? who.Number : throw who.Error("That isn't the member's number."),
        card_id1 = world.CardId(who, $"{who.Name} 2", FullBloom),
        card_id2 = world.CardId(who, $"{who.Name} 1"),
        card_id3 = GladCard(world, who),
        card_id_thanks = ThankfulCard(world, who),
        title_id = world.Source.Find(who, "title", $"fan-of-{who.Name}").Number,
        cheer_serif = who.Get("cheered").Text,
        thanks_serif = who.Get("thanks").Text,
    };

    /// <summary>The card that answers a cheer: the last one whose picture shows the member glad, and leaves room for the words.</summary>
    private static int GladCard(WorldDraft world, Thing who) => (
        from card in world.Source.Find(who, "member", who.Name).All("card")
        from stage in new[] { FullBloom, 0 }
        let look = Look(card, stage)
        where look.Intersect(GladMoods).Any() && !look.Intersect(WidePoses).Any()
        select new CardKey(who.Number, card.Number).Id(stage)).LastOrDefault(world.CardId(who, $"{who.Name} 1"));

    /// <summary>The card beside a letter of thanks: the first, in full bloom if that leaves room for the letter.</summary>
    private static int ThankfulCard(WorldDraft world, Thing who)
    {
        var first = world.Source.Find(who, "member", who.Name).All("card").First();
        return new CardKey(who.Number, first.Number).Id(Look(first, FullBloom).Intersect(WidePoses).Any() ? 0 : FullBloom);
    }

    private static IEnumerable<string> Look(Thing card, int stage) => card.Get(stage == FullBloom ? "bloom" : "scene").Words;

    private static string Sheet(int member) => $"{Folder}_010_{member:000}";
}
