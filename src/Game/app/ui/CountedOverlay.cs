namespace K7.Game;

/// <summary>
/// Base of the counted blockers and indicators: shown as long as anybody still wants them. The count lives here and not in
/// the display, so that a display that is deleted and made anew shows the right thing and no level is lost.
/// A level is either plain, and then somebody has to give it back, or it belongs to a component and ends with it.
/// </summary>
public abstract class CountedOverlay<T> : MonoSingleton<T>, IResidentPiece where T : CountedOverlay<T>
{
    private readonly List<Component> m_owners = [];
    private SceneObject? m_ui;

    public static bool IsOn => Instance is { IsWanted: true };

    public abstract string ResidentTag { get; }

    protected abstract string TemplatePath { get; }

    /// <summary>The plain ones.</summary>
    protected int Levels { get; private set; }

    private bool IsWanted => Levels > 0 || m_owners.Exists(static owner => owner is { IsAlive: true, IsRunning: true });

    public void Create(string tag)
    {
        m_ui = AppUIManager.CreateInstance(TemplatePath, App.UI.System, tag);
        Show();
    }

    public void Delete()
    {
        m_ui.OrNone()?.SetActive(false);
        m_ui = null;
    }

    protected void Raise()
    {
        Levels++;
        Show();
    }

    protected void Lower(int count)
    {
        Levels = Math.Max(0, Levels - count);
        Show();
    }

    protected void Raise(Component owner)
    {
        if (!m_owners.Contains(owner))
            m_owners.Add(owner);
        Show();
    }

    protected void Lower(Component owner)
    {
        if (m_owners.Remove(owner))
            Show();
    }

    protected void LowerAll()
    {
        m_owners.Clear();
        Lower(Levels);
    }

    protected override void LateTick()
    {
        if (m_owners.RemoveAll(static owner => owner is not { IsAlive: true, IsRunning: true }) > 0)
            Show();
    }

    private void Show() => m_ui.OrNone()?.SetActive(Levels > 0 || m_owners.Count > 0);
}
