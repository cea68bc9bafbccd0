/*
 * Feeds sound entries into a table and the cue sheets. The loading methods all go through regist,
 * which hands each entry to addCue, either at once or spread over frames.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The music and effects of sequences.</summary>
public sealed class FluxCriSoundManager : FluxCriBaseManager
{
    public void AddFromPath<T>(string path, FluxCriSoundBase soundTable, string? tagName)
        where T : FluxSoundScriptableObject => regist(AppResourceManager.Load<T>(path, tagName), soundTable);

    /// <summary>
    /// The asset is loaded at the call, but entries are added only as the caller steps the
    /// enumerator.
    /// </summary>
    public IEnumerator AddFromPath<T>(string path, FluxCriSoundBase soundTable, int rest, string? tagName)
        where T : FluxSoundScriptableObject => regist(AppResourceManager.Load<T>(path, tagName), soundTable, rest);

    public void AddFromScriptableObject(FluxSoundScriptableObject asset, FluxCriSoundBase soundTable) =>
        regist(asset, soundTable);

    public void regist(FluxSoundScriptableObject? asset, FluxCriSoundBase soundTable) =>
        register(asset, soundTable, addCue);

    /// <summary>
    /// With a rest of 2 it pauses after entries 0, 2, 4 and so on, and once more at the end.
    /// </summary>
    public IEnumerator regist(FluxSoundScriptableObject? asset, FluxCriSoundBase soundTable, int rest) =>
        register(asset, soundTable, rest, addCue);

    public void addCue(FluxSoundScriptableData entry) => addSound(entry, entry.cueSheet);
}
