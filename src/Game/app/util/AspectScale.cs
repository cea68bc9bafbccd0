namespace K7.Game;

/// <summary>Scales its object once, on its first frame, to fit a screen wider than the design.</summary>
public sealed class AspectScale : Component
{
    [Authored] private Vector3 m_defaultScale;
    [Authored] private ScaleType m_type = ScaleType.Fill;

    public enum ScaleType
    {
        SafeZone,
        Fill,
    }

    protected override void Wake() => Object.LocalScale = m_defaultScale;

    protected override void Begin()
    {
        if (m_defaultScale == default)
            return;
        var s = m_type == ScaleType.Fill ? AppView.FullScale : AppView.SafeZoneScale;
        Object.LocalScale = new Vector3(s * m_defaultScale.X, s * m_defaultScale.Y, m_defaultScale.Z);
        Enabled = false;
    }
}
