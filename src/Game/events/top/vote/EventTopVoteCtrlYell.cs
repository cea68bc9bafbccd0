namespace K7.Game;

/// <summary>The way to the candidates, with what there is to do there.</summary>
public sealed class EventTopVoteCtrlYell : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private EventTopVoteLabelYell m_label = null!;
    [Part("Btn_EvYell")] private EventTopVoteButtonYell m_btn = null!;

    public void Init(int eventId, bool isOpen)
    {
        m_label.Init(eventId, isOpen);
        m_btn.Init(eventId);
    }
}
