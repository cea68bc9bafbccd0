/*
 * Builds one SpotData for each place of the area in the master table and answers questions about
 * them by id or by index. Whether a place is open is settled once, in the constructor; the end of
 * its rest is read again by DataUpdate, and the time that remains is worked out on each call.
 * DownloadPaths has to fetch the area's own data before it can finish its list, because the
 * sequences and props are named there.
 */
using System.Collections;
using Path = K7.Game.AppSceneArbeit.Path;

namespace K7.Game;

/// <summary>The places of an area, the closed ones too.</summary>
public sealed class ArbeitDataSpot
{
    /// <summary>
    /// Places are near up to 7.5 and again from 22.5 on, so 5 and 25 are in range and 15 is between
    /// two.
    /// </summary>
    private const float m_dispRangeHalfAngle = 7.5f;

    private readonly int m_areaId;
    private readonly string m_tagName;

    public ArbeitDataSpot(int areaId, string tagName)
    {
        (m_areaId, m_tagName) = (areaId, tagName);
        foreach (var row in (SysMaster.Instance.m_workspot ?? []).Where(row => row.workarea_id == areaId))
        {
            // The order of the rows becomes the index used by GetSpotDataForIdx. Without a user
            // status the rank comparison is false, so the place counts as closed.
            SpotList[row.workspot_id] = new SpotData
            {
                spotId = row.workspot_id,
                spotName = SysString.GetD_ArbeitSpot(row.workspot_name_id),
                openFlg = SysUser.Instance.u_status?.player_rank >= row.spot_open_rank,
                enableTime = GetSpotEnableTime(row.workspot_id),
                dropItemList = row.random_reward_item?.item_event_info ?? [],
            };
        }
    }

    public sealed class SpotData
    {
        public int spotId;
        public string spotName = "";
        public bool openFlg;
        public DateTime enableTime;
        public ItemEventInfoObject[] dropItemList = [];
    }

    public OrderedDictionary<int, SpotData> SpotList { get; } = [];

    public int OpenCnt => SpotList.Values.Count(spot => spot.openFlg);

    /// <summary>Whether the town stands near a place, and not between two.</summary>
    public static bool IsDispRange(float currentAngle) =>
        Math.Abs(currentAngle) is <= m_dispRangeHalfAngle or >= 3 * m_dispRangeHalfAngle;

    public SpotData? GetSpotData(int spotId) => SpotList.TryGetValue(spotId, out var spot) ? spot : null;

    public SpotData? GetSpotDataForIdx(int idx) => idx >= 0 && idx < SpotList.Count ? SpotList.GetAt(idx).Value : null;

    public bool IsSpotOpen(int spotId) => GetSpotData(spotId) is { openFlg: true };

    public bool[] GetSpotOpenFlgs() => [.. SpotList.Values.Select(spot => spot.openFlg)];

    /// <summary>
    /// Reads m_areaId, which the constructor must therefore set before its loop. A place without a
    /// row of the user's has no date and so is free now.
    /// </summary>
    public DateTime GetSpotEnableTime(int spotId) => CoolDown.EndOf(
        Array.Find(SysUser.Instance.u_workspot ?? [], row => row.workarea_id == m_areaId && row.workspot_id == spotId));

    /// <summary>
    /// For an unknown place nothing is assigned, and the right side isn't even worked out.
    /// </summary>
    public void DataUpdate(int spotId) => GetSpotData(spotId)?.enableTime = GetSpotEnableTime(spotId);

    /// <summary>
    /// An unknown place gives zero, so IsEnable is true for it; IsSpotOpen is the one that says
    /// false.
    /// </summary>
    public TimeSpan GetRemainTime(int spotId) => GetSpotData(spotId) is { } spot ? CoolDown.Until(spot.enableTime) : default;

    public bool IsEnable(int spotId) => GetRemainTime(spotId) == TimeSpan.Zero;

    public IEnumerator DownloadPaths(Action<List<string>> result)
    {
        List<string> paths =
        [
            Path.GetTalkArea(m_areaId), Path.GetAreaEnv(m_areaId), Path.GetAreaAudience(m_areaId),
            .. SpotList.Keys.Select(spotId => Path.GetAreaSpot(m_areaId, spotId)),
            SysPath.GetIcon((int)Sys.ItemType.FreeDiamond, null),
            .. SpotList.Values.SelectMany(spot => spot.dropItemList).Select(drop => SysPath.GetIcon(drop.type, drop.option_id)),
        ];
        // The Load below needs this file, so the wait can't be moved after it. If loading gives
        // null, empty tables stand in and only the paths above are returned.
        yield return AppResourceManager.Download(Path.GetArea(m_areaId), m_tagName);
        var area = AppResourceManager.Load<ArbeitDataScriptableObject>(Path.GetArea(m_areaId), m_tagName) ?? new();
        foreach (var set in area.fluxRateList.SelectMany(spot => spot.rateData).Where(set => set.rate >= 1))
            paths.AddRange(Path.GetSeqAct01(set.sequenceId), Path.GetSeqAct02(set.sequenceId), Path.GetSeqAct03(set.sequenceId));
        paths.AddRange(area.fluxPathList.SelectMany(set => set.dataList).Select(prop => prop.TemplatePath));
        result(paths);
    }
}
