namespace K7.Game;

/// <summary>On a dialog's content that is a list: takes the room that a few items leave empty out of the window.</summary>
public sealed class UIDialogSnugList : Component
{
    private const float LampRoom = 32;

    [Authored] private UIScrollViewCameraBase m_list = null!;
    private float m_half;

    protected override void LateTick()
    {
        if (!m_list.IsFilled)
            return;
        var half = MathF.Floor(m_list.RoomBelow / 2);
        if (half == m_half || Object.GetComponentInSelfOrParent<UIDialogWindow>() is not { } window)
            return;
        m_half = half;
        // The window may not get as low as that.
        var taken = MathF.Floor(window.Shorten(2 * half) / 2);
        // What an empty list says stands in its middle, below the lamp.
        Object.LocalPosition = Object.LocalPosition with { Y = m_list.IsEmpty ? -LampRoom : -taken };
        m_list.LeaveRoomBelow(half > 0);
    }
}
