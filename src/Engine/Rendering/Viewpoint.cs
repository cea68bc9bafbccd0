using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Rendering;

/// <summary>
/// A staging's own place to look from. While it is shown, the perspective camera of its layer looks from its object. The
/// camera itself never moves, so nothing is left to put back. Of several, the one shown last counts.
/// </summary>
public sealed class Viewpoint : Component
{
    [Authored] private float _fieldOfView;

    /// <summary>The angle from top to bottom, in degrees; 0 for the camera's own.</summary>
    public float FieldOfView
    {
        get => _fieldOfView;
        set => _fieldOfView = value;
    }

    protected override void Shown() => Stage.CurrentOrNone?.Viewpoints.Add(this);

    protected override void Hidden() => Stage.CurrentOrNone?.Viewpoints.Remove(this);
}
