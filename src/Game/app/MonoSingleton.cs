namespace K7.Game;

/// <summary>
/// Base of the managers of which there is one: it registers when its object comes alive. A second one of the same type
/// destroys its whole object. Derived classes use <see cref="onAwake"/> and <see cref="onDestroy"/>.
/// </summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    private static readonly PerGame<T?> m_instance = new();

    /// <summary>The living instance, or nothing. Asking never makes one.</summary>
    public static T? Instance => m_instance.Value.OrNone();

    protected virtual void onAwake()
    {
    }

    protected virtual void onDestroy()
    {
    }

    protected sealed override void Wake()
    {
        if (Alive(m_instance.Value) || this is not T instance)
        {
            Object.Destroy();
            return;
        }
        m_instance.Value = instance;
        onAwake();
    }

    protected sealed override void Destroyed()
    {
        if (m_instance.Value != this)
            return;
        m_instance.Value = null;
        onDestroy();
    }
}
