namespace K7.Game;

/// <summary>A part of the etude's screen that comes, stays and goes by the first motions on or below its object.</summary>
public abstract class EtudeCtrl : MonoAutoHierarchy
{
    [Part] protected EtudeAnimatorHelper m_animatorHelper = null!;

    protected EtudeCtrl() => IsResting = true;

    public virtual void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.In(finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.On(finishDel, updateDel);

    public virtual void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.Out(finishDel, updateDel);
}
