namespace K7.Game;

/// <summary>The part with the button for the next candidate. It rests during a change.</summary>
public sealed class EventTopVoteCtrlChangeBtn : CommonAnimatorObject
{
    [Authored] private EventTopButtonChangeChr m_btn = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_btn!, "Btn_Change", true);
    }

    public void Init(int first, List<int> cards, Action<int, Action> change) => m_btn.Init(first, cards, cardId =>
    {
        m_btn.Disable();
        change(cardId, m_btn.Enable);
    });
}
