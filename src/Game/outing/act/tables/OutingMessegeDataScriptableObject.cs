namespace K7.Game;

/// <summary>The lines of an outing spot by spot, for tools. An act reads those of its timelines' own table.</summary>
public sealed class OutingMessegeDataScriptableObject : RecordList<OutingMessageDataScriptableData>;

[Authored]
public sealed class OutingMessageDataScriptableData
{
    public OutingSpotType spotType;
    public List<TimelineMessageDataScriptableData>? messageDataScriptableObjectList;

    public void Add(TimelineMessageDataScriptableData line) => messageDataScriptableObjectList?.Add(line);

    public void Clear() => messageDataScriptableObjectList = [];
}
