/*
 * Poses the owner at the target of the last lead that has started, blending from the previous
 * lead's target while the glide lasts. Bind must run first: it resolves the paths into targets
 * that share the leads' indices.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>
/// Keeps its owner at another object's place in the world, and glides from one to the next: a spotlight on a figure.
/// </summary>
public sealed class FollowTrack : PoseTrack
{
    [Authored] private Lead[] _leads = [];
    private SceneObject?[] _targets = [];
    private SceneObject? _owner;

    public override void Bind(SceneObject owner) =>
        (_owner, _targets) = (owner, Array.ConvertAll(_leads, lead => ScenePath.Find(lead.Path, owner)));

    public override void Pose(double seconds)
    {
        var now = _leads.Length - 1;
        // Ends at -1 before the first start; the leads must be sorted by start.
        while (now >= 0 && _leads[now].Start > seconds)
            now--;
        if (now < 0 || _owner is not { IsAlive: true } || PlaceOf(now) is not { } place)
            return;
        // Start 2 and glide 0.5 give 0.5 at second 2.25. A glide of 0 gives infinity or NaN,
        // neither below 1, so the owner jumps.
        var share = (float)((seconds - _leads[now].Start) / _leads[now].Glide);
        _owner.WorldPosition = now > 0 && share < 1 && PlaceOf(now - 1) is { } before
            ? Vector3.Lerp(before, place, Ease.InOut.At(share))
            : place;
    }

    public override void OnOwnerReplaced(string oldPath, string newPath)
    {
        foreach (var lead in _leads)
            if (lead.Path == oldPath)
                lead.Path = newPath;
    }

    private Vector3? PlaceOf(int lead) => _targets[lead] is { IsAlive: true } target ? target.ToWorld(_leads[lead].Offset) : null;

    [Authored]
    private sealed class Lead
    {
        public double Start = 0;
        public string Path = "";
        public Vector3 Offset = default;
        public float Glide = 0;
    }
}
