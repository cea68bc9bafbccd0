namespace K7.Game;

/// <summary>The part of a page that tells when the event ends.</summary>
public class EventTopCtrlInfo : CommonAnimatorObject
{
    [Part("Ctrl_Limit")] private EventTopLabelEvLimitDate m_labelLimitDate = null!;

    public void Init(MEventObject mEvent) => m_labelLimitDate.Init(mEvent.event_ed_date);
}
