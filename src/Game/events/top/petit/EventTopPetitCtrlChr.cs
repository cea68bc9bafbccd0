namespace K7.Game;

/// <summary>The member who is met on this visit.</summary>
public sealed class EventTopPetitCtrlChr : CommonAnimatorObject
{
    [Part("Img_Chr")] private EventTopImgChr m_imgChr = null!;

    public void Init(EventTopPetitCharaData? charaData)
    {
        m_imgChr.SetActive(charaData is not null);
        if (charaData is not null)
            m_imgChr.Init(charaData.cardId);
    }
}
