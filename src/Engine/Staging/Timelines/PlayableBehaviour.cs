using K7.Engine.Scene;

namespace K7.Engine.Staging;

/// <summary>What a playable does.</summary>
public abstract class PlayableBehaviour
{
    /// <summary>Once, after the whole graph is built: for each track first its mixer, then its clips.</summary>
    public virtual void OnGraphStart(Playable playable)
    {
    }

    public virtual void OnGraphStop(Playable playable)
    {
    }

    public virtual void OnPlayableDestroy(Playable playable)
    {
    }

    /// <summary>For mixers: at every evaluation, with the object that the track is bound to.</summary>
    public virtual void ProcessFrame(Playable playable, SceneObject? bound)
    {
    }
}
