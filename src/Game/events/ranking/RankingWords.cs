using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The words of the ranking that differ from one kind of event to another.</summary>
/// <param name="First">The first line of the title bar; the next two follow it.</param>
/// <param name="Unit">What is counted, within a sentence.</param>
/// <param name="Title">What stands above a number.</param>
public sealed record RankingWords(string First, string Second, string Third, string Unit, string Title)
{
    /// <param name="row">Nothing for an event that nobody knows.</param>
    /// <param name="unit">The event's own, unless something else is counted.</param>
    public static RankingWords Usual(MEventObject? row, string? unit = null)
    {
        unit ??= UnitName(row);
        return new(
            row?.program_id is { } id ? EventWords.Text(Ev_Title02_FlowText01, EventWords.ProgramName(id)) : "",
            EventWords.Text(Ev_Title05_FlowText02, unit), EventWords.Text(Ev_Title02_FlowText03), unit,
            EventWords.Text(Ev_EventPt));
    }

    /// <summary>What stands behind a number.</summary>
    public static string UnitName(MEventObject? row, long number = 0) =>
        row is null ? "" : SysString.GetEventUnitName(row.unit_name_id, number).Trim();

    /// <summary>Calls upon everybody to collect something until the end.</summary>
    public static string Collect(string points) => EventWords.Text(Ev_Title05_FlowText03, points);
}
