using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says whether the player has points to give, or that the result is in.</summary>
public sealed class EventTopVoteLabelYell : CommonLabelObject
{
    public void Init(int eventId, bool isOpen) =>
        SetLabel(EventWords.Text(!isOpen ? Ev_Badge07 : SysUser.GetVoteEventPoint(eventId) > 0 ? Ev_Badge05 : Ev_Badge06));
}
