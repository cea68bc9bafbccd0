namespace K7.Game;

/// <summary>The way to play: to the act that is on, for as long as it is, and otherwise to the event's lessons.</summary>
public class EventTopCtrlEvActing : EventTopCountdown
{
    [Part("Ctrl_PopInfo")] private EventTopLabelEvActing m_label = null!;
    [Part("Btn_EvActing")] private EventTopButtonEvActing m_btn = null!;

    /// <param name="eventLimitDate">No act outlasts it.</param>
    public void Init(int programId, DateTime eventLimitDate)
    {
        m_label.Init();
        m_btn.Init(programId);
        if (OpenAct(programId) is not var (id, until))
        {
            LeadToLessons();
            return;
        }
        m_btn.SetMoveToDigest(id);
        var limit = SysRequest.StringToDate(until);
        CountDown(eventLimitDate < limit ? eventLimitDate : limit, m_label, LeadToLessons);
    }

    protected virtual (int Id, string? Until)? OpenAct(int programId) =>
        SysUser.GetEventProgramObject(programId) is { } act ? (act.performance_id, act.performance_limited_date) : null;

    private void LeadToLessons()
    {
        m_label.SetLabelActing();
        m_btn.SetMoveToActing();
    }
}
