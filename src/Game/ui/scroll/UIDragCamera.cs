namespace K7.Game;

/// <summary>Hands what the player does to its object's collider on to the camera that moves the whole list.</summary>
public sealed class UIDragCamera : Component
{
    [Authored] public UIDraggableCamera? draggableCamera;

    /// <summary>Stops the drag until the player lets go, for presses that turned out to mean something else.</summary>
    public bool DragDisable { get; set; }
}
