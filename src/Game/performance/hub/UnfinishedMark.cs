namespace K7.Game;

/// <summary>Tells of a lesson that was left unfinished, and whether an all-day ticket paid for it.</summary>
public sealed class UnfinishedMark : Component, IBindable
{
    [Authored] private SceneObject m_rootBreak = null!;
    [Authored] private SceneObject m_rootBreakAllDay = null!;

    public void Reset() => (m_rootBreak, m_rootBreakAllDay) = (Object.Find("Ctrl_Break")!, Object.Find("Ctrl_Break_AllDay")!);

    public void Show(ContinueMainObject? lesson)
    {
        m_rootBreak.SetActive(lesson is { all_day_ticket_flag: not 1 });
        m_rootBreakAllDay.SetActive(lesson is { all_day_ticket_flag: 1 });
    }
}
