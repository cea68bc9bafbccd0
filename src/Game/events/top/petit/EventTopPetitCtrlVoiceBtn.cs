namespace K7.Game;

/// <summary>The part with the button for the voices, if the member has any.</summary>
public sealed class EventTopPetitCtrlVoiceBtn : CommonAnimatorObject
{
    [Part("Btn_Voice")] private EventTopPetitButtonChrVoice m_btn = null!;

    public void Init(EventTopPetitCharaData? charaData)
    {
        var voices = charaData?.SpokenVoices ?? [];
        m_btn.SetActive(voices.Count > 0);
        m_btn.Init(voices);
    }
}
