namespace K7.Game;

/// <summary>Plays a state that goes round for so many rounds, and tells when they are over.</summary>
public sealed class MemberStagingLevelUpLoopHelper : Component
{
    private GameObjectDelegate? m_finishDel;
    private float m_loopCount;
    private string m_animName = "";

    public MemberStagingLevelUpLoopHelper() => IsResting = true;

    public Animator Animator => GetComponent<Animator>()!;

    /// <summary>Nothing for an object without an animator.</summary>
    public static MemberStagingLevelUpLoopHelper? Get(SceneObject target) =>
        target.GetComponent<Animator>() is null ? null : target.GetOrAddComponent<MemberStagingLevelUpLoopHelper>();

    /// <param name="finishDel">Waits in vain if another state is played meanwhile.</param>
    public void Play(string animName, float loopCount, GameObjectDelegate? finishDel = null)
    {
        (m_animName, m_loopCount, m_finishDel) = (animName, loopCount, finishDel ?? m_finishDel);
        Animator.Play(animName);
        IsResting = false;
    }

    public void Stop()
    {
        Animator.Weight = 0;
        m_finishDel = null;
        IsResting = true;
    }

    protected override void LateTick()
    {
        if (Animator.CurrentName != m_animName || Animator.NormalizedTime < m_loopCount)
            return;
        var finish = m_finishDel;
        Stop();
        finish?.Invoke(Object);
    }
}
