using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Animation;

/// <summary>
/// Keeps its object from turning, or from being mirrored, with what it hangs on: an umbrella in a hand, a question mark.
/// </summary>
public sealed class Upright : Component
{
    [Authored] private bool _neverTurns = true;
    [Authored] private bool _neverMirrors;

    /// <summary>Mirroring by this object and what lies between is meant, and stays.</summary>
    [Authored] private SceneObject? _within;

    protected override void LateTick()
    {
        if (_neverTurns)
            Object.WorldRotation = Quaternion.Identity;
        if (!_neverMirrors || (_within ?? Object).Parent is not { } holder)
            return;
        var size = Object.LocalScale;
        Object.LocalScale = size with { X = MathF.CopySign(size.X, holder.WorldMatrix.M11) };
    }
}
