namespace K7.Game;

/// <summary>A moving part of the missions' screen that tells its listener which object has moved.</summary>
public sealed class ChallengeAnime : CommonAnimatorObject
{
    /// <summary>Its end gives back the level of the blocker that was taken before.</summary>
    public void In(GameObjectDelegate? finishDel) => In(() => finishDel?.Invoke(Object), colliderOff: true, colliderOn: false);

    /// <summary>Touches stay blocked afterwards.</summary>
    public void Out(GameObjectDelegate? finishDel) => Out(() => finishDel?.Invoke(Object), colliderOff: false, colliderOn: true);

    public void On(GameObjectDelegate? finishDel) => jump(anim_on, finishDel);

    public void Off(GameObjectDelegate? finishDel) => jump(anim_off, finishDel);

    private void jump(string state, GameObjectDelegate? finishDel)
    {
        Play(null, state, colliderOff: false, colliderOn: false);
        m_anime?.Play(state, 1);
        finishDel?.Invoke(Object);
    }
}
