using System.Collections;

namespace K7.Game;

/// <summary>Plays an effect from its start, and hides it when its time is up.</summary>
public sealed class ArbeitLifeTimeActiveScript : Component
{
    private float m_lifeTime;

    public ArbeitLifeTimeActiveScript SetLifeTime(float seconds)
    {
        m_lifeTime = seconds;
        return this;
    }

    public void Run(Action? finish)
    {
        GetComponent<Animator>()?.Play("In");
        base.Run(Live(finish));
    }

    private IEnumerator Live(Action? finish)
    {
        yield return Wait.Seconds(m_lifeTime);
        finish?.Invoke();
        Object.SetActive(false);
    }
}
