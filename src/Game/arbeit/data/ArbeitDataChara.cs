/*
 * Turns the card numbers of the pair into card ids, character ids and their talk. The constructor
 * runs create, which finds the characters first because the relation is searched by their ids. The
 * words themselves stay unset until Change names a place.
 */
using Path = K7.Game.AppSceneArbeit.Path;

namespace K7.Game;

/// <summary>The two who work, the left one first, and what they have to say.</summary>
public sealed partial class ArbeitDataChara
{
    private readonly int m_areaId;
    private readonly string m_tagName;

    public ArbeitDataChara(long[] cardNums, int areaId, string tagName)
    {
        (m_areaId, m_tagName) = (areaId, tagName);
        create(cardNums);
    }

    public int[] CardIds { get; private set; } = [];

    public int[] CharaIds { get; private set; } = [];

    public TalkData Talk { get; private set; } = null!;

    public void create(long[] cardNums)
    {
        createChara(cardNums);
        createTalkData();
    }

    /// <summary>
    /// The second path of each card goes by position, counted from 1: the left worker is 1, the
    /// right one 2.
    /// </summary>
    public List<string> DownloadPaths() =>
        [.. CardIds.SelectMany((cardId, i) => new[] { SysPath.GetSdChr(cardId), Path.GetSdChr(i + 1) }), Path.ArbeitSdChr];

    public void Change(int spotId) => initTalkData(spotId);

    /// <summary>A pair without words for this place has none: it doesn't repeat those of another.</summary>
    public void initTalkData(int spotId)
    {
        var talks = AppResourceManager.Load<ArbeitSpotTalkDataScriptableObject>(Path.GetTalkArea(m_areaId), m_tagName);
        Talk.SetTalkData(talks?.talkList?.FirstOrDefault(spot => spot.spotId == spotId)
            ?.dataList?.FirstOrDefault(talk => Talk.IsExsitRelationData && talk.pairId == Talk.PairId));
    }

    /// <summary>
    /// A card that isn't found becomes 0 and keeps its position, so left and right don't shift.
    /// </summary>
    private void createChara(long[] cardNums)
    {
        CardIds = Array.ConvertAll(cardNums, number => SysUser.GetCardObject(number)?.card_id ?? 0);
        CharaIds = Array.ConvertAll(CardIds, cardId => SysMaster.GetCardObject(cardId)?.chara_id ?? 0);
    }

    /// <summary>
    /// The sides don't matter: characters 3 and 7 also find a row with 7 on the left and 3 on the
    /// right.
    /// </summary>
    private void createTalkData()
    {
        Talk = new TalkData(CharaIds);
        var master = AppResourceManager.Load<ArbeitTalkMasterDataScriptableObject>(Path.AssetTalkMaster, m_tagName);
        Talk.SetRelationData(master?.relationList?.FirstOrDefault(row =>
            Array.TrueForAll(CharaIds, id => id == row.charaLeftId || id == row.charaRightId)));
    }
}
