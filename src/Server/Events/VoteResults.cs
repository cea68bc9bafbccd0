using System.Net;

namespace K7.Server.Events;

/// <summary>How the members stand in a vote, the player's cheers included, as a part of a web page.</summary>
internal static class VoteResults
{
    private const int Podium = 3;

    /// <summary>So much of the end is missing from an interim result, which would give the final one away.</summary>
    private static readonly TimeSpan Secret = TimeSpan.FromHours(12);

    /// <summary>Empty for what is no vote, and before the first report.</summary>
    public static string Write(Call call, int eventId)
    {
        if (EventRuns.Find(call, eventId) is not { } vote || vote.Kind != EventKind.Vote || !call.Events.IsOpen(eventId)
            || CountedAt(call, vote) is not { } counted)
            return "";
        var isFinal = IsFinal(call, vote);
        var end = call.Events.RunOf(eventId).End;

        var candidates = VoteOperations.Candidates(call, eventId);
        var supporters = new Supporters(call, vote, candidates, counted);
        var standing = (
            from id in candidates
            let own = VoteOperations.Given(call, eventId, id)
            let total = supporters.TotalOf(id) + own
            let name = call.Rules.events.candidates?.GetValueOrDefault(id)
            orderby total descending
            select (Id: id, Name: WebUtility.HtmlEncode(name), Total: total, Own: own)).ToArray();
        if (standing is not [var first, ..])
            return "";

        return string.Join('\n',
        [
            // The game itself shows who has won.
            isFinal ? "" : $"<img src=\"../images/vote/{first.Id:000}.png\">",
            isFinal ? $"<h1>The street has chosen {first.Name}!</h1>" : $"<h1>{first.Name} is in the lead</h1>",
            // A date would be the server's, and players have clocks of their own.
            isFinal ? "<p>All votes are counted.</p>"
                : $"<p>As counted {Math.Max(1, Math.Round((end - counted).TotalHours))} hours before the end, when the final result comes. "
                    + "Anything can still happen!</p>",
            "<hr>",
            .. standing.Select((row, i) => Line(i + 1, row.Name, row.Total, row.Own)),
            "<hr>",
        ]);
    }

    /// <summary>When the votes of the result that is out were counted; nothing before the first report.</summary>
    public static DateTime? CountedAt(Call call, MEventObject vote)
    {
        if (call.Now < ServerClock.Parse(vote.middle_report_date))
            return null;
        var end = call.Events.RunOf(vote.event_id).End;
        return IsFinal(call, vote) ? end : call.Now < end - Secret ? call.Now : end - Secret;
    }

    public static bool IsFinal(Call call, MEventObject vote) => call.Now >= ServerClock.Parse(vote.final_report_date);

    private static string Line(int place, string? name, long total, long own)
    {
        string tag = place <= Podium ? "h3" : "p", yours = own > 0 ? $" <b>({own:#,0} from you)</b>" : "";
        return $"<{tag}>{place}. {name} – {total:#,0} cheers{yours}</{tag}>";
    }
}
