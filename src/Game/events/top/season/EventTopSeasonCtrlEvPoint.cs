/*
 * Hands the event and its unit to the label and the icon's number to the picture; the picture must
 * have been downloaded beforehand.
 */
namespace K7.Game;

/// <summary>The player's keepsakes, with a picture of one.</summary>
public sealed class EventTopSeasonCtrlEvPoint : MonoAutoHierarchy
{
    [Part("Label_EvItemNum")] private EventTopSeasonLabelEvPoint m_labelPoint = null!;
    [Part("Img_EvItem")] private EventTopSeasonImgEvItem m_imgEvItem = null!;

    public void Init(int eventId, int unitNameId, Sys.kEventType eventType, int itemIconId)
    {
        m_labelPoint.Init(eventId, unitNameId);
        m_imgEvItem.Init(itemIconId);
    }
}
