/*
 * Fills the words table from a timeline asset, loaded by path or handed in; both ways end in add.
 */
namespace K7.Game;

/// <summary>The song words of timelines.</summary>
public sealed class TimelineSongWordsManager : SongWordsManager
{
    public void AddTimelineSongWordsFromPath<T>(string path, string? tag) where T : TimelineSongWordsScriptableObject =>
        add(AppResourceManager.Load<T>(path, tag));

    public void AddTimelineSongWordsFromScriptableObject(TimelineSongWordsScriptableObject asset) => add(asset);
}
