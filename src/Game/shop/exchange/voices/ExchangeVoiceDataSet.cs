/*
 * Keeps two tables loaded as one asset: which category a voice package belongs to, and the text
 * that explains each category. The category number joins them, so a package's explanation is found
 * by GetCategoryId and then GetCategoryExplain. The tables can also be built by hand, with Clear
 * and then the two Add methods.
 */
namespace K7.Game;

/// <summary>Which sets of voices belong together at the exchange, and what is said about each such category.</summary>
[Authored]
public sealed class ExchangeVoiceDataSet
{
    private const string Path = "ScriptableObject/Exchange/ExchangeVoiceDataSet.asset";

    private List<ExchangeVoiceCategory> m_exchangeVoiceCategoryList = [];
    private List<ExchangeVoiceCategoryInfo> m_exchangeVoiceCategoryInfoList = [];

    public static void Download(string tagName) => SysDownload.Download(Path, tagName);

    public static ExchangeVoiceDataSet? Load(string tagName) => AppResourceManager.Load<ExchangeVoiceDataSet>(Path, tagName);

    /// <summary>0 for a set that is in none.</summary>
    public int GetCategoryId(int packageId) =>
        m_exchangeVoiceCategoryList.Find(row => row.m_packageId == packageId)?.m_categoryId ?? 0;

    /// <summary>
    /// A category without a row has an empty explanation. If several rows share a number, the first
    /// counts.
    /// </summary>
    public string GetCategoryExplain(int categoryId) =>
        m_exchangeVoiceCategoryInfoList.Find(row => row.m_categoryId == categoryId)?.m_explain ?? "";

    /// <summary>
    /// Both tables go together, so that no explanation is left without its category.
    /// </summary>
    public void Clear() => (m_exchangeVoiceCategoryList, m_exchangeVoiceCategoryInfoList) = ([], []);

    public void CategoryAdd(ExchangeVoiceCategory category) => m_exchangeVoiceCategoryList.Add(category);

    public void CategoryInfoAdd(ExchangeVoiceCategoryInfo info) => m_exchangeVoiceCategoryInfoList.Add(info);

    [Authored]
    public sealed class ExchangeVoiceCategory
    {
        public int m_packageId;
        public int m_categoryId;
    }

    [Authored]
    public sealed class ExchangeVoiceCategoryInfo
    {
        public int m_categoryId;
        public string m_explain = "";
    }
}
