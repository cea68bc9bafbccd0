namespace K7.Game;

/// <summary>The part with the button for the next member. It rests during a change.</summary>
public sealed class EventTopAnniv2ndCtrlChangeBtn : CommonAnimatorObject
{
    [Part("Btn_Change")] private CommonButton m_btn = null!;

    public void Init(Action<Action>? change) => m_btn.SetDelegate(_ =>
    {
        if (change is null)
            return;
        m_btn.Disable();
        change(m_btn.Enable);
    });
}
