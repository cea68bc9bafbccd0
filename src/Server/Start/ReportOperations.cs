using K7.Server.Store;
using static K7.Api.enApiType;

namespace K7.Server.Start;

using Crashreport = Api.Report.Crashreport;

/// <summary>Keeps what clients report of their errors.</summary>
internal static class ReportOperations
{
    private const int LongestReport = 64 * 1024, MostReports = 1000;

    public static void AddTo(Handlers handlers) => handlers.Add<Crashreport.Request.Main>(ReportCrashreport, AnswerCrashreport);

    private static void AnswerCrashreport(Call call, Crashreport.Request.Main request)
    {
        var report = request.report ?? "";
        call.Changes.Add(new Statement("INSERT INTO crash_report (date, player_id, report) VALUES ($1, $2, $3)",
            ServerClock.Text(call.Now), call.User.player_id, report[..Math.Min(report.Length, LongestReport)]));
        call.Changes.Add(new Statement(
            "DELETE FROM crash_report WHERE rowid <= (SELECT max(rowid) FROM crash_report) - $1", MostReports));
    }
}
