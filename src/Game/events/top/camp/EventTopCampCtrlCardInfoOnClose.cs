namespace K7.Game;

/// <summary>What has become of the camp's card.</summary>
public sealed class EventTopCampCtrlCardInfoOnClose : MonoAutoHierarchy
{
    [Authored] private EventTopCampLabelCardInfoOnClose m_label = null!;

    public override void Reset() => setHierarchy(ref m_label!, "Label_Text", true);

    public void Init(int eventId) => m_label.Init(eventId);
}
