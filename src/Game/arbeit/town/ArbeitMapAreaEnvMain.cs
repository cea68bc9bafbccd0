namespace K7.Game;

/// <summary>The sky over the town. Its clouds drift thirty degrees in one round of their motion.</summary>
public sealed class ArbeitMapAreaEnvMain : Component
{
    [Authored] private Animator cloud = null!;

    public Animator Cloud => cloud;

    /// <summary>The drum was set back by so many degrees, and the clouds must not jump with it.</summary>
    public void Shift(float angle)
    {
        var time = cloud.NormalizedTime + angle / ArbeitMapMain.IntervalAreaAngle;
        cloud.Play("CloudAll_Loop", time - Math.Floor(time));
    }
}
