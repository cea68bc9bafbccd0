namespace K7.Game;

/// <summary>Base of the controls that count down the time for which an act is still on.</summary>
public abstract class EventTopCountdown : MonoAutoHierarchy
{
    /// <param name="label">Is written once a second.</param>
    /// <param name="over">Runs once, when no time is left.</param>
    protected void CountDown(DateTime limit, EventTopLabelEvActing label, Action over)
    {
        long? shown = null;
        m_procedure.FuncUpdate = () =>
        {
            var left = limit - AppUser.Date;
            if (left <= TimeSpan.Zero)
            {
                m_procedure.Func = null;
                over();
            }
            else if (shown != (long)left.TotalSeconds)
            {
                shown = (long)left.TotalSeconds;
                label.SetLabelDigest(left);
            }
        };
    }
}
