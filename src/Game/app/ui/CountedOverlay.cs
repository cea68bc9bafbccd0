namespace K7.Game;

/// <summary>
/// Base of the counted blockers and indicators. The count lives here and not in the display, so that a display that is
/// deleted and made anew shows the right thing and no level is lost.
/// </summary>
public abstract class CountedOverlay<T> : MonoSingleton<T>, IResidentPiece where T : CountedOverlay<T>
{
    private SmartPointerObject? m_ui;

    public abstract string ResidentTag { get; }

    protected abstract string TemplatePath { get; }

    protected int Levels { get; private set; }

    public void Create(string tag)
    {
        m_ui = AppUIManager.CreateInstance(TemplatePath, App.UI.System, tag).GetOrAddComponent<SmartPointerObject>();
        m_ui.ForceOff();
        for (var i = 0; i < Levels; i++)
            m_ui.On();
    }

    public void Delete()
    {
        m_ui.OrNone()?.ForceOff();
        m_ui = null;
    }

    protected void Raise()
    {
        Levels++;
        m_ui.OrNone()?.On();
    }

    protected void Lower(int count)
    {
        Levels = Math.Max(0, Levels - count);
        m_ui.OrNone()?.Off(count);
    }
}
