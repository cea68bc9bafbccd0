using K7.Engine.Input;

namespace K7.Game;

/// <summary>Hands what the player does to its object's collider on to the camera that moves the whole list.</summary>
public sealed class UIDragCamera : Component
{
    [Authored] public UIDraggableCamera? draggableCamera;

    /// <summary>Stops the drag until the player lets go, for presses that turned out to mean something else.</summary>
    public bool DragDisable { get; set; }

    protected override void Wake()
    {
        var touches = Object.GetOrAddComponent<TouchListener>();
        touches.Pressed += OnPress;
        touches.Dragged += OnDrag;
        touches.Scrolled += OnScroll;
    }

    private void OnPress(SceneObject touched, bool pressed)
    {
        DragDisable = false;
        if (!pressed)
            draggableCamera.OrNone()?.Press(null);
        else if (IsRunning)
            draggableCamera.OrNone()?.Press(this);
    }

    private void OnDrag(SceneObject touched, Vector2 way)
    {
        if (IsRunning && !DragDisable)
            draggableCamera.OrNone()?.Drag(way);
    }

    private void OnScroll(SceneObject touched, float notches)
    {
        if (IsRunning)
            draggableCamera.OrNone()?.Scroll(notches);
    }
}
