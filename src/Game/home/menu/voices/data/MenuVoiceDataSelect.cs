/*
 * Builds the gallery's choice of members from the master data and keeps a count of unheard lines
 * for each. Create fills Select once; after that, Update recounts a single member in place. Both
 * go through createCharaSelectData, which takes the lines from GetMVoiceTarget and checks them
 * against the player's own voice records.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Who can be chosen in the gallery, team by team, and how many of their lines the player hasn't heard yet.</summary>
public sealed class MenuVoiceDataSelect(string tagName) : MenuVoiceDataBase(tagName)
{
    public const string PathItem = "Prefab/UI/Menu/Menu_Voice_Item_Chr";
    public const string PathPanel = "Img/StoryPanel02/StoryPanel02_{0:000}.png";

    private const int MemberOfATeam = 1;

    public enum TeamType
    {
        Spring = 1,
        Summer,
        Autumn,
        Winter,
    }

    public static string[] Paths => [.. Members.Select(chara => SysString.Format(PathPanel, chara.chara_id)), PathItem];

    /// <summary>By team, and then by member.</summary>
    public OrderedDictionary<int, OrderedDictionary<int, ItemData>> Select { get; } = [];

    private static IEnumerable<MCharaObject> Members =>
        (SysMaster.Instance.m_chara ?? []).Where(chara => chara.chara_type == MemberOfATeam);

    public void Create(Action? finish = null)
    {
        // Filled only while empty, so a second call recounts nothing, but finish runs either way.
        if (Select.Count == 0)
            foreach (var chara in Members)
                createCharaSelectData(chara);
        finish?.Invoke();
    }

    /// <summary>Counts again, after the server has learned what was heard.</summary>
    public void Update(int charaId)
    {
        // An id that gives no row, or one of another type, is passed over.
        if (SysMaster.GetCharaObject(charaId) is { chara_type: MemberOfATeam } chara)
            createCharaSelectData(chara);
    }

    private void createCharaSelectData(MCharaObject chara)
    {
        Select.TryAdd(chara.team_type, []);
        var team = Select[chara.team_type];
        // TryAdd keeps an entry that is there already, so a recount changes newNum and leaves the
        // texture on the item.
        team.TryAdd(chara.chara_id, new ItemData(chara.chara_id));
        team[chara.chara_id].newNum = GetMVoiceTarget()
            .Count(voice => voice.chara_id == chara.chara_id && SysUser.GetVoiceObject(voice.voice_id) is { new_flag: > 0 });
    }

    public sealed class ItemData(int charaId)
    {
        public int charaId { get; } = charaId;

        public Texture? texture { get; set; }

        public int newNum { get; set; }
    }
}
