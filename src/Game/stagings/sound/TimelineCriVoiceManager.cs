/*
 * Fills a timeline's voice table and the cue sheets from assets, choosing sheets by who plays each
 * figure. Every loading method ends in regist, which passes charaIds along with each entry to
 * addCue.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The voices of timelines.</summary>
public sealed class TimelineCriVoiceManager : TimelineCriBaseManager
{
    public void AddFromPath<T>(int[] charaIds, string path, TimelineCriSoundBase soundTable, string? tagName)
        where T : TimelineVoiceScriptableObject => regist(charaIds, AppResourceManager.Load<T>(path, tagName), soundTable);

    /// <summary>
    /// Loads the asset straight away, while the entries wait for the caller to step the enumerator.
    /// </summary>
    public IEnumerator AddFromPath<T>(int[] charaIds, string path, TimelineCriSoundBase soundTable, int rest, string? tagName)
        where T : TimelineVoiceScriptableObject => regist(charaIds, AppResourceManager.Load<T>(path, tagName), soundTable, rest);

    public void AddFromScriptableObject(int[] charaIds, TimelineVoiceScriptableObject asset, TimelineCriSoundBase soundTable) =>
        regist(charaIds, asset, soundTable);

    public void regist(int[] charaIds, TimelineVoiceScriptableObject? asset, TimelineCriSoundBase soundTable) =>
        register(asset, soundTable, entry => addCue(charaIds, entry));

    public IEnumerator regist(int[] charaIds, TimelineVoiceScriptableObject? asset, TimelineCriSoundBase soundTable, int rest) =>
        register(asset, soundTable, rest, entry => addCue(charaIds, entry));

    /// <summary>
    /// The sheet's name is a format that takes the id at charaNumber - 1, so number 1 uses the
    /// first id. Numbers below 1 or beyond the array add nothing but a log line.
    /// </summary>
    public void addCue(int[] charaIds, TimelineVoiceScriptableData entry) => addVoice(charaIds, entry);
}
