/*
 * Adds up turns as quaternions in Vector4 form instead of as angles.
 */
namespace K7.Game;

/// <summary>Mixes turns, each along the shorter way.</summary>
public sealed class CustomTweenRotationMixerBehaviour : TweenMixerBehaviour
{
    protected override Vector4 toMix(Vector3 value, Vector4 blend)
    {
        var turn = Euler.ToRotation(value).AsVector4();
        // A quaternion and its negative are the same turn, so the sign nearer to the blend so far
        // keeps two clips from cancelling out.
        return Vector4.Dot(blend, turn) < 0 ? -turn : turn;
    }

    protected override Vector4 read(SceneObject target) => target.LocalRotation.AsVector4();

    protected override void write(SceneObject target, Vector4 value) => target.LocalRotation = value.AsQuaternion();
}
