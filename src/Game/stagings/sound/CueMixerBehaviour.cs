namespace K7.Game;

/// <summary>Tells its clips the speed that there was before they were made.</summary>
public abstract class CueMixerBehaviour : CustomBaseMixerBehaviour
{
    public override void OnGraphStart(Playable playable)
    {
        base.OnGraphStart(playable);
        foreach (var behaviour in m_behaviours)
            ((CueBehaviour)behaviour).CurrentSpeed = (float)Speed;
    }
}
