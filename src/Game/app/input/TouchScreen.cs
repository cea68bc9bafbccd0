using K7.Engine.Input;

namespace K7.Game;

/// <summary>Lies over the whole screen and waits for a touch.</summary>
public sealed class TouchScreen : MonoAutoHierarchy
{
    [Authored] private BoxCollider? m_collider;
    [Authored] private Animator? m_anime;
    private AnimatorHelper? m_animeHel;

    public BoxCollider? Collider => m_collider;

    public AnimatorHelper? Anime => m_animeHel ??= AnimatorHelper.Get(m_anime);

    public override void Reset()
    {
        setHierarchy(ref m_collider);
        setHierarchy(ref m_anime);
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Anime?.PlayInstead("In", finishDel, updateDel);

    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Anime?.PlayInstead("Out", finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Anime?.PlayInstead("On", finishDel, updateDel);

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Anime?.PlayInstead("Off", finishDel, updateDel);

    /// <summary>Sets what a touch does.</summary>
    public void SetDelegate(Action? action)
    {
        if (m_collider is not null)
            m_collider.Object.GetOrAddComponent<TouchListener>().Clicked = _ => action?.Invoke();
    }
}
