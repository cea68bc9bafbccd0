/*
 * Holds a show's theater, cast and table, and builds the paths of its files. Construction ends in
 * LoadAsset, which wraps the table in a new AssetMaster and puts the cast in the table's order.
 * Before the table is downloaded the wrapper is there but empty, so LoadAsset has to run again
 * once the file has arrived. PathAssetPerformance and PathSdChr are formats, filled by
 * GetPathMaster and GetPathSdChr.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>What is known of a show: its templates, its table once that is here, and its cast by figure.</summary>
public sealed partial class PerformanceData
{
    public const string PathAll = "Prefab/3D/ShowMain/All/All.prefab";
    public const string PathMain = "Prefab/UI/ShowMain/ShowMain.prefab";
    public const string PathResult = "Prefab/UI/ShowMain/ShowMain_Result.prefab";
    public const string PathRenderTex = "Prefab/3D/ShowMain/RenderTex/UIRoot_RenderTex.prefab";
    public const string PathTouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
    public const string PathAssetPerformance = "ScriptableObject/Performance/Master/performance_{0:000}.asset";
    public const string PathSdChr = "Prefab/3D/ShowMain/SdChr/SdChr{0:00}.prefab";

    private readonly string m_tagName;

    public PerformanceData(int theaterId, int[]? cardIds, string tagName) : this(theaterId, UnitList.Create(cardIds), tagName)
    {
    }

    public PerformanceData(int theaterId, PerformanceTestMain.Charactor[]? charactors, string tagName)
        : this(theaterId, UnitList.Create(charactors), tagName)
    {
    }

    private PerformanceData(int theaterId, UnitList? unit, string tagName)
    {
        (TheaterId, Unit, m_tagName) = (theaterId, unit, tagName);
        // Needs the values set above, since it builds the path from TheaterId and reorders Unit.
        LoadAsset();
    }

    public static string[] PrefabPaths =>
    [
        PathAll, PathMain, PathResult, PathRenderTex, PathTouchScreen,
        .. Enumerable.Range(1, PerformanceUnitSelManager.CastSize).Select(GetPathSdChr),
    ];

    public int TheaterId { get; }

    public UnitList? Unit { get; }

    public AssetMaster Asset { get; private set; } = null!;

    /// <summary>
    /// Pads to two digits, so 3 ends in SdChr03.prefab.
    /// </summary>
    public static string GetPathSdChr(int number) => string.Format(CultureInfo.InvariantCulture, PathSdChr, number);

    /// <summary>
    /// Pads to three digits, so theater 12 ends in performance_012.asset.
    /// </summary>
    public string GetPathMaster() => string.Format(CultureInfo.InvariantCulture, PathAssetPerformance, TheaterId);

    /// <summary>Reads the table, if it is here. A second reading leaves the cast in the same order.</summary>
    public void LoadAsset()
    {
        Asset = new(getAssetMaster());
        idxChange();
    }

    public void create() => LoadAsset();

    /// <summary>
    /// Null while the file isn't here, which AssetMaster treats as a table without entries.
    /// </summary>
    private PerformanceDownloadScriptableObject? getAssetMaster() => AppResourceManager.IsDownloaded(GetPathMaster())
        ? AppResourceManager.Load<PerformanceDownloadScriptableObject>(GetPathMaster(), m_tagName)
        : null;

    private void idxChange()
    {
        if (Asset.Order is { } order)
            Unit?.ChangeOrder(order);
    }

    /// <summary>The table by kinds, in its own order.</summary>
    public sealed class AssetMaster(PerformanceDownloadScriptableObject? asset)
    {
        public PerformanceDownloadScriptableObject? Asset => asset;

        /// <summary>
        /// Groups of the same kind are joined at their first appearance, as a key may occur only
        /// once: A with x, B with y and A with z become A with x, z and B with y.
        /// </summary>
        public OrderedDictionary<kPerformanceDownloadType, PerformanceDownloadScriptableData[]> All { get; } = new(
            (asset?.placeList ?? []).GroupBy(group => group.type, group => group.dataList)
                .Select(kind => KeyValuePair.Create(kind.Key, kind.SelectMany(entries => entries).ToArray())));

        /// <summary>
        /// An empty list gives null and not an empty array, because ChangeOrder would take an empty
        /// order as complete and clear the cast.
        /// </summary>
        public int[]? Order => asset?.idxList is [_, ..] list ? Array.ConvertAll(list, entry => entry.order) : null;

        public PerformanceDownloadScriptableData[]? Get(kPerformanceDownloadType type) => All.GetValueOrDefault(type);
    }
}
