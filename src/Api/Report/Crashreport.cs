namespace K7.Api.Report.Crashreport;

public static class Request
{
    /// <summary>api/report/crashreport uploads the error report of an earlier run.</summary>
    public sealed class Main
    {
        public string? report; // the whole report as text
    }
}

public static class Response
{
    /// <summary>The answer to api/report/crashreport.</summary>
    public sealed class Root : Reply;
}
