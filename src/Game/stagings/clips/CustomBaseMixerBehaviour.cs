namespace K7.Game;

/// <summary>
/// Tells each clip of its track whether the director's time lies before it, in it or after it, and whether it stands.
/// </summary>
public class CustomBaseMixerBehaviour : PlayableBehaviour
{
    public PlayableDirector director = null!;
    protected List<CustomBasePlayableBehaviour> m_behaviours = [];
    private double m_prevTime = -1;

    public double Speed { get; set; }

    public override void OnGraphStart(Playable playable) =>
        m_behaviours = [.. playable.Inputs.Select(input => (CustomBasePlayableBehaviour)input.Behaviour!)];

    public override void ProcessFrame(Playable playable, SceneObject? bound)
    {
        if (m_behaviours.Count == 0)
            return;
        var time = director.Time;
        foreach (var behaviour in m_behaviours)
        {
            if (time < behaviour.clip.Start)
                behaviour.OnBeforeClip();
            else if (time < behaviour.clip.End)
                behaviour.OnClip(time, time == m_prevTime);
            else
                behaviour.OnAfterClip();
        }
        m_prevTime = time;
    }

    public virtual void OnSetSpeed(double speed)
    {
        Speed = speed;
        foreach (var behaviour in m_behaviours)
            behaviour.OnSetSpeed(speed);
    }
}
