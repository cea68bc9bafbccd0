namespace K7.Game;

/// <summary>The way to the candidates, with what there is to do there.</summary>
public sealed class EventTopVoteCtrlYell : MonoAutoHierarchy
{
    [Authored] private EventTopVoteLabelYell m_label = null!;
    [Authored] private EventTopVoteButtonYell m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvYell", true);
    }

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
