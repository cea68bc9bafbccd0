namespace K7.Game;

/// <summary>The member who is met on this visit.</summary>
public sealed class EventTopPetitCtrlChr : CommonAnimatorObject
{
    [Authored] private EventTopImgChr m_imgChr = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_imgChr!, "Img_Chr", true);
    }

    public void Init(EventTopPetitCharaData? charaData)
    {
        m_imgChr.SetActive(charaData is not null);
        if (charaData is not null)
            m_imgChr.Init(charaData.cardId);
    }
}
