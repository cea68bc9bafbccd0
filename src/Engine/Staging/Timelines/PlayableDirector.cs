using K7.Engine.Scene;

namespace K7.Engine.Staging;

/// <summary>
/// Shows a timeline at the time that it is given. It has no clock: whoever plays it sets the time and evaluates.
/// </summary>
public sealed class PlayableDirector : Component
{
    private readonly Dictionary<TimelineTrack, SceneObject> _bindings = [];
    private TimelineAsset? _asset;
    private Playable? _root;
    private float? _pace;

    public TimelineAsset? Asset
    {
        get => _asset;
        set
        {
            if (_asset == value)
                return;
            Stop();
            _bindings.Clear();
            _asset = value;
        }
    }

    /// <summary>Exactly as it was set, in seconds.</summary>
    public double Time { get; set; }

    public double Duration => _asset?.Duration ?? 0;

    /// <summary>How fast what moves by itself runs on the bound objects (<see cref="SceneObject.Pace"/>).</summary>
    public float? Pace
    {
        get => _pace;
        set
        {
            _pace = value;
            foreach (var bound in _bindings.Values)
                bound.Pace = value;
        }
    }

    public void SetBinding(TimelineTrack track, SceneObject target) => _bindings[track] = target;

    public SceneObject? GetBinding(TimelineTrack track) =>
        _bindings.GetValueOrDefault(track) is { IsAlive: true } bound ? bound : null;

    /// <summary>Builds the graph and starts it, unless that was done.</summary>
    public void Play()
    {
        if (_root is not null || _asset is null)
            return;
        _root = _asset.CreatePlayable(new PlayableGraph(this), Object);
        Tell(_root, static playable => playable.Behaviour?.OnGraphStart(playable));
    }

    /// <summary>Takes the graph down.</summary>
    public void Stop()
    {
        if (_root is not { } root)
            return;
        _root = null;
        Tell(root, static playable => playable.Behaviour?.OnGraphStop(playable));
        Tell(root, static playable => playable.Behaviour?.OnPlayableDestroy(playable));
        if (_pace is not null)
            Pace = null;
    }

    /// <summary>Processes all tracks at <see cref="Time"/>, in their order.</summary>
    public void Evaluate()
    {
        Play();
        if (_root is not { } root)
            return;
        for (var i = 0; i < root.Inputs.Length && _root == root; i++)
        {
            var (track, mixer) = (_asset!.Outputs[i], root.Inputs[i]);
            (mixer.Time, mixer.Duration) = (Time, Duration);
            for (var k = 0; k < mixer.Inputs.Length; k++)
            {
                var (clip, input) = (track.Clips[k], mixer.Inputs[k]);
                (input.Time, input.Duration) = (Math.Clamp(Time - clip.Start, 0, clip.Duration), clip.Duration);
                // Where one clip ends and the next begins, the next one counts alone.
                var isRelieved = Time == clip.End && k + 1 < mixer.Inputs.Length && track.Clips[k + 1].Start == Time;
                input.Weight = isRelieved ? 0 : clip.WeightAt(Time);
            }
            mixer.Behaviour?.ProcessFrame(mixer, GetBinding(track));
        }
    }

    protected override void Destroyed() => Stop();

    private static void Tell(Playable playable, Action<Playable> tell)
    {
        tell(playable);
        foreach (var input in playable.Inputs)
            Tell(input, tell);
    }
}
