namespace K7.Game;

/// <summary>Who greets the player on the pages of small events.</summary>
[Authored]
public sealed class EventTopPetitScriptableObject
{
    public List<EventTopPetitEventSheet> charaDataLsit = [];

    public void Add(EventTopPetitEventSheet sheet) => charaDataLsit.Add(sheet);

    public void Clear() => charaDataLsit = [];
}
