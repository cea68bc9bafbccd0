namespace K7.Game;

/// <summary>Asks whether the show is worth its tickets. It stays open until the start has succeeded.</summary>
public sealed class PerformanceUnitSelDialogStart : PerformanceDialogBase
{
    private string? m_title;
    private string? m_text;
    private Action<Action<Action?>>? m_startDel;

    public PerformanceUnitSelDialogStart Set(string title, string text)
    {
        (m_title, m_text) = (title, text);
        return this;
    }

    /// <param name="start">Runs at a Yes, and is given the way to close the question.</param>
    public PerformanceUnitSelDialogStart StartDel(Action<Action<Action?>> start)
    {
        m_startDel = start;
        return this;
    }

    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.CreateSimple_NoYes(
        UIDialog.Icon.Caution, m_title, m_text, close, _ => m_startDel?.Invoke(Out), App.UI.Front,
        PerformanceUnitSelDialogManager.TagName);
}
