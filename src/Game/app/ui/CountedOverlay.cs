namespace K7.Game;

/// <summary>
/// Base of the counted blockers and indicators: shown as long as anybody still wants them. The count lives here and not in
/// the display, so that a display that is deleted and made anew shows the right thing and no level is lost.
/// </summary>
public abstract class CountedOverlay<T> : MonoSingleton<T>, IResidentPiece where T : CountedOverlay<T>
{
    private SceneObject? m_ui;

    public static bool IsOn => Instance is { Levels: > 0 };

    public abstract string ResidentTag { get; }

    protected abstract string TemplatePath { get; }

    protected int Levels { get; private set; }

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

    private void Show() => m_ui.OrNone()?.SetActive(Levels > 0);
}
