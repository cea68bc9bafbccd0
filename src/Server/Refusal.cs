namespace K7.Server;

/// <summary>Ends a request with a status other than 200. Nothing that the request has done so far is kept.</summary>
internal sealed class Refusal(enStatusCode status, string? reason = null) : Exception(reason ?? status.ToString())
{
    public enStatusCode Status => status;

    /// <summary>How long the one who asked has to wait for it.</summary>
    public TimeSpan Wait { get; init; }
}
