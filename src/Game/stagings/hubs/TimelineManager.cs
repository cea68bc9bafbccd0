/*
 * Builds the managers that serve timeline clips and hands them out through its properties. The
 * layout is that of the sequencer's hub: sound, voice and narration sit on its own object, while
 * messages, icons and labels get a child object each. Here the tag comes from the caller with each
 * cast, and disposal releases no tag. Show times are passed on to whoever has set the action
 * fields.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Where the clips of timelines find their managers. A screen gets one from its <see cref="TimelineBaseManager{M}"/>.
/// </summary>
public sealed class TimelineManager : StagingHub<TimelineManager>
{
    /// <summary>The tag of balloons and labels until a table brings the screen's.</summary>
    public const string TagName = "Timeline";

    /// <summary>
    /// With no listener set, the matching call below does nothing.
    /// </summary>
    public Action<CustomPerformanceTimeBehaviour.PerformanceTimeData>? OnShowTimeSetAction;
    public Action<double>? OnShowTimeAction;

    /// <summary>
    /// The managers can be replaced or set to null from outside, which is why dispose checks each
    /// one. A manager that was replaced is no longer reached by dispose.
    /// </summary>
    public TimelineShowLabelManager ShowLabel { get; set; } = null!;

    public TimelineNarrationManager Narration { get; set; } = null!;

    public TimelineParentManager Parent { get; set; } = null!;

    public TimelineMessageManager Message { get; set; } = null!;

    public TimelineEmotionIconManager EmoIcon { get; set; } = null!;

    public TimelineCriSoundManager Sound { get; set; } = null!;

    public TimelineCriVoiceManager Voice { get; set; } = null!;

    protected override MessageManager Balloons => Message;

    protected override EmotionIconManager Icons => EmoIcon;

    protected override ParentManager Parents => Parent;

    /// <summary>
    /// Leaves the textures of the figures as they are.
    /// </summary>
    public void SetSdChrScript(SceneObject?[] objects, string? tagName) => setCast(objects, null, tagName);

    public void SetSdChrScript(SceneObject?[] objects, Texture?[]? textures, string? tagName) =>
        setCast(objects, textures, tagName);

    /// <summary>
    /// Sets up the icons again for these scripts, but does not tell the balloons of other figures.
    /// </summary>
    public void setCharaScripts(CharactorSdScript?[] scripts, string? tagName) => setScripts(scripts, tagName);

    public void SetPerformanceTime(CustomPerformanceTimeBehaviour.PerformanceTimeData timeData) =>
        OnShowTimeSetAction?.Invoke(timeData);

    public void UpdatePerformanceTime(double seconds) => OnShowTimeAction?.Invoke(seconds);

    protected override void onAwake()
    {
        Sound = Object.AddComponent<TimelineCriSoundManager>();
        Voice = Object.AddComponent<TimelineCriVoiceManager>();
        Narration = Object.AddComponent<TimelineNarrationManager>();
        Parent = new TimelineParentManager();
        Message = addCache<TimelineMessageManager>("InGameTimelineMessageCache");
        EmoIcon = addCache<TimelineEmotionIconManager>("InGameTimelineEmotionIconCache");
        ShowLabel = addCache<TimelineShowLabelManager>("InGameTimelineShowLabelCache");
        // Set only after the managers are made; until then Destroy has nothing to run.
        release = dispose;
    }

    private void dispose()
    {
        Message?.Dispose();
        EmoIcon?.Dispose();
        Sound?.Dispose();
        Voice?.Dispose();
        Narration?.Dispose();
        ShowLabel?.Dispose();
        Parent?.Dispose();
    }
}
