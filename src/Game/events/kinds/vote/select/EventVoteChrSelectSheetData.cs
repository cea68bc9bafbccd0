namespace K7.Game;

/// <summary>What one member says as the favorite in a vote.</summary>
[Authored]
public sealed class EventVoteChrSelectSheetData
{
    public int charaId;
    public EventVoteChrSelectCharaData?[] charaData = [];

    public void Add(EventVoteChrSelectCharaData line) => charaData = EventVoteChrSelectScriptableObject.Added(charaData, line);

    public void Clear() => charaData = [null];
}
