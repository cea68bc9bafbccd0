using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Keeps its object, a shadow, on the ground below the thing it hangs on. That may hop, fall and spin: the higher it is, the
/// fainter the shadow.
/// </summary>
public sealed class GroundShadow : Component
{
    /// <summary>Where the ground is, and how much higher the thing is when it lies there.</summary>
    [Authored] private float _ground, _rest;

    /// <summary>From this height on there is none.</summary>
    [Authored] private float _reach = 1;

    protected override void LateTick()
    {
        if (Object.Parent is not { Parent: { } place } thing)
            return;
        var height = thing.LocalPosition.Y - _ground - _rest;
        // What waits out of sight below the ground has none either.
        Object.Alpha = height < -_reach ? 0 : Math.Clamp(1 - height / _reach, 0, 1);
        Object.WorldPosition = place.ToWorld(new Vector3(thing.LocalPosition.X, _ground, Object.LocalPosition.Z));
        Object.WorldRotation = Quaternion.Identity;
    }
}
