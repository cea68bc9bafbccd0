/*
 * Writes the value to the object's local position, not its world position.
 */
namespace K7.Game;

/// <summary>Moves the track's object.</summary>
public sealed class CustomTweenPositionBehaviour : CustomTweenBehaviour
{
    public override void Apply(SceneObject target, Vector3 value) => target.LocalPosition = value;
}
