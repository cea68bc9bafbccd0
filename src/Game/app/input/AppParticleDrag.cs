namespace K7.Game;

/// <summary>
/// A trail behind a finger, until that is lifted. It begins once the finger is elsewhere than the last time, so a plain click
/// leaves some petals, too.
/// </summary>
public sealed class AppParticleDrag : Component
{
    [Authored] private Particles m_particle = null!;
    private Vector2 m_pos;

    public void On(Vector3 position)
    {
        var point = position.AsVector2();
        if (point == m_pos)
            return;
        m_pos = point;
        Object.WorldPosition = new Vector3(point, 0);
        if (!m_particle.IsPlaying)
            m_particle.Play();
    }

    public void Off() => m_particle.Stop();
}
