namespace K7.Game;

/// <summary>The members of one small event.</summary>
[Authored]
public sealed class EventTopPetitEventSheet
{
    public int eventId;
    public List<EventTopPetitCharaData> eventTopPetitCharaDataList = [];
}
