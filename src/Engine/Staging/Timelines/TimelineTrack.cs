using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>Clips of one kind in the order of their starts, and what mixes them.</summary>
public abstract class TimelineTrack : IAuthoredPart
{
    [Authored] public TimelineClip[] Clips = [];

    public abstract Playable CreateTrackMixer(PlayableGraph graph, SceneObject go, int inputCount);

    public virtual Playable CreatePlayable(PlayableGraph graph, SceneObject go, TimelineClip clip) =>
        clip.Asset?.CreatePlayable(graph, go) ?? new Playable(graph, null);
}
