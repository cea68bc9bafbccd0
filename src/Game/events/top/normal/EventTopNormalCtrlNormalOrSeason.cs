/*
 * Switches the display of points by event type, after passing the type on to the title.
 */
namespace K7.Game;

/// <summary>Shows the points as a plain number, or as so many of a season's keepsakes.</summary>
public sealed class EventTopNormalCtrlNormalOrSeason : MonoAutoHierarchy
{
    [Part("LabelS_Title")] private EventTopNormalLabelEvPointTitle m_labelTitle = null!;
    [Part("Label_Num")] private EventTopLabelEvPoint m_labelNum = null!;
    [Part("Label_EvItemNum")] private EventTopSeasonLabelEvPoint m_labelEvItemNum = null!;
    [Part("Img_EvItem")] private EventTopSeasonImgEvItem m_imgEvItem = null!;

    public void Init(Sys.kEventType eventType)
    {
        m_labelTitle.Init(eventType);
        // Other types leave the three objects below as they are, just as the title then keeps its
        // text.
        if (eventType is not (Sys.kEventType.Normal or Sys.kEventType.Season))
            return;
        // Season shows the keepsakes' number and image and hides the plain number; Normal does the
        // reverse.
        var isSeason = eventType == Sys.kEventType.Season;
        m_labelNum.SetActive(!isSeason);
        m_labelEvItemNum.SetActive(isSeason);
        m_imgEvItem.SetActive(isSeason);
    }
}
