namespace K7.Engine.Staging;

/// <summary>The playables that a director made of its timeline.</summary>
public sealed class PlayableGraph(PlayableDirector director)
{
    public PlayableDirector Director { get; } = director;
}
