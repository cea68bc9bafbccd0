/*
 * Writes the value to the object's local Euler angles.
 */
namespace K7.Game;

/// <summary>Turns the track's object.</summary>
public sealed class CustomTweenRotationBehaviour : CustomTweenBehaviour
{
    public override void Apply(SceneObject target, Vector3 value) => target.LocalEuler = value;
}
