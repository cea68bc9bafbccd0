namespace K7.Game;

/// <summary>The part of a page that holds the event's poster.</summary>
public class EventTopCtrlEvImg : CommonAnimatorObject
{
    [Authored] private EventTopImgMainVisual m_imgMainVisual = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_imgMainVisual!, "Ctrl_Panel", true);
    }

    public void Init(MEventObject mEvent) => m_imgMainVisual.Init(mEvent.event_resource_no);
}
