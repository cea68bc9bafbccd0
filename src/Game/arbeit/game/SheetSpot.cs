/*
 * Draws the sheet and the sequence set for one spot when it is constructed, each by its own
 * weighted draw. The targets wait in a queue that TargetSpot empties as time goes on, so one
 * object serves one game unless create is called again.
 */
namespace K7.Game;

/// <summary>The targets of one job in the order in which they come, and the set of sequences that goes with it.</summary>
public sealed class SheetSpot
{
    private readonly Queue<SheetData> m_sheetData = [];
    private readonly int m_spotId;

    public SheetSpot(ArbeitDataScriptableObject asset, int spotId)
    {
        (ArbeitData, m_spotId) = (asset, spotId);
        create();
    }

    public ArbeitDataScriptableObject ArbeitData { get; }

    public int SequenceId { get; private set; }

    public void create()
    {
        createSpot();
        SequenceId = getFluxSequenceId();
    }

    /// <summary>Gives those that are due, once.</summary>
    public SheetData[] TargetSpot(float currentTime)
    {
        SheetData[] due = [];
        // Looks only at the head, so the sheet's groups must stand in order of time. With targets
        // at 1, 1 and 2 seconds, a call at 1.5 gives the first two.
        while (m_sheetData.TryPeek(out var next) && next.appearTime <= currentTime)
            due = [.. due, m_sheetData.Dequeue()];
        return due;
    }

    private void createSpot()
    {
        m_sheetData.Clear();
        // A spot without rates leaves the queue empty, and its game has no targets.
        if (ArbeitData.rateList.FirstOrDefault(spot => spot.spotId == m_spotId) is not { } rates)
            return;
        var kindId = WeightedDraw.From(rates.rateData, kind => kind.rate)?.kindId ?? 0;
        // If no sheet fits both spot and kind, the first of the area is used.
        var sheet = ArbeitData.sheetList.FirstOrDefault(sheet => sheet.spotId == m_spotId && sheet.kindId == kindId)
            ?? ArbeitData.sheetList.FirstOrDefault();
        // Lane ids must be unique, and each detail must name a known lane, or this method throws.
        var lanes = ArbeitData.laneList.ToDictionary(lane => lane.laneId, lane => lane.pos);
        foreach (var group in sheet?.sheetData ?? [])
        {
            foreach (var detail in group.lineData)
                m_sheetData.Enqueue(new SheetData(group.appearTime, lanes[detail.laneId], detail));
        }
    }

    private int getFluxSequenceId() => WeightedDraw.From(
        ArbeitData.fluxRateList.FirstOrDefault(spot => spot.spotId == m_spotId)?.rateData, set => set.rate)?.sequenceId ?? 0;
}
