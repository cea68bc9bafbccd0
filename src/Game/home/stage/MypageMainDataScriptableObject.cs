namespace K7.Game;

/// <summary>Lines for the home screen as a data asset. The screen itself takes its lines from the server's tables.</summary>
[Authored]
public sealed class MypageMainDataScriptableObject
{
    public List<MypageMainChrMessage>? argDataList;

    public void Add(MypageMainChrMessage row) => argDataList?.Add(row);

    public void Clear() => argDataList = [];

    [Authored]
    public sealed class MypageMainChrMessage
    {
        public int cueName;
        public string voiceText = "";
        public string startTime = "";
        public string endTime = "";
        public int timeType;
        public int priority;
    }
}
