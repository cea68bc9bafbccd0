using K7.Engine.Animation;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Ui;

namespace K7.Engine.Staging;

/// <summary>
/// One value along its keys, as in a <see cref="MotionTrack"/>. Before the first key it is left as it was found.
/// </summary>
public sealed class CurveTrack : PoseTrack
{
    private const float LongestFrame = 0.25f;

    /// <summary>A path or a name below the owner; none for the owner itself.</summary>
    [Authored] private string _path = "";

    [Authored] private string _property = "";

    /// <summary>Time, value and ease of each key in turn. A value that is no number stands for the one that was found.</summary>
    [Authored] private float[] _keys = [];

    private MotionKey[] _known = [];
    private BoundTrack? _bound;
    private SceneObject? _target;
    private float _found;
    private bool _hasMoved;

    public override void Bind(SceneObject owner)
    {
        _known = new MotionKey[_keys.Length / 3];
        _bound = new BoundTrack(new MotionTrack("", _property, _known));
        _target = _path == "" ? owner : owner.Find(_path) ?? owner.FindDeep(_path);
        if (_target is not null)
            _bound.FindTarget(_target);
        else
            Log.Missing("animated object", $"{owner.Path}/{_path}");
        _hasMoved = false;
    }

    public override void Pose(double seconds)
    {
        if (_bound is null || _known.Length == 0)
            return;
        if ((float)seconds < _keys[0])
        {
            if (_hasMoved)
                _bound.Set(_found);
            _hasMoved = false;
            return;
        }
        if (!_hasMoved)
            TakeOver(_bound.Value);
        var wasHidden = _target is { ActiveInHierarchy: false };
        _bound.Pose((float)seconds);
        if (wasHidden && _target!.ActiveInHierarchy)
            CatchUp((float)seconds);
    }

    /// <summary>
    /// What a jump has switched on is as far as it would be by now: a burst that was skipped doesn't come late.
    /// </summary>
    private void CatchUp(float seconds)
    {
        var late = seconds - _known.Last(key => key.Time <= seconds).Time;
        if (late > LongestFrame)
            foreach (var particles in _target!.GetComponentsInChildren<Particles>())
                particles.Skip(late);
    }

    private void TakeOver(float found)
    {
        (_found, _hasMoved) = (found, true);
        for (var i = 0; i < _known.Length; i++)
            _known[i] =
                new MotionKey(_keys[i * 3], float.IsNaN(_keys[i * 3 + 1]) ? found : _keys[i * 3 + 1], (Ease)_keys[i * 3 + 2]);
    }
}
