/*
 * Gives a screen's manager one place through which to fill the sequencer's hub. On waking it adds
 * a FluxManager to its own object, and the managers of that hub then receive the cast, the tables
 * and the anchors that the screen hands over. Apart from the copying of templates, the methods
 * pass their arguments straight on and keep nothing here. A table comes in by path and tag or as
 * an asset the caller already has; sounds and voices can also be loaded through an enumerator that
 * the caller runs.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Base of a screen's manager of sequences. It brings the hub, and the screen fills that through it before anything plays:
/// first the figures, then the tables, then the anchors.
/// </summary>
public abstract class BaseFluxManager<M> : MonoSingleton<M> where M : BaseFluxManager<M>
{
    /// <summary>
    /// Looked up anew at each use, so no hub is held on to here. The ! only quiets the compiler: a
    /// call made while there is no hub fails with a null reference.
    /// </summary>
    private static FluxManager Hub => FluxManager.Instance!;

    /// <summary>
    /// A null parent puts the copy below the root of the current world.
    /// </summary>
    public SceneObject fSequenceCreateObject(Sequence? sequence, SceneObject template, SceneObject? parent) =>
        template.Copy(parent ?? World.Current.Root);

    /// <summary>
    /// No tag is asked for, because the hub sets up the icons of this cast under its own
    /// FluxManager.TagName.
    /// </summary>
    public void SetSdChrObject(SceneObject?[] objects, Texture?[]? textures = null) => Hub.SetSdChrScript(objects, textures);

    public void SetParentObjs(IEnumerable<KeyValuePair<SceneObject, List<SceneObject>>> map) => Hub.SetParentObjs(map);

    public void SetLinkBalloon(SceneObject? target) => Hub.SetLinkBalloon(target);

    public void SetNarrationObj(SceneObject target) => Hub.Narration.SetNarrationObj(target);

    /// <summary>
    /// Uses ?. where the other calls go through Hub, so without a hub it does nothing instead of
    /// failing.
    /// </summary>
    public void ResetParent() => FluxManager.Instance?.Parent.Reset();

    public void AddEmoIconData<T>(string path, string tagName) where T : FluxEmoIconScriptableObject =>
        Hub.EmoIcon.AddFromPath<T>(path, tagName);

    /// <summary>
    /// No tag goes along with an asset, whereas the form with a path has the caller name one.
    /// </summary>
    public void AddEmoIconData(FluxEmoIconScriptableObject asset) => Hub.EmoIcon.AddFromScriptableObject(asset);

    public void AddMessageData<T>(string path, string tagName) where T : FluxMessageDataScriptableObject =>
        Hub.Message.AddDataFromPath<T>(path, tagName);

    public void AddMessageData(FluxMessageDataScriptableObject asset) => Hub.Message.AddDataFromScriptableObject(asset);

    public void AddMessageInfoData<T>(string path, string tagName) where T : FluxMessageInfoScriptableObject =>
        Hub.Message.AddInfoFromPath<T>(path, tagName);

    public void AddMessageInfoData(FluxMessageInfoScriptableObject asset) => Hub.Message.AddInfoFromScriptableObject(asset);

    public void AddNarrationData<T>(string path, string tagName) where T : FluxNarrationScriptableObject =>
        Hub.Narration.AddFromPath<T>(path, tagName);

    public void AddNarrationData(FluxNarrationScriptableObject asset) => Hub.Narration.AddFromScriptableObject(asset);

    public void AddShowLabelData<T>(string path, string tagName) where T : FluxShowLabelDataScriptableObject =>
        Hub.ShowLabel.AddDataFromPath<T>(path, tagName);

    public void AddShowLabelData(FluxShowLabelDataScriptableObject asset) => Hub.ShowLabel.AddDataFromScriptableObject(asset);

    public void AddShowLabelInfoData<T>(string path, string tagName) where T : FluxShowLabelInfoScriptableObject =>
        Hub.ShowLabel.AddInfoFromPath<T>(path, tagName);

    public void AddShowLabelInfoData(FluxShowLabelInfoScriptableObject asset) => Hub.ShowLabel.AddInfoFromScriptableObject(asset);

    public void AddSoundData<T>(string path, FluxCriSoundBase soundTable, string tagName) where T : FluxSoundScriptableObject =>
        Hub.Sound.AddFromPath<T>(path, soundTable, tagName);

    public void AddSoundData(FluxSoundScriptableObject asset, FluxCriSoundBase soundTable) =>
        Hub.Sound.AddFromScriptableObject(asset, soundTable);

    /// <summary>The same over several frames, with a rest after every so many entries.</summary>
    public IEnumerator AddSoundData<T>(string path, FluxCriSoundBase soundTable, int rest, string tagName)
        where T : FluxSoundScriptableObject => Hub.Sound.AddFromPath<T>(path, soundTable, rest, tagName);

    public void AddVoiceData<T>(int[] charaIds, string path, FluxCriSoundBase soundTable, string tagName)
        where T : FluxVoiceScriptableObject => Hub.Voice.AddFromPath<T>(charaIds, path, soundTable, tagName);

    public void AddVoiceData(int[] charaIds, FluxVoiceScriptableObject asset, FluxCriSoundBase soundTable) =>
        Hub.Voice.AddFromScriptableObject(charaIds, asset, soundTable);

    /// <summary>
    /// Only hands back the enumerator without taking a step, so the caller has to run it to its end
    /// before relying on these voices.
    /// </summary>
    public IEnumerator AddVoiceData<T>(int[] charaIds, string path, FluxCriSoundBase soundTable, int rest, string tagName)
        where T : FluxVoiceScriptableObject => Hub.Voice.AddFromPath<T>(charaIds, path, soundTable, rest, tagName);

    /// <summary>
    /// An override has to call this one, or no hub is added here and the calls through Hub have
    /// nothing to reach.
    /// </summary>
    protected override void onAwake() => Object.AddComponent<FluxManager>();
}
