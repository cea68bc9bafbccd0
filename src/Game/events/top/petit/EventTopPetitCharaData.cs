namespace K7.Game;

/// <summary>A member of a small event: the card that they are shown as, and what they say.</summary>
[Authored]
public sealed class EventTopPetitCharaData
{
    public string chrName = "";
    public int cardId;
    public List<VoiceData> voiceDataList = [];

    public List<VoiceData> SpokenVoices => voiceDataList.FindAll(voice => voice.CueSheet != "");
}
