/*
 * Builds the playables of a track: a mixer for the track and a behaviour for each clip.
 * CreatePlayable first writes the bound object, the clip and the helper into the behaviour of the
 * clip's asset, because CustomBaseAsset copies them from there into the one that runs.
 */
namespace K7.Game;

/// <summary>A track of the game's own. Its director needs a <see cref="PlayableDirectorHelper"/> beside it.</summary>
public abstract class CustomBaseTrack<Asset, PBehavior, Mixer> : TimelineTrack
    where Asset : CustomBaseAsset<PBehavior>
    where PBehavior : CustomBasePlayableBehaviour, new()
    where Mixer : CustomBaseMixerBehaviour, new()
{
    public override Playable CreateTrackMixer(PlayableGraph graph, SceneObject go, int inputCount)
    {
        createMixer(graph, go, inputCount);
        var mixer = new Mixer { director = graph.Director };
        // A registered mixer gets the helper's speed now and at later changes; without a helper it
        // is still built, but no speed reaches it this way.
        graph.Director.GetComponent<PlayableDirectorHelper>()?.AddMixer(mixer);
        return new Playable(graph, mixer, inputCount);
    }

    public override Playable CreatePlayable(PlayableGraph graph, SceneObject go, TimelineClip clip)
    {
        setBehaviourParameter(go, clip);
        createPlayable(graph, go, clip);
        return base.CreatePlayable(graph, go, clip);
    }

    protected virtual void createMixer(PlayableGraph graph, SceneObject go, int inputCount)
    {
    }

    protected virtual void createPlayable(PlayableGraph graph, SceneObject go, TimelineClip clip)
    {
    }

    protected void setBehaviourParameter(SceneObject go, TimelineClip clip)
    {
        // Each clip on the track must carry an asset of the type Asset; another type or none at
        // all throws here.
        var pattern = ((Asset)clip.Asset!).behaviour;
        pattern.owner = go.GetComponent<PlayableDirector>()?.GetBinding(this);
        pattern.clip = clip;
        pattern.helper = go.GetComponent<PlayableDirectorHelper>();
    }
}
