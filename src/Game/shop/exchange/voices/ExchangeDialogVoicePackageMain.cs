/*
 * Lists the offers of one voice category in the sets dialog, those that can still be had first.
 * Init comes before all else, since the count and ResetList read the category it stores.
 */
namespace K7.Game;

/// <summary>The offers of one category of voice sets.</summary>
public sealed class ExchangeDialogVoicePackageMain : Component
{
    [Authored] private CommonCamScrollView m_scroll = null!;

    private readonly List<int> m_idList = [];
    private ExchangeVoiceCategoryData m_categoryData = null!;

    public int countGettable => m_categoryData.countGettable;

    public void Init(ExchangeVoiceCategoryData category)
    {
        m_categoryData = category;
        Sort();
        m_scroll.OnStart(AppSceneExchange.PathVoiceSet, m_idList, AppSceneExchange.TagName);
    }

    public void ResetList()
    {
        Sort();
        m_scroll.OnFilter(null, false);
    }

    private void Sort()
    {
        // Refilled in place, not replaced, because the scroll view was given this very list.
        m_idList.Clear();
        m_idList.AddRange(ExchangeOffers.IdsInOrder(m_categoryData.mExchangeObjList));
    }
}
