namespace K7.Game;

/// <summary>The act that an outing has on show at the moment of asking; all zero when it has none.</summary>
public sealed class OutingMapActData
{
    public OutingMapActData(OutingMapEventData outing)
    {
        if (SysUser.GetProgramOutingObject(outing.ProgramId, outing.IsEventEnd) is not { } row)
            return;
        (ProgramId, OutingId, OccuredSpot) = (row.program_id, row.outing_id, (Sys.OutingSpot?)row.spot_id);
        OutingType = (Sys.OutingType)(SysMaster.GetProgramOutingObject(ProgramId, OutingId)?.outing_type ?? 0);
        LimitDate = outing.IsEventEnd ? outing.EndDate
            : SysRequest.StringToDate(row.outing_limited_date) is var own && own < outing.EventEndDate ? own
            : outing.EventEndDate;
        IsOccured = LimitDate > AppUser.Date;
    }

    public bool IsOccured { get; }

    public int ProgramId { get; }

    public int OutingId { get; }

    public DateTime LimitDate { get; }

    /// <summary>The spot that it is bound to.</summary>
    public Sys.OutingSpot? OccuredSpot { get; }

    public Sys.OutingType OutingType { get; }
}
