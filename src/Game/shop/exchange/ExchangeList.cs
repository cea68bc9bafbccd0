/*
 * Keeps the ids behind the three tabs' scroll views and rebuilds them when offers, filter or order
 * change. Init groups the voice offers into categories, fills each list and starts its view; later
 * changes go through RefreshScrollView. Card and item lists hold offer ids, the voice list holds
 * category ids. A tab with nothing to offer is reported through the callback given to Init.
 */
using TabType = K7.Game.AppSceneExchange.TabType_Ex;

namespace K7.Game;

/// <summary>The lists of the three tabs. Those of cards and items hold offers, that of voices holds categories of them.</summary>
public sealed class ExchangeList : CommonAnimatorObject
{
    [Authored] private ExchangeScrollView[] m_list = [];

    /// <summary>
    /// Indexed by tab value minus one, since TabType starts at 1.
    /// </summary>
    private readonly List<int>[] _ids = [[], [], []];
    private Action<TabType>? greyedOutTab;
    private List<Enum>? m_voice_filter_state;
    private CommonSortButtonSet.ArrowType m_voice_arrow_state;

    public TabType CurrentTabType { get; private set; }

    private static List<ExchangeVoiceCategoryData> Categories => AppSceneExchange.Instance!.exchangeVoiceCategoryDataList;

    public void Init(Action<TabType> greyOut)
    {
        greyedOutTab = greyOut;
        // Categories must exist before the loop, because resetList reads them for the voice tab.
        initVoiceCategoryList(TabType.Voice);
        foreach (var tab in Enum.GetValues<TabType>())
        {
            resetList(tab);
            getScrollView(tab).OnStart(
                tab == TabType.Voice ? AppSceneExchange.PathVoiceCategory : AppSceneExchange.PathItem, getListValue(tab),
                AppSceneExchange.TagName);
        }
    }

    public void SetActive(TabType shown)
    {
        CurrentTabType = shown;
        foreach (var tab in Enum.GetValues<TabType>())
            getScrollView(tab).SetActive(tab == shown);
    }

    public void RefreshScrollView(TabType tab, bool resetPos)
    {
        resetList(tab);
        getScrollView(tab).OnFilter(null, resetPos);
    }

    public void Reverse(TabType tab, CommonSortButtonSet.ArrowType arrow)
    {
        m_voice_arrow_state = arrow;
        RefreshScrollView(tab, true);
    }

    public void OnFilter(TabType tab, List<Enum> selection)
    {
        m_voice_filter_state = selection;
        RefreshScrollView(tab, true);
    }

    public bool IsBlank(TabType tab) => getListValue(tab).Count == 0;

    public List<int> getListValue(TabType tab) => _ids[(int)tab - 1];

    public ExchangeScrollView getScrollView(TabType tab) => m_list.First(list => list.ExchangeType == tab);

    /// <summary>Without the data that group them, all sets are in one category.</summary>
    public void initVoiceCategoryList(TabType tab)
    {
        var data = ExchangeVoiceDataSet.Load(AppSceneExchange.TagName) ?? new();
        Categories.Clear();
        // Voice sets without an option id are looked up as 0. The categories live in the scene, so
        // they are cleared before being built again.
        foreach (var offers in ExchangeOffers.Listed(tab).GroupBy(offer => data.GetCategoryId(offer.Reward().option_id ?? 0)))
        {
            var category = new ExchangeVoiceCategoryData(offers.Key);
            category.SetExplain(data.GetCategoryExplain(offers.Key));
            foreach (var offer in offers)
                category.AddExchangeObj(offer);
            category.Init();
            Categories.Add(category);
        }
    }

    private void resetList(TabType tab)
    {
        var ids = getListValue(tab);
        // Refilled in place, so the list given to the scroll view in OnStart stays the one in use.
        ids.Clear();
        ids.AddRange(tab == TabType.Voice ? CategoryIds() : ExchangeOffers.IdsInOrder(ExchangeOffers.Listed(tab)));
        // For voices the categories are counted, not the ids: a filter that hides them all leaves
        // the list blank but must not grey out the tab.
        if ((tab == TabType.Voice ? Categories.Count : ids.Count) == 0)
            greyedOutTab?.Invoke(tab);
    }

    private IEnumerable<int> CategoryIds()
    {
        Categories.ForEach(category => category.SetEnableGet());
        var shown =
            AppSceneExchange.GetExchangeCategoryVoiceList(m_voice_filter_state ?? ExchangeVoiceFilter.Everything, Categories);
        // Reversing comes before the sort on purpose. OrderBy is stable and puts false before
        // true, so categories with nothing gettable stay last in either direction: A(2), B(0),
        // C(1) become A, C, B, or C, A, B when the arrow is down.
        if (m_voice_arrow_state == CommonSortButtonSet.ArrowType.Down)
            shown.Reverse();
        return shown.OrderBy(category => category.countGettable == 0).Select(category => category.categoryId);
    }
}
