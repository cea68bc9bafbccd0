using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the place in the ranking can still change.</summary>
public sealed class EventTopLabelRankingTitle : CommonLabelObject
{
    public void Init(bool isEventOpen) => SetLabel(EventWords.Text(isEventOpen ? Ev_CurrentRanking : Ev_FinalRanking));
}
