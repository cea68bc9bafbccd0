namespace K7.Game;

/// <summary>What pairs say to each other after a cleared act, map by map.</summary>
[Authored]
public sealed class OutingTalkScriptableObject
{
    public List<OutingTalkData> allOutingTalkDataList = [];

    public void AddAllOutingTalkData(OutingTalkData map) => allOutingTalkDataList.Add(map);

    public void Clear() => allOutingTalkDataList = [];

    public TalkData? Find(int? mapId, int talkId) =>
        allOutingTalkDataList.Find(map => map.outingMadId == mapId)?.talkDataList.Find(talk => talk.talkId == talkId);
}

[Authored]
public sealed class OutingTalkData
{
    public int outingMadId; // the map's
    public List<TalkData> talkDataList = [];

    public void AddTalkData(TalkData talk) => talkDataList.Add(talk);

    public void Clear() => talkDataList = [];
}
