using K7.Engine.Input;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// Base of things that find out for themselves whether a touch meets them. Whoever hears the touches calls the handlers.
/// </summary>
public abstract class TouchScript : Component
{
    [Authored] public TouchScriptTapType type;
    protected Vector2 m_touchPoint;

    protected static Vector2 m_currentTouchPos => InputRouter.Current.Position;

    /// <summary>The camera through which the touch came.</summary>
    protected static Camera? m_camera => InputRouter.Current.EventCamera;

    /// <summary>What brings the touches of that camera; one router serves them all.</summary>
    protected static InputRouter m_uiCamera => InputRouter.Current;

    public virtual void onClick() { }

    public virtual void onDoubleClick() { }

    public virtual void onHover(bool isOver) { }

    public virtual void onPress(bool isPressed) { }

    public virtual void onDragStart() { }

    public virtual void onDragOver(SceneObject target) { }

    public virtual void onDragOut() { }

    public virtual void onDrag(Vector2 delta) { }

    public virtual void onDragEnd() { }

    public virtual void onSubmit() { }

    public virtual void onSelect(bool isSelected) { }

    public virtual void onScroll(float notches) { }

    public virtual void onDrop(SceneObject target) { }

    public virtual void onKey(Key key) { }

    public virtual void onTooltip(bool isShown) { }
}
