namespace K7.Api;

/// <summary>What the server answers. Every operation has a <c>Root</c> of its own, which is one of these.</summary>
public abstract class Reply
{
    public int status_code; // enStatusCode; 200 when the operation succeeded
    public string? reason_phrase;
    public string? execute_date; // the server's time, "yyyy-MM-dd HH:mm:ss" in UTC+9
    public string? dialog_message; // text to show when status_code is 530
    public string? exception_file;
    public int exception_line;
    public string? error_message;

    /// <summary>The operation's own part, whatever its type; null when there is none.</summary>
    public virtual object? Body => null;
}

/// <summary>An answer with a body.</summary>
public abstract class Reply<TBody> : Reply where TBody : class
{
    public TBody? body;

    public override object? Body => body;
}
