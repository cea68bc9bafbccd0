using System.Numerics;
using K7.Engine.Scene;

namespace K7.Engine.Input;

/// <summary>
/// Hears what the player does to the collider on its object. Each of its fields is an ordered list of handlers:
/// <c>=</c> replaces them all, <c>+=</c> adds one at the end, and <c>listener.Clicked = sound + listener.Clicked</c> puts
/// one in front. The first argument is always the touched object.
/// </summary>
public sealed class TouchListener : Component
{
    /// <summary>True when pressed, false when let go, wherever the pointer is by then.</summary>
    public Action<SceneObject, bool>? Pressed;

    /// <summary>Pressed and let go on the same object, without a drag in between that anybody took.</summary>
    public Action<SceneObject>? Clicked;

    /// <summary>Follows the second of two quick clicks.</summary>
    public Action<SceneObject>? DoubleClicked;

    /// <summary>The pointer came (true) or left, with nothing pressed.</summary>
    public Action<SceneObject, bool>? Hovered;

    public Action<SceneObject>? DragStarted;

    /// <summary>With the way since the last frame, in units of the screen, y up.</summary>
    public Action<SceneObject, Vector2>? Dragged;

    /// <summary>With the object that the pointer has come over during the drag.</summary>
    public Action<SceneObject, SceneObject>? DraggedOver;

    public Action<SceneObject>? DragEnded;

    /// <summary>The wheel was turned over the object, by so many notches, positive away from the player.</summary>
    public Action<SceneObject, float>? Scrolled;

    internal bool TakesDrags => Dragged is not null || DragStarted is not null;
}
