namespace K7.Game;

/// <summary>Plays the states of a part of the etude's screen, each in place of the one before.</summary>
public sealed class EtudeAnimatorHelper : Component
{
    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("In", finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("On", finishDel, updateDel);

    /// <summary>The part is hidden at the end.</summary>
    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Play("Out", part =>
    {
        part.SetActive(false);
        finishDel?.Invoke(part);
    }, updateDel);

    public void Play(string animeName, GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
        AnimatorHelper.Get(Object)!.PlayInstead(animeName, finDel, updateDel);
}
