namespace K7.Game;

/// <summary>Tells of a lesson that was left unfinished, and whether an all-day ticket paid for it.</summary>
public sealed class UnfinishedMark : Component
{
    [Part("Ctrl_Break")] private SceneObject m_rootBreak = null!;
    [Part("Ctrl_Break_AllDay")] private SceneObject m_rootBreakAllDay = null!;

    public void Show(ContinueMainObject? lesson)
    {
        m_rootBreak.SetActive(lesson is { all_day_ticket_flag: not 1 });
        m_rootBreakAllDay.SetActive(lesson is { all_day_ticket_flag: 1 });
    }
}
