/*
 * Runs pose tracks at the director's time on the bound object, whatever the clips' weights. Each
 * mixer poses its own copies, because binding leaves state in a track that directors sharing the
 * timeline would overwrite.
 */
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>A track of a timeline that poses its bound object as a sequence does.</summary>
public class PosingTrack : TimelineTrack
{
    [Authored] private PoseTrack[] _tracks = [];

    public override Playable CreateTrackMixer(PlayableGraph graph, SceneObject go, int inputCount) =>
        new(graph, new Mixer(Array.ConvertAll(_tracks, Copying.CopyPart)), inputCount);

    private sealed class Mixer(PoseTrack[] tracks) : PlayableBehaviour
    {
        private SceneObject? _bound;

        public override void ProcessFrame(Playable playable, SceneObject? bound)
        {
            if (bound is null)
                return;
            // Binding looks up parts and may allocate, so it happens only when the object changes,
            // the first frame included.
            if (_bound != bound)
                foreach (var track in tracks)
                    track.Bind(bound);
            _bound = bound;
            foreach (var track in tracks)
                track.Pose(playable.Time);
        }

        public override void OnGraphStop(Playable playable)
        {
            foreach (var track in tracks)
                track.Release();
        }
    }
}
