namespace K7.Game;

/// <summary>The way to the crowd that is waiting, for as long as it does.</summary>
public sealed class EventTopOutingCtrlOutingAct : EventTopCountdown
{
    [Part("Ctrl_PopInfo")] private EventTopOutingLabelOutingAct m_label = null!;
    [Part("Ctrl_PopInfo")] private LoopAnimation m_loopAnimation = null!;
    [Part("Btn_OutingAct")] private EventTopOutingButtonOutingAct m_btn = null!;

    /// <param name="actFinishDel">Runs when the time is up.</param>
    public void Init(int programId, DateTime actLimitDate, LoopAnimationManager loops, Action actFinishDel)
    {
        m_label.Init();
        m_loopAnimation.Init(loops);
        if (SysUser.GetEventOutingProgramObject(programId) is { } act)
            m_btn.Init(programId, act.outing_id, act.spot_id ?? (int)Sys.OutingSpot.First);
        CountDown(actLimitDate, m_label, actFinishDel);
    }
}
