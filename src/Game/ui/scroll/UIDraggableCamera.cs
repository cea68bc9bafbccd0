namespace K7.Game;

/// <summary>Moves its camera over what hangs on <see cref="rootForBounds"/> as the player drags, flicks and turns the wheel.</summary>
public sealed class UIDraggableCamera : Component
{
    [Authored] public SceneObject? rootForBounds;

    /// <summary>How far the camera goes with the finger, along both sides. With an x above 0 a list scrolls sideways.</summary>
    [Authored] public Vector2 scale = Vector2.One;

    [Authored] public float scrollWheelFactor;

    /// <summary>Whether presses, drags and the wheel move the camera.</summary>
    public bool IsMove { get; set; } = true;

    /// <summary>Always draws the camera back to the middle line, for views that are zoomed.</summary>
    public bool ConnectCardScene { get; set; }
}
