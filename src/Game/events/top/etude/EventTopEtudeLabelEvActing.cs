using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>For how much longer the rival waits.</summary>
public sealed class EventTopEtudeLabelEvActing : EventTopLabelEvActing
{
    protected override FixedStringAppStringEvent.ID CountdownText => Ev_InfoSet11;
}
