namespace K7.Game;

/// <summary>A trail that follows a finger while it moves.</summary>
public sealed class AppParticleDrag : Component
{
    [Authored] private Particles m_particle = null!;
    private Vector2? m_pos;

    public void On(Vector3 position)
    {
        var point = position.AsVector2();
        if (m_pos is not { } last || point == last)
        {
            m_particle.Stop();
        }
        else
        {
            Object.WorldPosition = new Vector3(point, 0);
            if (!m_particle.IsPlaying)
                m_particle.Play();
        }
        m_pos = point;
    }

    public void Off()
    {
        m_pos = null;
        m_particle.Stop();
    }
}
