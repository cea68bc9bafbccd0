using K7.Engine.Diagnostics;
using K7.Engine.Scene;

namespace K7.Engine.Animation;

/// <summary>
/// A motion together with the objects that it moves for one animator. They are looked up when it is played, never while it plays.
/// </summary>
internal sealed class BoundMotion
{
    private readonly BoundTrack[] _tracks;

    public BoundMotion(Motion motion, MotionSet set)
    {
        Motion = motion;
        _tracks = Array.ConvertAll(motion.Tracks, track => new BoundTrack(track));
        if (motion.Next != "" && (Next = set.Find(motion.Next)) is null)
            Log.Missing("motion", $"{motion.Next} in {set.Name}, after {motion.Name}");
    }

    public Motion Motion { get; }

    /// <summary>The motion that follows by itself.</summary>
    public Motion? Next { get; }

    public void FindTargets(SceneObject root)
    {
        foreach (var track in _tracks)
            track.FindTarget(root);
    }

    /// <summary>Takes the pose that there is as the one to come from.</summary>
    public void Remember()
    {
        foreach (var track in _tracks)
            track.Remember();
    }

    /// <param name="share">How much of the pose is the motion's, and not the one that was remembered.</param>
    public void Pose(float seconds, float share)
    {
        foreach (var track in _tracks)
            track.Pose(seconds, share);
    }

    /// <summary>
    /// Tells the events from one moment up to another, that one left out; at the motion's end, all that are left.
    /// </summary>
    public void TellEvents(Animator animator, float from, float to, bool isEnd)
    {
        foreach (var e in Motion.Events)
            if (e.Time >= from && (e.Time < to || isEnd))
                MotionReceivers.Call(animator.Object, e);
    }
}
