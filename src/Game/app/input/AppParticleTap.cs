namespace K7.Game;

/// <summary>Petals, stars and sparks where a finger comes down: one burst for each touch.</summary>
public sealed class AppParticleTap : Component
{
    [Authored] private Particles m_particleSakura = null!;
    [Authored] private Particles m_particleStar = null!;
    [Authored] private Particles m_particleTwinkle = null!;
    [Authored] private Particles m_particleCircle = null!;
    private bool m_isOn;

    public void On(Vector3 position)
    {
        if (m_isOn)
            return;
        m_isOn = true;
        Object.WorldPosition = position with { Z = 0 };
        Emit(m_particleSakura);
        Emit(m_particleStar);
        Emit(m_particleTwinkle);
        Emit(m_particleCircle);
    }

    /// <summary>Arms it for the next touch. What flies already flies on.</summary>
    public void Off() => m_isOn = false;

    private static void Emit(Particles particles) => particles.Emit(particles.MaxCount);
}
