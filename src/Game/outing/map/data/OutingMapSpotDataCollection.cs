/*
 * Keeps the spots sorted and answers which is the newest and which to select on arrival. The
 * sorting matters, because the newest is simply the last open one and the fallback is the first.
 */
namespace K7.Game;

/// <summary>The four spots of a map, in their order.</summary>
public sealed class OutingMapSpotDataCollection(IEnumerable<OutingMapSpotData> spots)
{
    private readonly List<OutingMapSpotData> m_spotDataList = [.. spots.OrderBy(spot => spot.OutingSpot)];

    public int Count => m_spotDataList.Count;

    public OutingMapSpotData? GetSpotDataBy(Sys.OutingSpot spot) => m_spotDataList.Find(data => data.OutingSpot == spot);

    public OutingMapSpotData? GetSpotDataBy(int spotId) => GetSpotDataBy((Sys.OutingSpot)spotId);

    /// <summary>
    /// Finds one in every case, as the first spot is never closed.
    /// </summary>
    public OutingMapSpotData GetNewestSpotData() => m_spotDataList.FindLast(spot => spot.IsOpen)!;

    /// <summary>Where the player most likely wants to go on.</summary>
    public OutingMapSpotData GetDefaultSelectSpotData()
    {
        var (scene, first, stored) = (AppSceneOutingMap.Instance!, m_spotDataList[0], OutingMapUtil.LoadSelectedSpot());
        // The first rule that yields a spot wins, and 0 matches none, so an unnamed spot falls
        // through. The stored spot counts only for the same event: 1203 selects spot 3 in event 12
        // and is ignored in event 13.
        return GetSpotDataBy(scene.SpecifiedSpotId ?? 0)
            ?? (scene.IsEventEnd ? first : null)
            ?? m_spotDataList.Find(spot => spot.IsAct)
            ?? m_spotDataList.Find(spot =>
                spot.OutingMapLessonData is { } lesson && ActingUtil.ContinueIn(lesson.ProgramId, lesson.LessonId) is not null)
            ?? (GetNewestSpotData() is { IsClear: false } newest ? newest : null)
            ?? (OutingMapUtil.GetEventIdFrom(stored) == scene.EventId ? GetSpotDataBy(OutingMapUtil.GetSpotIdFrom(stored)) : null)
            ?? first;
    }
}
