namespace K7.Game;

/// <summary>What the map needs to know of its event.</summary>
public sealed class OutingMapEventData(MEventObject row)
{
    public bool IsEventEnd { get; } = row.event_ed_flag == 1;

    public int EventId { get; } = row.event_id;

    public int ProgramId { get; } = row.program_id ?? 0;

    public int OutingMapId { get; } = row.outing_map_id ?? 0;

    public int SeasonId { get; } = row.season_type ?? 0;

    public DateTime EventEndDate { get; } = SysRequest.StringToDate(row.event_ed_date);

    /// <summary>Until when it can be visited.</summary>
    public DateTime EndDate { get; } = SysRequest.StringToDate(row.ed_date);
}
