using K7.Engine.Templates;
using K7.Packer.Sound;
using K7.Packer.Texts;
using K7.Packer.Voices;
using K7.Packer.World.Pictures;
using K7.Server.World;

namespace K7.Packer.World;

/// <summary>
/// The world of the game, made of content/world: the tables that clients and server share, the server's rules, how everybody
/// looks, and all texts, those of content/texts among them. Making it takes some 50 ms.
/// </summary>
public sealed class WorldContent
{
    private WorldContent(WorldDraft draft, Growth growth, List<SpokenLine> lines, TextSource texts, string folder)
    {
        Source = draft.Source;
        Master = draft.Master;
        Rules = new RuleTables(draft, growth).Make();
        Skills = new SkillTables(draft, growth).Make();
        Digests = new DigestTables(draft);
        Sheets = new ClientSheets(draft, Skills).Make().Concat(Digests.Sheets)
            .Append(new(FaceTable.Path, FaceTable.Make(Source, [.. lines, .. WrittenLines(folder)], folder))).ToDictionary();
        Looks = new Looks(draft);
        Lines = lines;
        Names = draft.Source.All("member").ToDictionary(member => member.Number, member => member.Name);
        Texts = texts;
    }

    /// <summary>The things as they were written.</summary>
    public WorldSource Source { get; }

    public MasterObject Master { get; }

    /// <summary>What only the server knows.</summary>
    public WorldRules Rules { get; }

    public SkillBook Skills { get; }

    public TextSource Texts { get; }

    /// <summary>Records that clients load as assets, by their paths.</summary>
    public IReadOnlyDictionary<string, TemplateField[]> Sheets { get; }

    public Looks Looks { get; }

    public DigestTables Digests { get; }

    /// <summary>All that members say aloud, for those who make the sounds.</summary>
    public IReadOnlyList<SpokenLine> Lines { get; }

    /// <summary>What writers call the members and the people around them, by their numbers.</summary>
    public IReadOnlyDictionary<int, string> Names { get; }

    /// <summary>What members say in the sheets of content/sound, whose sounds are made there.</summary>
    private IEnumerable<SpokenLine> WrittenLines(string folder) =>
        from sheet in SheetSource.All(Path.Combine(folder, "sound"))
        from cue in sheet.Cues
        let says = cue.Says.GetValueOrDefault()
        join member in Source.All("member") on says.Speaker equals member.Name
        select new SpokenLine(member.Number, sheet.Name, cue.Name, says.Text);

    /// <param name="folder">The content folder.</param>
    public static WorldContent Read(string folder)
    {
        var texts = TextSource.Read(Path.Combine(folder, "texts"));
        var world = new WorldDraft(WorldSource.Read(Path.Combine(folder, "world")), new WorldTexts(texts), new(folder));
        // A screen need not be linked yet; its number only has to be its own.
        world.Source.All("place");
        var growth = new Growth(world.Source);
        world.Master.m_player_rank = growth.Ranks();
        MemberTables.Fill(world);
        var lines = VoiceTables.Fill(world);
        new CardTables(world, growth).Fill();
        lines.AddRange(Trainings.Fill(world));
        ProgramTables.Fill(world);
        ActTables.Fill(world);
        StoryTables.Fill(world);
        ShopTables.Fill(world);
        MissionTables.Fill(world);
        JobTables.Fill(world);
        lines.AddRange(JobTalks.Calls(world));
        lines.AddRange(DigestTables.Calls(world));
        CampaignTables.Fill(world);
        HomeTables.Fill(world);
        new EventTables(world, growth).Fill();
        OutingTalks.Fill(world);
        PrizeBoxTables.Fill(world);
        AnniversaryTables.Fill(world);
        lines.AddRange(VoteTables.Fill(world));
        // Look-ups need every table, be it empty.
        foreach (var table in typeof(MasterObject).GetFields()
            .Where(field => field.FieldType.IsArray && field.GetValue(world.Master) is null))
            table.SetValue(world.Master, Array.CreateInstance(table.FieldType.GetElementType()!, 0));
        var content = new WorldContent(world, growth, lines, texts, folder);
        return world.Source.FirstLeftover() is { } leftover ? throw leftover : content;
    }
}
