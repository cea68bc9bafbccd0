using K7.Engine.Input;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// Base of the effects that follow the touch above all screens. A window has one pointer, so there is one effect of each kind;
/// it takes no touches itself.
/// </summary>
public abstract class AppParticleManager<T, TEffect> : MonoSingleton<T>, IResidentPiece
    where T : AppParticleManager<T, TEffect>
    where TEffect : Component
{
    private TEffect? m_effect1;

    public string ResidentTag => AppTag.Singleton;

    protected abstract string TemplatePath { get; }

    public void Create(string tag) =>
        m_effect1 = AppUIManager.CreateInstance(TemplatePath, App.UI.System, tag).GetComponent<TEffect>();

    public void Delete()
    {
        if (m_effect1.OrNone() is { } effect)
            Off(effect);
        m_effect1 = null;
    }

    protected abstract void On(TEffect effect, Vector3 position);

    protected abstract void Off(TEffect effect);

    protected override void Tick()
    {
        if (m_effect1.OrNone() is not { } effect)
            return;
        if (InputRouter.Current.Phase == PointerPhase.None)
            Off(effect);
        else
            On(effect, AppUIManager.GetCamera(App.UI.System)!.ScreenToWorld(new Vector3(InputRouter.Current.Position, 0)));
    }
}
