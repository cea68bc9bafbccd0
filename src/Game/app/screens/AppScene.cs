using System.Collections;

namespace K7.Game;

/// <summary>
/// Base of the scenes. While one screen replaces another of the same class, both are there for a moment: the new one
/// registers when the old one has gone.
/// </summary>
public abstract class AppScene<T> : Component, IAppScene where T : AppScene<T>
{
    private static readonly PerGame<T?> m_instance = new();
    private static readonly PerGame<T?> m_successor = new();

    /// <summary>The old one is dead a moment before it says so, and a quick successor has started by then.</summary>
    public static T? Instance => m_instance.Value.OrNone() ?? m_successor.Value.OrNone();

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
        if (Alive(m_instance.Value))
            m_successor.Value = (T)this;
        else
            m_instance.Value = (T)this;
        onAwake();
    }

    protected sealed override void Destroyed()
    {
        if (m_successor.Value == this)
            m_successor.Value = null;
        if (m_instance.Value == this)
            (m_instance.Value, m_successor.Value) = (m_successor.Value, null);
        onDestroy();
    }
}
