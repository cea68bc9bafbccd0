namespace K7.Engine.Staging;

/// <summary>A node in a director's graph: a clip, or the mixer of a track with its clips as inputs.</summary>
public sealed class Playable(PlayableGraph graph, PlayableBehaviour? behaviour, int inputCount = 0)
{
    public PlayableGraph Graph { get; } = graph;

    public PlayableBehaviour? Behaviour { get; } = behaviour;

    public Playable[] Inputs { get; } = new Playable[inputCount];

    /// <summary>Of a clip: the seconds since its start. Of a mixer: the director's time.</summary>
    public double Time { get; internal set; }

    public double Duration { get; internal set; }

    /// <summary>How much the clip counts in its mixer.</summary>
    public float Weight { get; internal set; }
}
