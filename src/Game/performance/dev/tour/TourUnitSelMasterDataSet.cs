/*
 * Lists the files for the casting screen, grouped by kind, in one asset that all tours share, so
 * neither Download nor Load takes a tour's number. Load returns null until the asset has been
 * downloaded.
 */
namespace K7.Game;

/// <summary>What stands behind the casting of every tour.</summary>
[Authored]
public sealed class TourUnitSelMasterDataSet
{
    /// <summary>
    /// Used as it stands, for it has no placeholder to fill.
    /// </summary>
    public const string m_kAssetPathFormat = "ScriptableObject/TourUnitSel/Master/Master.asset";

    public List<TourUnitSelMasterData> tourUnitSelDataList = [];

    public static AppResourceManager.Request Download(string tagName) =>
        AppResourceManager.Download(m_kAssetPathFormat, tagName);

    public static TourUnitSelMasterDataSet? Load(string tagName) => AppResourceManager.IsDownloaded(m_kAssetPathFormat)
        ? AppResourceManager.Load<TourUnitSelMasterDataSet>(m_kAssetPathFormat, tagName)
        : null;

    public void Add(TourUnitSelMasterData data) => tourUnitSelDataList.Add(data);

    public void Clear() => tourUnitSelDataList = [];
}

[Authored]
public sealed class TourUnitSelMasterData : TourFiles<kTourUnitSelDownloadType>;

public enum kTourUnitSelDownloadType
{
    None,
    Link_Obj,
    TimelineAssetList,
    TimelineEmoIconFile,
}
