namespace K7.Game;

/// <summary>The way to play: to the act that is on, for as long as it is, and otherwise to the event's lessons.</summary>
public class EventTopCtrlEvActing : EventTopCountdown
{
    [Authored] private EventTopLabelEvActing m_label = null!;
    [Authored] private EventTopButtonEvActing m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_label!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvActing", true);
    }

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
