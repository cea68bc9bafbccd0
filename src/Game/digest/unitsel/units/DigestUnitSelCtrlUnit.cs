/*
 * Builds the unit pages and keeps the choice of unit in step with the page on show. OnAwake is a
 * coroutine: it creates the pages, lays them out, sorts the cards once, sets up each page in turn,
 * and only then listens for page changes. From then on a turned page becomes SelectedDeckNo, and
 * the start button and the estimate follow. ChangeUnitInfo and SetPtLabelAdlib pass changes on to
 * the pages that exist by then.
 */
using System.Collections;
using static K7.Game.DigestUnitSelUtil;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>The six units, a page each. The one on show is the one that plays.</summary>
public sealed partial class DigestUnitSelCtrlUnit : CommonAnimatorObject
{
    public const string PathPage = "Prefab/UI/DigestUnitSel/DigestUnitSel_Unit_Item.prefab";

    private readonly SortedDictionary<int, DigestUnitSelUnitItemMain> m_digestUnitSelUnitItemMainList = [];
    [Part] private UIScrollViewCamera m_scrollViewCamera = null!;

    public IEnumerator OnAwake(DigestUnitSelCtrlBtnSet btnSet, Action<uint, Sys.DigestGuestType> onClickItem)
    {
        SetActive(true);
        var m_linkItem = m_scrollViewCamera.LinkItem;
        for (var unitNo = 1; unitNo <= AppSceneDigest.DeckCount; unitNo++)
        {
            var page = AppUIManager.CreateInstance(PathPage, m_linkItem, AppSceneDigest.TagName);
            page.Name = $"Unit_{unitNo}";
            m_digestUnitSelUnitItemMainList[unitNo] = page.GetComponent<DigestUnitSelUnitItemMain>()!;
            yield return null;
        }
        // Has to wait for the loop above, as it reaches only the children that exist by now.
        m_linkItem.SetLayerChildren(Layers.Find(UIScrollViewCameraBase.LayerName), false);
        m_scrollViewCamera.Reposition();
        yield return null;

        var m_supportExtractionList = CardsByStrength();
        yield return null;

        // The pages share one sorted list, and each gets maybePtCalculation to ask for its
        // estimate.
        foreach (var (unitNo, page) in m_digestUnitSelUnitItemMainList)
            yield return page.OnAwake(unitNo, btnSet, onClickItem, m_supportExtractionList, maybePtCalculation);
        m_scrollViewCamera.pageChangeCallBack = unitNo =>
        {
            // Comes first, because SetStartBtn judges the unit that this number names.
            Act.PlayInfo.SelectedDeckNo = unitNo;
            btnSet.SetStartBtn();
            btnSet.MaybePtOut(() => btnSet.ViewMaybePt(unitNo));
        };
        yield return null;
    }

    /// <summary>Turns to a unit's page at once.</summary>
    public void Refresh(int num) => m_scrollViewCamera.Refresh(num);

    public void ChangeUnitInfo()
    {
        foreach (var page in m_digestUnitSelUnitItemMainList.Values)
            page.SetUnitInfo();
    }

    public void SetPtLabelAdlib(int boost)
    {
        foreach (var page in m_digestUnitSelUnitItemMainList.Values)
        {
            page.SetPtLabelAdlibLead(boost);
            page.SetPtLabelAdlibGuest(boost);
        }
    }

    /// <summary>All the player's cards, from which each unit takes its supporters.</summary>
    private static List<long> CardsByStrength()
    {
        // The act's attribute decides first; between two cards of equal value the rarer comes
        // first, then the newer.
        var strength = Acting.Pick(Act.BasicInfo.attrType, SortType.Comedy, SortType.Action, SortType.Serious, SortType.Comedy);
        return CardSortFilterManager.SortFilter(
            [OrderType.Descending, OrderType.Descending, OrderType.Descending], [strength, SortType.Rarity, SortType.GetDate],
            new SortFilterCommon.FilterData(), [.. SysMaster.Instance.m_event_boost_card ?? []], false);
    }
}
