/*
 * Carries a local position through the mixer's Vector4 sums with a fourth component of 0, which
 * write drops.
 */
namespace K7.Game;

/// <summary>Mixes places.</summary>
public sealed class CustomTweenPositionMixerBehaviour : TweenMixerBehaviour
{
    protected override Vector4 read(SceneObject target) => new(target.LocalPosition, 0);

    protected override void write(SceneObject target, Vector4 value) => target.LocalPosition = value.AsVector3();
}
