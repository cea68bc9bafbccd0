using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the player has points for a stage.</summary>
public sealed class EventTopAnniv2ndLabelStage : CommonLabelObject
{
    public void Init(int eventId, bool isOpen)
    {
        var hasPoints = SysUser.GetTrackEventPoint(eventId) > 0;
        SetLabel(EventWords.Text(isOpen ? hasPoints ? Ev_InfoSet19 : Ev_InfoSet20 : hasPoints ? Ev_InfoSet26 : Ev_InfoSet27));
    }
}
