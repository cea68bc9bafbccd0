using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>For how much longer the crowd waits.</summary>
public sealed class EventTopOutingLabelOutingAct : EventTopLabelEvActing
{
    protected override FixedStringAppStringEvent.ID CountdownText => Ev_InfoSet14;
}
