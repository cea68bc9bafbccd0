using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.Json;
using K7.Api.Codec;

namespace K7.Server.World;

using EventReply = Api.Info.Event.Response;
using LowReply = Api.Info.Low.Response;

/// <summary>
/// Everything there is in the game that belongs to no player: the master tables that clients get too, and the rules that they
/// don't. It never changes while the server runs, so any thread may read it.
/// </summary>
public sealed class GameWorld
{
    /// <summary>Skills have fractions and flags, which the wire form hasn't.</summary>
    public static readonly JsonSerializerOptions SkillFormat = new() { IncludeFields = true };

    private readonly Dictionary<int, MCardObject> _cards;
    private readonly Dictionary<int, MCharaObject> _charas;
    private readonly Dictionary<int, MItemObject> _items;
    private readonly Dictionary<int, MPlayerRankObject> _ranks;

    /// <param name="revision">Another number for other content. Clients ask for the tables again when it has changed.</param>
    public GameWorld(MasterObject master, WorldRules rules, int revision = 2)
    {
        Revision = revision;
        Master = master;
        Rules = rules;
        _cards = Index(master.m_card, row => row.card_id);
        _charas = Index(master.m_chara, row => row.chara_id);
        _items = Index(master.m_item, row => row.item_id);
        _ranks = Index(master.m_player_rank, row => row.player_rank);
        TopRank = _ranks.Count == 0 ? 1 : _ranks.Keys.Max();
        LowData = MakeLowData();
        EventData =
            new EventReply.Main { event_revision = revision, master = CopyTables(master, new EventReply.Master.MasterObject()) };
    }

    public MasterObject Master { get; }

    public WorldRules Rules { get; }

    public SkillBook Skills => SkillSource.Value;

    /// <summary>Skills are read when the first one is asked for; the start has no time for them.</summary>
    public Lazy<SkillBook> SkillSource { get; init; } = new();

    public int TopRank { get; }

    /// <summary>What api/info/low answers: the tables and rules that seldom change.</summary>
    public LowReply.Main LowData { get; }

    /// <summary>What api/info/event answers: the tables of events.</summary>
    public EventReply.Main EventData { get; }

    public int Revision { get; }

    /// <summary>Reads the world that lies in a folder of packed content.</summary>
    public static GameWorld Load(string contentFolder)
    {
        var master = File.ReadAllBytes(Path.Combine(contentFolder, "server", "master.dat"));
        var rules = File.ReadAllBytes(Path.Combine(contentFolder, "server", "rules.dat"));
        // Made of the content, the number is the same on every server that has it. Clients without any data send 1.
        var digest = SHA256.HashData([.. SHA256.HashData(master), .. SHA256.HashData(rules)]);
        var revision = 2 + (BinaryPrimitives.ReadInt32LittleEndian(digest) & 0x3fff_ffff);
        return new GameWorld(
            MsgPackSerializer<MasterObject>.GetSerializer().Unpack(master)!,
            MsgPackSerializer<WorldRules>.GetSerializer().Unpack(rules)!, revision)
        {
            SkillSource = new(() => JsonSerializer.Deserialize<SkillBook>(
                File.ReadAllBytes(Path.Combine(contentFolder, "server", "skills.json")), SkillFormat)!),
        };
    }

    public MCardObject? Card(int cardId) => _cards.GetValueOrDefault(cardId);

    public MCharaObject? Chara(int charaId) => _charas.GetValueOrDefault(charaId);

    public MItemObject? Item(int itemId) => _items.GetValueOrDefault(itemId);

    public MPlayerRankObject? Rank(int playerRank) => _ranks.GetValueOrDefault(playerRank);

    /// <summary>The master tables as a client gets them, which is told at the same time what else it needs anew.</summary>
    /// <param name="slot">Of the calendar. Each has another revision, at which clients show the news.</param>
    public MasterObject MasterFor(MasterObject dated, int slot, bool lowChanged, bool eventChanged, bool manifestChanged)
    {
        var master = CopyTables(dated, new MasterObject());
        master.basic_revision = Revision + slot;
        master.low_revision_flag = lowChanged ? 1 : 0;
        master.event_revision_flag = eventChanged ? 1 : 0;
        master.manifesto_revision_flag = manifestChanged ? 1 : 0;
        return master;
    }

    private LowReply.Main MakeLowData()
    {
        // A part of the main story ends with the last episode of its acts.
        var last = from episode in Master.m_story_episode ?? []
                   join act in Master.m_story_act ?? [] on episode.act_id equals act.act_id
                   group episode by act.section_id into part
                   select new LowReply.Story.Last.LastObject
                   {
                       section_id = part.Key,
                       act_id = part.Last().act_id,
                       episode_id = part.Last().episode_id,
                   };
        var tables = CopyTables(Master, new LowReply.Master.MasterObject());
        tables.m_product_set =
            [.. (Rules.shop_sets ?? []).Select(set => new Api.Shopset.List.Response.Products.LowProductsObject
            {
                box_id = set.box_id, product_id = set.product_id,
            })];
        return new LowReply.Main
        {
            low_revision = Revision,
            card = Rules.card,
            story = new() { last = [.. last] },
            performance = new() { add_training_card_appear = Rules.add_training_card_appear },
            user = new() { card_max_extension = Rules.card_max_extension, card_storage_count_max = Rules.card_storage_count_max },
            master = tables,
        };
    }

    // Fills the members that both records have.
    private static T CopyTables<T>(MasterObject master, T copy) where T : class
    {
        foreach (var field in typeof(T).GetFields())
        {
            if (typeof(MasterObject).GetField(field.Name) is { } table)
                field.SetValue(copy, table.GetValue(master));
        }
        return copy;
    }

    private static Dictionary<int, T> Index<T>(T[]? rows, Func<T, int> key)
    {
        var index = new Dictionary<int, T>();
        foreach (var row in rows ?? [])
            index.TryAdd(key(row), row);
        return index;
    }
}
