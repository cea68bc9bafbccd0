namespace K7.Game;

/// <summary>Which pictures stand behind the preparation for a lesson, a digest or a performance, event by event.</summary>
[Authored]
public sealed class PreBgDataScriptableObject
{
    public const string PATH_ASSET = "ScriptableObject/PreBg/BgMaster.asset";

    private List<PathSet> m_pathSetList = [];

    public PathSet? GetPathSet(int event_id) => m_pathSetList.Find(set => set.EventId == event_id);

    public List<PathSet> GetDict() => m_pathSetList;

    /// <summary>The pictures of one event; those of event 0 serve all that is no event.</summary>
    [Authored]
    public sealed class PathSet
    {
        public int EventId { get; init; }

        public string PathLesson { get; init; } = "";

        public string PathDigest { get; init; } = "";

        public string PathPerformance { get; init; } = "";

        public string PathOutingSpot01 { get; init; } = "";

        public string PathOutingSpot02 { get; init; } = "";

        public string PathOutingSpot03 { get; init; } = "";

        public string PathOutingSpot04 { get; init; } = "";
    }
}
