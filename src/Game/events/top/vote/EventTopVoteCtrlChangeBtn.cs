namespace K7.Game;

/// <summary>The part with the button for the next candidate. It rests during a change.</summary>
public sealed class EventTopVoteCtrlChangeBtn : CommonAnimatorObject
{
    [Part("Btn_Change")] private EventTopButtonChangeChr m_btn = null!;

    public void Init(int first, List<int> cards, Action<int, Action> change) => m_btn.Init(first, cards, cardId =>
    {
        m_btn.Disable();
        change(cardId, m_btn.Enable);
    });
}
