/*
 * Carries a local scale through the mixer's Vector4 sums with a fourth component of 0, which write
 * drops.
 */
namespace K7.Game;

/// <summary>Mixes sizes.</summary>
public sealed class CustomTweenScaleMixerBehaviour : TweenMixerBehaviour
{
    protected override Vector4 read(SceneObject target) => new(target.LocalScale, 0);

    protected override void write(SceneObject target, Vector4 value) => target.LocalScale = value.AsVector3();
}
