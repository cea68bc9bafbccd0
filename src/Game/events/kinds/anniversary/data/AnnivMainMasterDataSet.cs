namespace K7.Game;

/// <summary>
/// What all rooms of the anniversary share: props, what a member does on the floor, and the tables of timelines.
/// </summary>
[Authored]
public sealed class AnnivMainMasterDataSet
{
    public const string kPathAsset = "ScriptableObject/AnnivMain/Master/Master.asset";

    private List<TypeData> m_typeDataList = [];

    public enum kAnnivMainMasterType
    {
        Link_Obj,
        TimelineFloorList,
        TimelineSoundFile,
        TimelineVoiceFile,
        TimelineMessageInfoFile,
        TimelineMessageDataFile,
        TimelineEmoIconFile,
    }

    public IReadOnlyList<TypeData> typeDataList => m_typeDataList;

    public TypeData? SerchTypeData(kAnnivMainMasterType masterType) => m_typeDataList.Find(data => data.type == masterType);

    public void Add(TypeData data) => m_typeDataList.Add(data);

    public void Clear() => m_typeDataList = [];

    [Authored]
    public sealed class TypeData
    {
        public kAnnivMainMasterType type;
        public List<ScriptableData> scriptableDataList = [];
    }

    [Authored]
    public sealed class ScriptableData
    {
        public string resourcePath = "";

        /// <summary>What timelines call a prop, if not by its template's name.</summary>
        public string objectName = "";
    }
}
