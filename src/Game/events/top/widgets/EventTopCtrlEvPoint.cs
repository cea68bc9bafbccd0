namespace K7.Game;

/// <summary>The player's points in the event.</summary>
public sealed class EventTopCtrlEvPoint : MonoAutoHierarchy
{
    [Authored] private EventTopLabelEvPoint m_labelPoint = null!;

    public override void Reset() => setHierarchy(ref m_labelPoint!, "Label_Num", true);

    public void Init(int eventId) => m_labelPoint.Init(eventId);
}
