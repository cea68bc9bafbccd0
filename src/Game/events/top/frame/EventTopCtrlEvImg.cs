namespace K7.Game;

/// <summary>The part of a page that holds the event's poster.</summary>
public class EventTopCtrlEvImg : CommonAnimatorObject
{
    [Part("Ctrl_Panel")] private EventTopImgMainVisual m_imgMainVisual = null!;

    public void Init(MEventObject mEvent) => m_imgMainVisual.Init(mEvent.event_resource_no);
}
