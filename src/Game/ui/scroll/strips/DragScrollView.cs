using K7.Engine.Input;

namespace K7.Game;

/// <summary>Hands what the player does to its object's collider on to a scroll view, by default the one above it.</summary>
public sealed class DragScrollView : Component
{
    [Authored] public ScrollView? scrollView;

    protected override void Wake()
    {
        scrollView ??= Object.GetComponentInSelfOrParent<ScrollView>();
        var touches = Object.GetOrAddComponent<TouchListener>();
        touches.Pressed += (_, pressed) =>
        {
            if (IsRunning || !pressed)
                scrollView.OrNone()?.Press(pressed);
        };
        touches.Dragged += (_, way) =>
        {
            if (IsRunning)
                scrollView.OrNone()?.Drag(way);
        };
        touches.Scrolled += (_, notches) =>
        {
            if (IsRunning)
                scrollView.OrNone()?.Scroll(notches);
        };
    }
}
