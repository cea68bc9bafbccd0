/*
 * Writes the value to the object's local scale, axis by axis.
 */
namespace K7.Game;

/// <summary>Scales the track's object.</summary>
public sealed class CustomTweenScaleBehaviour : CustomTweenBehaviour
{
    public override void Apply(SceneObject target, Vector3 value) => target.LocalScale = value;
}
