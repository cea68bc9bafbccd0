using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>What a clip holds: it makes the clip's playable for each director anew.</summary>
public abstract class PlayableAsset : IAuthoredPart
{
    public abstract Playable CreatePlayable(PlayableGraph graph, SceneObject owner);
}
