namespace K7.Game;

/// <summary>The player's points in the event.</summary>
public sealed class EventTopCtrlEvPoint : MonoAutoHierarchy
{
    [Part("Label_Num")] private EventTopLabelEvPoint m_labelPoint = null!;

    public void Init(int eventId) => m_labelPoint.Init(eventId);
}
