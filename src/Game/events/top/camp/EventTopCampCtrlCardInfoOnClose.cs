namespace K7.Game;

/// <summary>What has become of the camp's card.</summary>
public sealed class EventTopCampCtrlCardInfoOnClose : MonoAutoHierarchy
{
    [Part("Label_Text")] private EventTopCampLabelCardInfoOnClose m_label = null!;

    public void Init(int eventId) => m_label.Init(eventId);
}
