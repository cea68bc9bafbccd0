using K7.Packer.Texts;
using K7.Server.World;

namespace K7.Packer.World;

/// <summary>
/// The world of the game, made of content/world: the tables that clients and server share, the server's rules, and all texts, those of content/texts
/// among them. Making it takes some 50 ms.
/// </summary>
public sealed class WorldContent
{
    private WorldContent(WorldDraft draft, WorldRules rules, TextSource texts)
    {
        Draft = draft;
        Rules = rules;
        Texts = texts;
    }

    public MasterObject Master => Draft.Master;

    /// <summary>What only the server knows.</summary>
    public WorldRules Rules { get; }

    public TextSource Texts { get; }

    /// <summary>What it was made of, for those who make more of it.</summary>
    public WorldDraft Draft { get; }

    /// <param name="content">The content folder.</param>
    public static WorldContent Read(string content)
    {
        var texts = TextSource.Read(Path.Combine(content, "texts"));
        var world = new WorldDraft(WorldSource.Read(Path.Combine(content, "world")), new WorldTexts(texts));
        var growth = new Growth(world.Source);
        world.Master.m_player_rank = growth.Ranks();
        MemberTables.Fill(world);
        VoiceTables.Fill(world);
        CardTables.Fill(world, growth);
        ProgramTables.Fill(world);
        StoryTables.Fill(world);
        ShopTables.Fill(world);
        MissionTables.Fill(world);
        EventTables.Fill(world);
        HomeTables.Fill(world);
        var rules = RuleTables.Make(world, growth);
        return new WorldContent(world, rules, texts);
    }
}
