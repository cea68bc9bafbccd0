namespace K7.Game;

/// <summary>A clip of the game's own. It holds a behaviour as the pattern of which each director gets a copy.</summary>
public abstract class CustomBaseAsset<T> : PlayableAsset where T : CustomBasePlayableBehaviour, new()
{
    [Authored] public T behaviour = new();

    public override Playable CreatePlayable(PlayableGraph graph, SceneObject owner)
    {
        createPlayable(graph, owner);
        var copy = Copying.CopyPart(behaviour);
        (copy.owner, copy.clip, copy.helper, copy.graph) = (behaviour.owner, behaviour.clip, behaviour.helper, graph);
        return new Playable(graph, copy);
    }

    protected virtual void createPlayable(PlayableGraph graph, SceneObject owner)
    {
    }
}
