namespace K7.Game;

/// <summary>The part with the button for the next member. It rests during a change.</summary>
public sealed class EventTopAnniv2ndCtrlChangeBtn : CommonAnimatorObject
{
    [Authored] private CommonButton m_btn = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_btn!, "Btn_Change", true);
    }

    public void Init(Action<Action>? change) => m_btn.SetDelegate(_ =>
    {
        if (change is null)
            return;
        m_btn.Disable();
        change(m_btn.Enable);
    });
}
