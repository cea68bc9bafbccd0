/*
 * Lists the files for the stage of one tour, grouped by kind, in an asset whose path comes from
 * the tour's number. Download has to finish before Load, which returns null until the asset is
 * there.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>What the stage of a tour is made of.</summary>
[Authored]
public sealed class TourMainMasterDataSet
{
    public const string m_kAssetPathFormat = "ScriptableObject/Tour/Master/Tour_{0:000}.asset";

    public List<TourMainMasterData> tourMainDataList = [];

    public static AppResourceManager.Request Download(int tourId, string tagName) =>
        AppResourceManager.Download(PathOf(tourId), tagName);

    public static TourMainMasterDataSet? Load(int tourId, string tagName) => AppResourceManager.IsDownloaded(PathOf(tourId))
        ? AppResourceManager.Load<TourMainMasterDataSet>(PathOf(tourId), tagName)
        : null;

    public void Add(TourMainMasterData data) => tourMainDataList.Add(data);

    public void Clear() => tourMainDataList = [];

    /// <summary>
    /// The number is padded to three digits and longer ones are kept whole: 7 gives
    /// "Tour_007.asset", 1234 gives "Tour_1234.asset". The invariant culture keeps the path the
    /// same on every device.
    /// </summary>
    private static string PathOf(int tourId) => string.Format(CultureInfo.InvariantCulture, m_kAssetPathFormat, tourId);
}

[Authored]
public sealed class TourMainMasterData : TourFiles<kTourMainDownloadType>;

public enum kTourMainDownloadType
{
    None,
    UIPanel_Main,
    UIPanel_3D,
    UIPanel_Footer,
    Result_Link_Obj,
    Result_Link_SdChr,
    TourAll_Link_Obj,
    TourAll_Link_SdChr,
    TimelineAssetList,
    TimelineEmoIconFile,
    TimelineVoiceFile,
}
