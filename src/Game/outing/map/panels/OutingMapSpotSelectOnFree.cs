namespace K7.Game;

/// <summary>The panel after the event's end, when one last act can be played at any spot.</summary>
public sealed class OutingMapSpotSelectOnFree : OutingMapSpotSelectBase
{
    public override void Init(string outingSpotPrefabPath) => m_btnActPrep.SetDelegate(_ => onBtnAct());

    public override void SetSpotData(OutingMapSpotData spot)
    {
        Show(spot);
        m_btnActPrep.SetAvailable(spot.OutingMapActData is { OutingId: > 0 });
    }

    /// <summary>An act that fell short is bound to its spot, and has to be given up there first.</summary>
    private void onBtnAct()
    {
        var act = CurrentSpotData.OutingMapActData!;
        if (act.OccuredSpot is { } bound && bound != CurrentSpotData.OutingSpot)
            SysRequestOuting.Retire(
                act.ProgramId, act.OutingId, (int)bound, DialogNetworkError.OrTop(() => GoTo(new(Scene.OutingMapEventData))));
        else
            GoTo(act);
    }
}
