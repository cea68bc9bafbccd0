/*
 * Builds the managers that serve sequences and hands them out through its properties. On waking it
 * puts sound, voice and narration on its own object and gives messages, icons and labels a child
 * object each. The shared base reaches three of them through the abstract properties overridden
 * here, and runs the disposal left in release when the hub is destroyed. Scene switches and show
 * times are only passed on to whoever has set the action fields.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Where the events of sequences find their managers. A screen gets one from its <see cref="BaseFluxManager{M}"/>.
/// </summary>
public sealed class FluxManager : StagingHub<FluxManager>
{
    /// <summary>What the hub loads for itself belongs to this tag.</summary>
    public const string TagName = "Flux";

    /// <summary>
    /// These are plain delegate fields: = replaces what another listener has set, += adds to it.
    /// While one is null, its call below does nothing.
    /// </summary>
    public Action<int>? OnSceneSwitchAction;
    public Action<FPerformanceTimeData>? OnShowTimeSetAction;
    public Action<float>? OnShowTimeAction;

    public FluxCriSoundManager Sound { get; private set; } = null!;

    public FluxCriVoiceManager Voice { get; private set; } = null!;

    public FluxNarrationManager Narration { get; private set; } = null!;

    public FluxParentManager Parent { get; private set; } = null!;

    public FluxMessageManager Message { get; private set; } = null!;

    public FluxEmotionIconManager EmoIcon { get; private set; } = null!;

    public FluxShowLabelManager ShowLabel { get; private set; } = null!;

    protected override MessageManager Balloons => Message;

    protected override EmotionIconManager Icons => EmoIcon;

    protected override ParentManager Parents => Parent;

    public void SetSdChrScript(SceneObject?[] objects, Texture?[]? textures = null) => setCast(objects, textures, TagName);

    /// <summary>
    /// Swaps the scripts and sets up the icons again, but leaves the figures known to the balloons
    /// as they were.
    /// </summary>
    public void setCharaScripts(CharactorSdScript?[] scripts) => setScripts(scripts, TagName);

    public void PerformanceSceneSwitch(FPerformanceSceneData sceneData) => OnSceneSwitchAction?.Invoke(sceneData.m_sceneId);

    public void SetPerformanceTime(FPerformanceTimeData timeData) => OnShowTimeSetAction?.Invoke(timeData);

    public void UpdatePerformanceTime(float seconds) => OnShowTimeAction?.Invoke(seconds);

    protected override void onAwake()
    {
        Sound = Object.AddComponent<FluxCriSoundManager>();
        Voice = Object.AddComponent<FluxCriVoiceManager>();
        Narration = Object.AddComponent<FluxNarrationManager>();
        Parent = new FluxParentManager();
        Message = addCache<FluxMessageManager>("InGameFluxMessageCache");
        EmoIcon = addCache<FluxEmotionIconManager>("InGameFluxEmotionIconCache");
        ShowLabel = addCache<FluxShowLabelManager>("InGameFluxShowLabelCache");
        // Comes last, so that dispose, which checks nothing for null, can run only once all the
        // managers exist.
        release = dispose;
    }

    private void dispose()
    {
        Message.Dispose();
        EmoIcon.Dispose();
        Sound.Dispose();
        Voice.Dispose();
        Narration.Dispose();
        ShowLabel.Dispose();
        // The tag is released after the managers are disposed, so none of them is still at work
        // with what was loaded under it.
        Parent.Dispose();
        // No screen knows of this tag.
        AppTagManager.ReleaseTags(TagName);
    }
}
