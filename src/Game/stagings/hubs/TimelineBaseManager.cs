/*
 * Gives a screen's manager one place through which to fill the timeline hub, which it adds to its
 * own object on waking. Unlike its counterpart for sequences it remembers a tag, and hands that to
 * the hub with the cast and with whatever is loaded by path. The tag is read at the moment of each
 * call, so SetTagName has to come first, and a later change touches only the calls after it.
 * Everything else is passed straight on to the hub's managers.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Base of a screen's manager of timelines. It brings the hub, and the screen fills that through it before anything plays:
/// first the tag, then the figures, then the tables, then the anchors.
/// </summary>
public abstract class TimelineBaseManager<M> : MonoSingleton<M> where M : TimelineBaseManager<M>
{
    /// <summary>
    /// Null until SetTagName is called, and passed on as null until then.
    /// </summary>
    protected string? m_tagName;

    /// <summary>
    /// The ! only quiets the compiler: a call made while there is no hub fails with a null
    /// reference.
    /// </summary>
    private static TimelineManager Hub => TimelineManager.Instance!;

    public void SetTagName(string tagName) => m_tagName = tagName;

    /// <summary>
    /// The tag goes along because the hub sets up the icons of this cast with it.
    /// </summary>
    public void SetSdChrObject(SceneObject?[] objects, Texture?[]? textures = null) =>
        Hub.SetSdChrScript(objects, textures, m_tagName);

    public void SetParentObjs(IEnumerable<KeyValuePair<SceneObject, List<SceneObject>>> map) => Hub.SetParentObjs(map);

    public void SetLinkBalloon(SceneObject? target) => Hub.SetLinkBalloon(target);

    public void SetNarrationObj(SceneObject target) => Hub.Narration.SetNarrationObj(target);

    /// <summary>
    /// Does nothing when the hub or its Parent is missing, since the hub lets Parent be set from
    /// outside.
    /// </summary>
    public void ResetParent() => TimelineManager.Instance?.Parent?.Reset();

    public void AddEmoIconData<T>(string path) where T : TimelineEmoIconScriptableObject =>
        Hub.EmoIcon.AddFromPath<T>(path, m_tagName);

    /// <summary>
    /// The tag is passed even though the asset is already there; the asset forms for messages and
    /// labels do the same, while those for narration, sound and voice pass none.
    /// </summary>
    public void AddEmoIconData(TimelineEmoIconScriptableObject asset) => Hub.EmoIcon.AddFromScriptableObject(asset, m_tagName);

    public void AddMessageData<T>(string path) where T : TimelineMessageDataScriptableObject =>
        Hub.Message.AddDataFromPath<T>(path, m_tagName);

    public void AddMessageData(TimelineMessageDataScriptableObject asset) =>
        Hub.Message.AddDataFromScriptableObject(asset, m_tagName);

    public void AddMessageInfoData<T>(string path) where T : TimelineMessageInfoScriptableObject =>
        Hub.Message.AddInfoFromPath<T>(path, m_tagName);

    public void AddMessageInfoData(TimelineMessageInfoScriptableObject asset) =>
        Hub.Message.AddInfoFromScriptableObject(asset, m_tagName);

    public void AddShowLabelData<T>(string path) where T : TimelineShowLabelDataScriptableObject =>
        Hub.ShowLabel.AddDataFromPath<T>(path, m_tagName);

    public void AddShowLabelData(TimelineShowLabelDataScriptableObject asset) =>
        Hub.ShowLabel.AddDataFromScriptableObject(asset, m_tagName);

    public void AddShowLabelInfoData<T>(string path) where T : TimelineShowLabelInfoScriptableObject =>
        Hub.ShowLabel.AddInfoFromPath<T>(path, m_tagName);

    public void AddShowLabelInfoData(TimelineShowLabelInfoScriptableObject asset) =>
        Hub.ShowLabel.AddInfoFromScriptableObject(asset, m_tagName);

    /// <param name="tagName">Not used: all is loaded under the manager's own tag.</param>
    public void AddNarrationData<T>(string path, string? tagName) where T : TimelineNarrationScriptableObject =>
        Hub.Narration.AddFromPath<T>(path, m_tagName);

    public void AddNarrationData(TimelineNarrationScriptableObject asset) => Hub.Narration.AddFromScriptableObject(asset);

    public void AddSoundData<T>(string path, TimelineCriSoundBase soundTable) where T : TimelineSoundScriptableObject =>
        Hub.Sound.AddFromPath<T>(path, soundTable, m_tagName);

    public void AddSoundData(TimelineSoundScriptableObject asset, TimelineCriSoundBase soundTable) =>
        Hub.Sound.AddFromScriptableObject(asset, soundTable);

    /// <summary>The same over several frames, with a rest after every so many entries.</summary>
    public IEnumerator AddSoundData<T>(string path, TimelineCriSoundBase soundTable, int rest)
        where T : TimelineSoundScriptableObject => Hub.Sound.AddFromPath<T>(path, soundTable, rest, m_tagName);

    public void AddVoiceData<T>(int[] charaIds, string path, TimelineCriSoundBase soundTable)
        where T : TimelineVoiceScriptableObject => Hub.Voice.AddFromPath<T>(charaIds, path, soundTable, m_tagName);

    public void AddVoiceData(int[] charaIds, TimelineVoiceScriptableObject asset, TimelineCriSoundBase soundTable) =>
        Hub.Voice.AddFromScriptableObject(charaIds, asset, soundTable);

    /// <summary>
    /// The tag is taken when this is called, not when the enumerator is stepped, so SetTagName may
    /// change it meanwhile without affecting this load. The caller has to run the enumerator.
    /// </summary>
    public IEnumerator AddVoiceData<T>(int[] charaIds, string path, TimelineCriSoundBase soundTable, int rest)
        where T : TimelineVoiceScriptableObject => Hub.Voice.AddFromPath<T>(charaIds, path, soundTable, rest, m_tagName);

    /// <summary>
    /// An override has to call this one, or no hub is added here for the methods above to reach.
    /// </summary>
    protected override void onAwake() => Object.AddComponent<TimelineManager>();
}
