/*
 * Feeds voice entries into a table and the cue sheets, with charaIds telling who plays each
 * numbered figure. The loading methods go through regist, which binds charaIds to addCue for each
 * entry.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The voices of sequences.</summary>
public sealed class FluxCriVoiceManager : FluxCriBaseManager
{
    public void AddFromPath<T>(int[] charaIds, string path, FluxCriSoundBase soundTable, string? tagName)
        where T : FluxVoiceScriptableObject => regist(charaIds, AppResourceManager.Load<T>(path, tagName), soundTable);

    public IEnumerator AddFromPath<T>(int[] charaIds, string path, FluxCriSoundBase soundTable, int rest, string? tagName)
        where T : FluxVoiceScriptableObject => regist(charaIds, AppResourceManager.Load<T>(path, tagName), soundTable, rest);

    public void AddFromScriptableObject(int[] charaIds, FluxVoiceScriptableObject asset, FluxCriSoundBase soundTable) =>
        regist(charaIds, asset, soundTable);

    public void regist(int[] charaIds, FluxVoiceScriptableObject? asset, FluxCriSoundBase soundTable) =>
        register(asset, soundTable, entry => addCue(charaIds, entry));

    /// <summary>
    /// The array is read as each entry is added, so it must not change until the enumerator has run
    /// out.
    /// </summary>
    public IEnumerator regist(int[] charaIds, FluxVoiceScriptableObject? asset, FluxCriSoundBase soundTable, int rest) =>
        register(asset, soundTable, rest, entry => addCue(charaIds, entry));

    /// <summary>
    /// Figures count from 1: with charaIds 5 and 12, charaNumber 2 puts 12 into the sheet's name. A
    /// number out of range is logged and the entry skipped.
    /// </summary>
    public void addCue(int[] charaIds, FluxVoiceScriptableData entry) => addVoice(charaIds, entry);
}
