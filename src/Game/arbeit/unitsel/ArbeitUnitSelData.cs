/*
 * Answers questions about places, pairs and members for the list, the slots and the talk dialog.
 * Create must have run first: it fills Arbeit from the user's tables and then, a step later, loads
 * the relation texts. Places can be looked up by position, in the order of the user's rows, or by
 * id. Whether a pair has worked somewhere is not stored here but read from the user's tables at
 * each call.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The player's places, the members, how they get along, and which of their talks have been heard.</summary>
public sealed partial class ArbeitUnitSelData(string tagName)
{
    public const string PathMain = "Prefab/UI/ArbeitUnitSel/ArbeitUnitSel.prefab";
    public const string PathSpot = "Prefab/UI/ArbeitUnitSel/ArbeitUnitSel_SpotList_Item.prefab";
    public const string PathTalkItem = "Prefab/UI/ArbeitUnitSel/DialogContW_TalkComp_Item.prefab";
    public const string PathTalkList = "Prefab/UI/ArbeitUnitSel/DialogContW_TalkComp_Scroll.prefab";
    public const string PathNames = "Prefab/UI/ArbeitUnitSel/DialogContW_FilterBtn_ChrName.prefab";

    public static readonly string[] Paths =
        [PathMain, PathSpot, AppSceneArbeit.Path.AssetTalkMaster, PathTalkItem, PathTalkList, PathNames];

    /// <summary>
    /// Keyed by the pair in the order of the asset; GetRelationText tries both orders.
    /// </summary>
    private readonly Dictionary<(int Left, int Right), string> m_relationList = [];

    public ArbeitData Arbeit { get; } = new();

    public CharaData Chara { get; } = new();

    /// <summary>Whether both have worked at the place, if not with each other.</summary>
    public static bool IsClearPair(int areaId, int spotId, int[]? charaIds) =>
        charaIds is [var first, var second] && Array.Exists(SysUser.Instance.u_workspot_chara ?? [], row =>
            row.workarea_id == areaId && row.workspot_id == spotId && Has(row, first) && Has(row, second));

    public IEnumerator Create()
    {
        Arbeit.Create();
        yield return null;
        CreateRelationData();
    }

    public void CreateRelationData()
    {
        // Emptied first, so that a second call replaces the texts instead of keeping the old ones
        // through TryAdd.
        m_relationList.Clear();
        var master = AppResourceManager.Load<ArbeitTalkMasterDataScriptableObject>(AppSceneArbeit.Path.AssetTalkMaster, tagName);
        // If a pair is listed twice in the same order, the first text stays. A missing asset
        // leaves the list empty.
        foreach (var row in master?.relationList ?? [])
            m_relationList.TryAdd((row.charaLeftId, row.charaRightId), row.relation);
    }

    /// <summary>
    /// Gives null for a pair without a text and an empty text when there aren't exactly two ids, so
    /// callers still have to handle null.
    /// </summary>
    public string? GetRelationText(int[]? charaIds) => charaIds is [var first, var second]
        ? m_relationList.GetValueOrDefault((first, second)) ?? m_relationList.GetValueOrDefault((second, first))
        : "";

    public OrderedDictionary<int, ArbeitData.SpotData>? GetSpotDictionary(int areaId) =>
        Arbeit.areaList.TryGetValue(areaId, out var area) ? area.spotDataList : null;

    public int SpotCount(int areaId) => GetSpotDictionary(areaId)?.Count ?? 0;

    /// <summary>
    /// Builds a new list at each call, so callers may reorder it without touching the stored
    /// places.
    /// </summary>
    public List<ArbeitData.SpotData> GetSpotList(int areaId) => GetSpotDictionary(areaId)?.Values.ToList() ?? [];

    public ArbeitData.SpotData? GetSpotDataFromIdx(int areaId, int index) => GetSpotList(areaId).ElementAtOrDefault(index);

    public ArbeitData.SpotData? GetSpotDataFromId(int areaId, int spotId) =>
        GetSpotList(areaId).Find(spot => spot.spotId == spotId);

    /// <summary>
    /// Member ids start at 1 and bits at 0: id 1 gives 64 % 64 = bit 0, id 2 gives bit 1. Id 0, an
    /// empty slot, lands on bit 63, the sign bit, whose result is not above zero, so it doesn't
    /// match.
    /// </summary>
    private static bool Has(UWorkspotCharaObject row, int charaId) => (row.workspot_chara_bit & (1L << (charaId + 63) % 64)) > 0;

    /// <summary>The members of the troupe, without the people around them.</summary>
    public sealed class CharaData
    {
        private const int Member = 1;

        /// <summary>
        /// Sorted by id because the name filter hands its buttons out in ascending order.
        /// </summary>
        public List<MCharaObject> GetMasterTypeMain() =>
            [.. (SysMaster.Instance.m_chara ?? []).Where(chara => chara.chara_type == Member).OrderBy(chara => chara.chara_id)];

        /// <summary>
        /// Keeps the order of the user's rows; those without a master row fall out at OfType.
        /// </summary>
        public List<MCharaObject> GetUserTypeMain() =>
        [
            .. (SysUser.Instance.u_chara ?? []).Select(chara => SysMaster.GetCharaObject(chara.chara_id))
                .OfType<MCharaObject>().Where(chara => chara.chara_type == Member),
        ];
    }
}
