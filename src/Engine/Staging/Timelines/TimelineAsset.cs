using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>
/// A staging as a data record: tracks of clips. Any number of directors may play it; it holds no state of theirs.
/// </summary>
public class TimelineAsset
{
    [Authored] public string Name = "";

    /// <summary>In seconds. A clip may reach beyond it, and then never ends.</summary>
    [Authored] public double Duration;

    /// <summary>Every track is an output, and can be bound to an object.</summary>
    [Authored] public TimelineTrack[] Outputs = [];

    /// <summary>The playable of the whole timeline, with the mixer of each track as an input.</summary>
    public virtual Playable CreatePlayable(PlayableGraph graph, SceneObject go)
    {
        var root = new Playable(graph, null, Outputs.Length);
        for (var i = 0; i < Outputs.Length; i++)
        {
            var clips = Outputs[i].Clips;
            var mixer = root.Inputs[i] = Outputs[i].CreateTrackMixer(graph, go, clips.Length);
            for (var k = 0; k < clips.Length; k++)
                mixer.Inputs[k] = Outputs[i].CreatePlayable(graph, go, clips[k]);
        }
        return root;
    }
}
