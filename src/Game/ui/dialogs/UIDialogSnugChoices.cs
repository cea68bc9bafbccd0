using K7.Engine.Input;

namespace K7.Game;

/// <summary>On content that is filled from the top: takes the room that a few choices leave empty out of the window.</summary>
public sealed class UIDialogSnugChoices : Component
{
    private const float Margin = 24;

    [Authored] private SceneObject m_choices = null!;
    [Authored] private float m_room;

    /// <summary>What drags the list that the choices stand in, if they do.</summary>
    [Authored] private BoxCollider? m_dragged;
    private bool m_isFitted;

    protected override void Shown() => m_isFitted = false;

    protected override void LateTick()
    {
        if (m_isFitted)
            return;
        m_isFitted = true;
        var half = MathF.Floor(Math.Max(0, m_room - WidgetBounds.Of(m_choices, m_choices).Size.Y - Margin) / 2);
        Object.GetComponentInSelfOrParent<UIDialogWindow>()?.Shorten(2 * half);
        Object.LocalPosition = new Vector3(0, -half, 0);
        // The lower end of a list that fits would lie over the buttons.
        if (m_dragged is not null)
            m_dragged.Enabled = half == 0;
    }
}
