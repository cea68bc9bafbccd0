namespace K7.Game;

/// <summary>Each member's six dresses in the anniversary's room: their own, then the five of the hanger.</summary>
[Authored]
public sealed class AnnivMainMotionDataSet
{
    public const string kPathAsset = "ScriptableObject/AnnivMain/Motion/Motion.asset";

    private List<CharaData> m_charaDataList = [];

    public IReadOnlyList<CharaData> charaDataList => m_charaDataList;

    public CharaData? SerchCharaData(int charaId) => m_charaDataList.Find(data => data.charaId == charaId);

    public void Add(CharaData data) => m_charaDataList.Add(data);

    public void Clear() => m_charaDataList = [];

    [Authored]
    public sealed class CharaData
    {
        public int charaId;
        public List<MotionData> motionDataList = [];
    }

    /// <summary>The sheet of the small figure in a dress, and the number that it performs in it. Either may be empty.</summary>
    [Authored]
    public sealed class MotionData
    {
        public string doressPath = "";
        public string motionPath = "";
    }
}
