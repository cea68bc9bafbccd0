namespace K7.Game;

/// <summary>A trail that follows a finger while it moves.</summary>
public sealed class AppParticleDrag : Component
{
    [Authored] private Particles m_particle = null!;
    private Vector3 m_pos;

    public void On(Vector3 position)
    {
        if (position.X == m_pos.X && position.Y == m_pos.Y)
        {
            Off();
            return;
        }
        m_pos = position;
        Object.WorldPosition = position with { Z = 0 };
        if (!m_particle.IsPlaying)
            m_particle.Play();
    }

    public void Off() => m_particle.Stop();
}
