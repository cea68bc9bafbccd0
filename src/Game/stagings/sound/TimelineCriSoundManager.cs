/*
 * Fills a timeline's sound table and the cue sheets from assets. Every loading method ends in
 * regist, which passes the entries to addCue.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The music and effects of timelines.</summary>
public sealed class TimelineCriSoundManager : TimelineCriBaseManager
{
    public void AddFromPath<T>(string path, TimelineCriSoundBase soundTable, string? tagName)
        where T : TimelineSoundScriptableObject => regist(AppResourceManager.Load<T>(path, tagName), soundTable);

    public IEnumerator AddFromPath<T>(string path, TimelineCriSoundBase soundTable, int rest, string? tagName)
        where T : TimelineSoundScriptableObject => regist(AppResourceManager.Load<T>(path, tagName), soundTable, rest);

    public void AddFromScriptableObject(TimelineSoundScriptableObject asset, TimelineCriSoundBase soundTable) =>
        regist(asset, soundTable);

    /// <summary>
    /// A null asset changes nothing, and the table in use before stays current.
    /// </summary>
    public void regist(TimelineSoundScriptableObject? asset, TimelineCriSoundBase soundTable) =>
        register(asset, soundTable, addCue);

    /// <summary>
    /// Nothing is registered, and soundTable does not become current, until the first step. A rest
    /// of 0 pauses only after the first entry and at the end.
    /// </summary>
    public IEnumerator regist(TimelineSoundScriptableObject? asset, TimelineCriSoundBase soundTable, int rest) =>
        register(asset, soundTable, rest, addCue);

    public void addCue(TimelineSoundScriptableData entry) => addSound(entry, entry.cueSheet);
}
