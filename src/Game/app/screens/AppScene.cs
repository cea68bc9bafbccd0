using System.Collections;

namespace K7.Game;

/// <summary>
/// Base of the scenes. While one screen replaces another of the same class, both are there for a moment: the new one
/// registers when the old one has gone.
/// </summary>
public abstract class AppScene<T> : Component, IAppScene where T : AppScene<T>
{
    private static T? m_instance;
    private static T? m_successor;

    /// <summary>The old one is dead a moment before it says so, and a quick successor has started by then.</summary>
    public static T? Instance => Alive(m_instance) ? m_instance : Alive(m_successor) ? m_successor : null;

    public virtual AppScreen.ScreenType? Detour => null;

    public virtual void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
    }

    public virtual void FromJump(AppScreen.ScreenType screen)
    {
    }

    public virtual void FromBack(int enumId)
    {
    }

    public virtual IEnumerator DownloadResource()
    {
        yield break;
    }

    public virtual void UnloadResource()
    {
    }

    public virtual IEnumerator Init()
    {
        yield break;
    }

    public virtual void UpdateStart()
    {
    }

    protected virtual void onAwake()
    {
    }

    protected virtual void onDestroy()
    {
    }

    protected sealed override void Wake()
    {
        if (Alive(m_instance))
            m_successor = (T)this;
        else
            m_instance = (T)this;
        onAwake();
    }

    protected sealed override void Destroyed()
    {
        if (m_successor == this)
            m_successor = null;
        if (m_instance == this)
            (m_instance, m_successor) = (m_successor, null);
        onDestroy();
    }
}
