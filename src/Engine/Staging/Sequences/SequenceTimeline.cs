using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>All that a sequence does with one object, its owner: tracks that pose it, and events.</summary>
public sealed class SequenceTimeline : IAuthoredPart
{
    [Authored] private string _ownerPath = "";
    [Authored] private SceneObject? _owner;
    [Authored] private PoseTrack[] _tracks = [];
    [Authored] private SequenceEvent[] _events = [];
    private SceneObject? _bound;

    /// <summary>As <see cref="ScenePath"/> reads it. One that names nothing is no error: it waits to be replaced.</summary>
    public string OwnerPath => _ownerPath;

    /// <summary>Nothing until it is set, or was found when the sequence played.</summary>
    public SceneObject? Owner => _owner is { IsAlive: true } ? _owner : null;

    public IReadOnlyList<SequenceEvent> Events => _events;

    /// <summary>Hands the timeline to an object, whose path becomes the owner path. Nothing changes nothing.</summary>
    public void SetOwner(SceneObject? owner)
    {
        if (owner is not null && owner != _owner)
            (_owner, _ownerPath) = (owner, ScenePath.Of(owner));
    }

    internal void Replace(string oldPath, SceneObject owner)
    {
        var newPath = ScenePath.Of(owner);
        if (_ownerPath == oldPath)
            SetOwner(owner);
        foreach (var track in _tracks)
            track.OnOwnerReplaced(oldPath, newPath);
        foreach (var e in _events)
            e.OnOwnerReplaced(oldPath, newPath);
    }

    /// <summary>Before each run: an owner that is missing is looked for again.</summary>
    internal void Prepare(Sequence sequence)
    {
        _owner = Owner ?? (_ownerPath == "" ? null : ScenePath.Find(_ownerPath, sequence.Object));
        Release();
    }

    internal void Pose(double seconds)
    {
        if (Owner is not { } owner)
            return;
        if (_bound != owner)
        {
            Release();
            _bound = owner;
            foreach (var track in _tracks)
                track.Bind(owner);
        }
        foreach (var track in _tracks)
            track.Pose(seconds);
    }

    internal void SetPace(float pace)
    {
        if (_bound is not null)
            _bound.Pace = pace;
    }

    internal void Release()
    {
        if (_bound is null)
            return;
        _bound.Pace = null;
        foreach (var track in _tracks)
            track.Release();
        _bound = null;
    }
}
