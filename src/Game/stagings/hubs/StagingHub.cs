/*
 * Holds the cast by index, as figures, scripts and textures, and passes each change on to the
 * balloons, icons or parents that depend on it. A derived hub supplies those managers through the
 * abstract properties, creates them in its onAwake and leaves its clean-up in release. The
 * managers must therefore exist before a cast or an anchor is set.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// What the hubs of the sequencer and of the timeline player share: who is on stage, and the end of their managers.
/// </summary>
public abstract class StagingHub<T> : MonoSingleton<T> where T : StagingHub<T>
{
    protected SceneObject?[]? m_charactorObjs;
    protected CharactorSdScript?[]? m_charactorScripts;
    protected Texture?[]? m_texture;
    protected SceneObject? m_linkBalloonObj;
    protected Action? release;

    protected abstract MessageManager Balloons { get; }

    protected abstract EmotionIconManager Icons { get; }

    protected abstract ParentManager Parents { get; }

    public static string GetTransformPath(SceneObject transform) => ScenePath.Of(transform);

    /// <summary>Disposes the managers, once. The hub itself stays.</summary>
    public void Destroy()
    {
        // Cleared before the call, so a second Destroy, or the onDestroy that follows an explicit
        // one, finds nothing left to do.
        var dispose = release;
        release = null;
        dispose?.Invoke();
    }

    public void setCharaObjs(SceneObject?[] objects)
    {
        m_charactorObjs = objects;
        Balloons.SetCharaObjes(objects);
    }

    public void SetParentObjs(IEnumerable<KeyValuePair<SceneObject, List<SceneObject>>> map) => Parents.Create(map);

    public void SetTextureList(Texture?[] textures) => m_texture = textures;

    public void SetLinkBalloon(SceneObject? target)
    {
        m_linkBalloonObj = target;
        Balloons.SetLinkBalloon(target);
    }

    /// <summary>
    /// Gives null when no cast is set, when the index is out of range or when that figure has no
    /// script.
    /// </summary>
    public CharactorSdScript? GetChrSdScript(int index) => m_charactorScripts?.ElementAtOrDefault(index);

    /// <summary>
    /// Reads only what SetTextureList has stored; textures given to setCast go straight to the
    /// scripts.
    /// </summary>
    public Texture? GetTexture(int index) => m_texture?.ElementAtOrDefault(index);

    protected override void onDestroy() => Destroy();

    protected void setCast(SceneObject?[] objects, Texture?[]? textures, string? tagName)
    {
        setCharaObjs(objects);
        // Empty places stay as null, so script i still belongs to figure i. With three figures and
        // two textures, the third figure keeps the texture it has.
        var scripts = Array.ConvertAll(objects, figure => figure?.GetComponent<CharactorSdScript>());
        for (var i = 0; i < scripts.Length; i++)
            if (textures?.ElementAtOrDefault(i) is { } texture)
                scripts[i]?.SetTexture(texture);
        setScripts(scripts, tagName);
    }

    protected void setScripts(CharactorSdScript?[] scripts, string? tagName)
    {
        m_charactorScripts = scripts;
        Icons.Init(scripts, tagName);
    }

    protected TManager addCache<TManager>(string name) where TManager : Component, new() =>
        new SceneObject(name, Object).AddComponent<TManager>();
}
