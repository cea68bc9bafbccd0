using static K7.Game.PresentMainFilterBase;

namespace K7.Game;

/// <summary>The button that opens the filter of the list that is shown, and says what it lets through.</summary>
public sealed class PresentMainFilter : CommonAnimatorObject
{
    [Authored] private CommonButton m_btn = null!;

    private readonly PresentMainFilterBox m_box = new();
    private readonly PresentMainFilterHistory m_history = new();
    private PresentMainFilterBase? m_current;
    private PresentData m_data = null!;
    private Action<Term.Type, Kind.Type>? m_changeEvent;

    public int Count => GetIdxList()?.Count ?? 0;

    public void SetUp(PresentData data, Action<Term.Type, Kind.Type>? changeEvent)
    {
        (m_data, m_changeEvent) = (data, changeEvent);
        m_box.ChangeEvent(this.changeEvent);
        m_history.ChangeEvent(this.changeEvent);
        m_btn.SetDelegate(_ => m_current?.InDialog());
    }

    public void ChangeBox()
    {
        m_current = m_box;
        if (!m_box.IsCreate)
            m_box.Change(m_data, Term.Type.All, Kind.Type.All);
        btnName();
    }

    /// <summary>The screen runs the filter itself, once it has the history.</summary>
    public void ChangeHistory()
    {
        m_current = m_history;
        if (!m_history.IsCreate)
            m_history.SetFilter(Term.Type.All, Kind.Type.All);
        btnName();
    }

    public void Execute() => m_current?.Execute(m_data);

    /// <summary>The places, in the list's ids, of the rows that pass.</summary>
    public List<int>? GetIdxList() => m_current?.IdxList;

    private void changeEvent(Term.Type term, Kind.Type kind)
    {
        change(term, kind);
        m_changeEvent?.Invoke(term, kind);
    }

    private void change(Term.Type term, Kind.Type kind)
    {
        m_current!.Change(m_data, term, kind);
        btnName();
    }

    private void btnName() =>
        m_btn.SetLabel(m_current!.TermName == "" ? m_current.KindName : $"{m_current.TermName}/{m_current.KindName}");
}
