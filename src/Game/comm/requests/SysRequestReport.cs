namespace K7.Game;

/// <summary>Error reports of earlier runs.</summary>
public static class SysRequestReport
{
    /// <summary>Sends a report on the quiet: no dialog opens when that fails.</summary>
    public static void Crashreport(Action<enStatusCode>? responseDel, string text) =>
        SysRequest.RequestNoErrorSupport(
            enApiType.ReportCrashreport,
            responseDel,
            new Api.Report.Crashreport.Request.Main { report = text });
}
