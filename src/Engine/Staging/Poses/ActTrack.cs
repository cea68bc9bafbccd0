using K7.Engine.Animation;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>The motions of one animator, each from its start until the next one has taken over.</summary>
public sealed class ActTrack : PoseTrack
{
    /// <summary>The name of the animator's object, anywhere below the owner; none for the owner itself.</summary>
    [Authored] private string _part = "";

    [Authored] private Act[] _acts = [];
    private Animator? _animator;

    public override void Bind(SceneObject owner)
    {
        _animator = (_part == "" ? owner : owner.FindDeep(_part))?.GetComponent<Animator>();
        if (_animator is null)
            Log.Missing("animator", $"{owner.Path}/{_part}");
    }

    public override void Pose(double seconds)
    {
        var now = _acts.Length - 1;
        while (now >= 0 && _acts[now].Start > seconds)
            now--;
        if (now < 0 || _animator is not { IsAlive: true })
            return;
        var act = _acts[now];
        var share = now > 0 && act.Blend > 0 ? Math.Min(1, (seconds - act.Start) / act.Blend) : 1;
        if (share < 1)
            Pose(_acts[now - 1], seconds, 1);
        Pose(act, seconds, Ease.InOut.At((float)share));
    }

    public override void Release()
    {
        if (_animator is { IsAlive: true })
            _animator.Release();
    }

    private void Pose(Act act, double seconds, float share) =>
        _animator!.PoseAt(act.Name, act.From + (seconds - act.Start) * act.Speed, share, act.Motions);

    [Authored]
    private sealed class Act
    {
        public double Start = 0;
        public string Name = "";

        /// <summary>Where the motion is from; none for the animator's own set.</summary>
        public MotionSet? Motions = null;

        /// <summary>The second of the motion at which it begins.</summary>
        public float From = 0;

        public float Speed = 1;
        public float Blend = 0;
    }
}
