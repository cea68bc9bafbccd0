namespace K7.Game;

/// <summary>Shows the points as a plain number, or as so many of a season's keepsakes.</summary>
public sealed class EventTopNormalCtrlNormalOrSeason : MonoAutoHierarchy
{
    [Authored] private EventTopNormalLabelEvPointTitle m_labelTitle = null!;
    [Authored] private EventTopLabelEvPoint m_labelNum = null!;
    [Authored] private EventTopSeasonLabelEvPoint m_labelEvItemNum = null!;
    [Authored] private EventTopSeasonImgEvItem m_imgEvItem = null!;

    public override void Reset()
    {
        setHierarchy(ref m_labelTitle!, "LabelS_Title", true);
        setHierarchy(ref m_labelNum!, "Label_Num", true);
        setHierarchy(ref m_labelEvItemNum!, "Label_EvItemNum", true);
        setHierarchy(ref m_imgEvItem!, "Img_EvItem", true);
    }

    public void Init(Sys.kEventType eventType)
    {
        m_labelTitle.Init(eventType);
        if (eventType is not (Sys.kEventType.Normal or Sys.kEventType.Season))
            return;
        var isSeason = eventType == Sys.kEventType.Season;
        m_labelNum.SetActive(!isSeason);
        m_labelEvItemNum.SetActive(isSeason);
        m_imgEvItem.SetActive(isSeason);
    }
}
