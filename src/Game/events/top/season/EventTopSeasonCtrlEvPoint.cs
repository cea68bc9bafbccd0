namespace K7.Game;

/// <summary>The player's keepsakes, with a picture of one.</summary>
public sealed class EventTopSeasonCtrlEvPoint : MonoAutoHierarchy
{
    [Authored] private EventTopSeasonLabelEvPoint m_labelPoint = null!;
    [Authored] private EventTopSeasonImgEvItem m_imgEvItem = null!;

    public override void Reset()
    {
        setHierarchy(ref m_labelPoint!, "Label_EvItemNum", true);
        setHierarchy(ref m_imgEvItem!, "Img_EvItem", true);
    }

    public void Init(int eventId, int unitNameId, Sys.kEventType eventType, int itemIconId)
    {
        m_labelPoint.Init(eventId, unitNameId);
        m_imgEvItem.Init(itemIconId);
    }
}
