using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the player has points for a stage.</summary>
public sealed class EventTopAnniv2ndLabelStage : CommonLabelObject
{
    public void Init(int eventId, bool isOpen) => SetLabel(EventWords.Text((isOpen, SysUser.GetTrackEventPoint(eventId) > 0) switch
    {
        (true, true) => Ev_InfoSet19,
        (true, false) => Ev_InfoSet20,
        (false, true) => Ev_InfoSet26,
        (false, false) => Ev_InfoSet27,
    }));
}
