/*
 * Supplies the talk list with the partners of the chosen member and works out the two progress
 * texts. Create hooks up the scroll view, which stays empty until Change names an area and a
 * member. The rows and both counts read the fields that Change sets, so its order of steps
 * matters.
 */
namespace K7.Game;

/// <summary>The partners of one member, and how many talks have been heard: of that member, and of all.</summary>
public sealed class ArbeitUnitSelTalkCompItemManager
{
    private List<MCharaObject> excludeCharaList = [];
    private int m_areaId;
    private int m_charaId;

    public UIScrollViewCamera List { get; private set; } = null!;

    public string CompAllNum { get; private set; } = "";

    public string CompCharaNum { get; private set; } = "";

    private static ArbeitUnitSelData Data => ArbeitUnitSelDataManager.Instance!.Data;

    private int[] AllSpots =>
        [.. (SysMaster.Instance.m_workspot ?? []).Where(row => row.workarea_id == m_areaId).Select(row => row.workspot_id)];

    public void Create(int areaId, UIScrollViewCamera scroll, string tagName)
    {
        List = scroll;
        // Starts with no rows, as no member has been chosen yet.
        scroll.OnStart(ArbeitUnitSelData.PathTalkItem, 0, tagName, setItem, null);

        void setItem(int index, SceneObject row) => row.GetComponent<ArbeitUnitSelTalkCompItemMain>()!
            .Set(m_areaId, [m_charaId, excludeCharaList.ElementAtOrDefault(index)?.chara_id ?? 0], tagName);
    }

    public void Change(int areaId, int charaId, bool ascending)
    {
        // The total over all pairs doesn't depend on the member, so it is counted again only when
        // the area changes.
        if (areaId != m_areaId)
        {
            // Set before the count, which reads it through AllSpots and compCnt.
            m_areaId = areaId;
            changeCompAll();
        }
        m_charaId = charaId;
        excludeCharaList = Data.Chara.GetUserTypeMain().FindAll(chara => chara.chara_id != charaId);
        // Reverses a list made just above, so the user's own order is untouched.
        if (!ascending)
            excludeCharaList.Reverse();
        changeCompChara();
        List.OnFilter(excludeCharaList.Count, true);
    }

    /// <summary>
    /// Takes out the full-width space between the parts of the name unless it is wanted.
    /// </summary>
    public string CharaFullName(bool withSpace) =>
        SysString.GetCharaFullName(m_charaId) is var name && withSpace ? name : name.Replace("\u3000", "");

    private int compCnt(int spotId, int charaId, IEnumerable<MCharaObject> partners) =>
        partners.Count(partner => ArbeitUnitSelData.IsClearPair(m_areaId, spotId, [charaId, partner.chara_id]));

    private void changeCompChara()
    {
        // Counts what the player has done, against all places and members that exist: 5 places and
        // 13 members make 5 * 12 = 60.
        var done = Data.GetSpotList(m_areaId).Sum(spot => compCnt(spot.spotId, m_charaId, excludeCharaList));
        CompCharaNum = $"{done}/{AllSpots.Length * (Data.Chara.GetMasterTypeMain().Count - 1)}";
    }

    /// <summary>Each member counts with those who come later, so that no pair counts twice.</summary>
    private void changeCompAll()
    {
        var (owned, all) = (Data.Chara.GetUserTypeMain(), Data.Chara.GetMasterTypeMain().Count);
        // For owned members A, B and C it checks AB and AC, then BC, then nothing for C, and adds
        // this up over the places.
        var done = AllSpots.Sum(spotId => owned.Select((chara, i) => compCnt(spotId, chara.chara_id, owned.Skip(i + 1))).Sum());
        // Pairs without regard to order: 13 members give 13 * 12 / 2 = 78, times 5 places 390.
        CompAllNum = $"{done}/{AllSpots.Length * (all * (all - 1) / 2)}";
    }
}
