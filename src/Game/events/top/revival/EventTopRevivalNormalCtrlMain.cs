using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The main panel of a normal event that is played again.</summary>
public sealed class EventTopRevivalNormalCtrlMain : EventTopRevivalBoard
{
    [Part("Ctrl_Main")] private EventTopNormalCtrlNormalOrSeason m_ctrlNormalOrSeason = null!;

    public override string PointName(MEventObject mEvent) => EventWords.Text(Ev_EventPt);

    protected override void InitPoints(MEventObject mEvent) => m_ctrlNormalOrSeason.Init(Sys.kEventType.Normal);
}
