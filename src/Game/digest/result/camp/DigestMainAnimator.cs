namespace K7.Game;

/// <summary>Base of the parts of a camp's result that move by the animator on their object.</summary>
public class DigestMainAnimator : Component
{
    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("In", finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("On", finishDel, updateDel);

    /// <summary>It is hidden afterwards.</summary>
    public void Out(GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) => Play("Out", target =>
    {
        Object.SetActive(false);
        finDel?.Invoke(target);
    }, updateDel);

    public void Play(string animeName, GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
        AnimatorHelper.Get(Object)!.PlayInstead(animeName, finDel, updateDel);
}
