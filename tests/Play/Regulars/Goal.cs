using K7.Api.Master;
using K7.Game;

namespace K7.Play.Regulars;

/// <summary>The last point reward of a running event, and how far the player has come towards it.</summary>
internal sealed record Goal(MEventObject Event)
{
    public int Id => Event.event_id;

    public long Points => SysUser.GetEventPoint(Id);

    /// <summary>From 0 to 1. On an outing, each spot has a last reward of its own.</summary>
    public double Progress => (double)Tops.Sum(top => Math.Min(top.Points, PointsAt(top.Spot))) / Tops.Sum(top => top.Points);

    public bool IsReached => Progress >= 1;

    /// <summary>Where points are still wanted, or else the last spot.</summary>
    public int Spot => Tops.FirstOrDefault(top => PointsAt(top.Spot) < top.Points, Tops.Last()).Spot;

    private IEnumerable<(int Spot, long Points)> Tops => SysMaster.Instance.m_event_point_reward!.Where(row => row.event_id == Id)
        .GroupBy(row => row.spot_id, (spot, rows) => (spot, rows.Max(row => (long)row.min_event_point)));

    public static Goal[] Running() =>
        [.. from row in SysMaster.Instance.m_event where row.event_ed_flag == 0 select new Goal(row)];

    public static bool IsNow(string? from, string? until) => (from is null || SysRequest.StringToDate(from) <= AppUser.Date)
        && (until is null || AppUser.Date < SysRequest.StringToDate(until));

    private long PointsAt(int spot) =>
        Event.Traits.HasMap ? SysUser.GetEventOutingSpotObject(Id, spot)?.event_point ?? 0 : Points;
}
