namespace K7.Game;

/// <summary>What every pair says at every place of an area.</summary>
public sealed class ArbeitSpotTalkDataScriptableObject
{
    [Authored] public ArbeitTalkSpotList[]? talkList;

    public void TalkAdd(ArbeitTalkSpotList talks) => RecordSlots.Add(ref talkList!, talks);

    public void Clear() => talkList = new ArbeitTalkSpotList[1];
}

[Authored]
public sealed class ArbeitTalkSpotList
{
    public int spotId;
    public ArbeitTalkSpotData[]? dataList;

    public void Add(ArbeitTalkSpotData talk) => RecordSlots.Add(ref dataList!, talk);

    public void Clear() => dataList = new ArbeitTalkSpotData[1];
}

/// <summary>Before the game and after it, one of the two opens and the other answers. Motions and faces are numbers.</summary>
[Authored]
public sealed class ArbeitTalkSpotData
{
    public int pairId;
    public int startRequestCharaId;
    public string startTalkRequest = "";
    public string startTalkResponse = "";
    public string startMotionRequest = "";
    public string startMotionFaceRequest = "";
    public string startMotionResponse = "";
    public string startMotionFaceResponse = "";
    public int endRequestCharaId;
    public string endTalkRequest = "";
    public string endTalkResponse = "";
    public string endMotionRequest = "";
    public string endMotionFaceRequest = "";
    public string endMotionResponse = "";
    public string endMotionFaceResponse = "";
}
