namespace K7.Game;

/// <summary>The part of a page that tells when the event ends.</summary>
public class EventTopCtrlInfo : CommonAnimatorObject
{
    [Authored] private EventTopLabelEvLimitDate m_labelLimitDate = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_labelLimitDate!, "Ctrl_Limit", true);
    }

    public void Init(MEventObject mEvent) => m_labelLimitDate.Init(mEvent.event_ed_date);
}
