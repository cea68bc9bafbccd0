/*
 * Switches between speeds 1 and 3 and returns the new one for the caller to apply.
 */
namespace K7.Game;

/// <summary>The two speeds of a show.</summary>
public sealed class TimelineSpeedControl
{
    public const float m_kTimelineDefaultSpeed = 1;
    public const float m_kTimelineUpSpeed = 3;

    public float speed { get; set; } = m_kTimelineDefaultSpeed;

    public bool IsDefault => speed == m_kTimelineDefaultSpeed;

    /// <summary>
    /// Anything other than exactly 1 goes back to 1.
    /// </summary>
    public float SpeedChange() => IsDefault ? SpeedUp() : SpeedDefault();

    public float SpeedUp() => speed = m_kTimelineUpSpeed;

    public float SpeedDefault() => speed = m_kTimelineDefaultSpeed;
}
