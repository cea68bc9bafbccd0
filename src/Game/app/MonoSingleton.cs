namespace K7.Game;

/// <summary>
/// Base of the managers of which there is one: it registers when its object comes alive. A second one of the same type
/// destroys its whole object. Derived classes use <see cref="onAwake"/> and <see cref="onDestroy"/>.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    private static T? m_instance;

    /// <summary>The living instance, or nothing. Asking never makes one.</summary>
    public static T? Instance => Alive(m_instance) ? m_instance : null;

    protected virtual void onAwake()
    {
    }

    protected virtual void onDestroy()
    {
    }

    protected sealed override void Wake()
    {
        if (Alive(m_instance) || this is not T instance)
        {
            Object.Destroy();
            return;
        }
        m_instance = instance;
        onAwake();
    }

    protected sealed override void Destroyed()
    {
        if (m_instance != this)
            return;
        m_instance = null;
        onDestroy();
    }
}
