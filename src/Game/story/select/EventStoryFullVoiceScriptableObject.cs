/*
 * Keeps an authored table with a voice flag for each event story listed in it. Download and Load
 * use the same path, and StorySelectMain.NextScene puts the loaded table's answer to use when an
 * event episode is opened.
 */
namespace K7.Game;

/// <summary>Which events' stories are voiced throughout, so that the player is asked before their voices are fetched.</summary>
[Authored]
public sealed class EventStoryFullVoiceScriptableObject
{
    private const string Path = "ScriptableObject/SelectStory/EventStoryFullVoice.asset";

    private List<FullVoiceInfo> m_fullVoiceInfos = [];

    public IReadOnlyList<FullVoiceInfo> fullVoiceInfos => m_fullVoiceInfos;

    public static AppResourceManager.Request Download(string tagName) => AppResourceManager.Download(Path, tagName);

    public static EventStoryFullVoiceScriptableObject? Load(string tagName) =>
        AppResourceManager.Load<EventStoryFullVoiceScriptableObject>(Path, tagName);

    /// <summary>
    /// The first row with the id decides. Without a row, Find gives null, and null == true is
    /// false.
    /// </summary>
    public bool IsOpenFullVoice(int eventStoryId) =>
        m_fullVoiceInfos.Find(row => row.eventStoryId == eventStoryId)?.openFullVoice == true;

    public void Add(FullVoiceInfo row) => m_fullVoiceInfos.Add(row);

    public void Clear() => m_fullVoiceInfos = [];

    [Authored]
    public sealed class FullVoiceInfo
    {
        public int eventStoryId { get; init; }

        public bool openFullVoice { get; init; }
    }
}
