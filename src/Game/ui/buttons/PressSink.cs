using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Lets a button sink a little while the player presses it, and spring back to the size that it had. The object above sinks with
/// it, as that holds its text and its badge, unless there is anything else in it to press.
/// </summary>
public sealed class PressSink : Component
{
    private const float Depth = 0.04f;
    private const float DownSeconds = 0.05f;
    private const float UpSeconds = 0.2f;

    private SceneObject? m_sunk;
    private Vector3 m_size;

    /// <summary>What sinks, if neither of the two.</summary>
    public SceneObject? Target { get; set; }

    protected override void Wake() => Object.GetOrAddComponent<TouchListener>().Pressed += OnPressed;

    private void OnPressed(SceneObject touched, bool pressed)
    {
        if (pressed)
            Sink(Target ?? (Object.Parent is { } above && IsAllOf(above) ? above : Object));
        else if (m_sunk.OrNone() is { } whole && whole.LocalScale != default)
            Tween.Scale(whole, m_size, UpSeconds).With(Ease.Back).Then(() => m_sunk = null);
        else
            m_sunk = null; // what was put away under the finger stays away
    }

    private void Sink(SceneObject whole)
    {
        if (whole.LocalScale == default)
            return;
        // A second press may come while it still springs back from the first.
        if (m_sunk != whole)
            (m_sunk, m_size) = (whole, whole.LocalScale);
        Tween.Scale(whole, m_size * (1 - Depth), DownSeconds).With(Ease.Out);
    }

    private bool IsAllOf(SceneObject above)
    {
        if (Object.GetComponent<UIScrollViewItem>() is not null)
            return false;
        foreach (var place in above.GetComponentsInChildren<BoxCollider>(includeInactive: true))
            if (place.Object != Object)
                return false;
        return true;
    }
}
