using System.Collections;

namespace K7.Game;

/// <summary>
/// Downloads that a routine waits for together: <c>yield return wait;</c> It always ends. What failed or was given up is
/// counted, and the screen shows a placeholder for it.
/// </summary>
public class DownloadWait : IWait
{
    private readonly List<AppResourceManager.Request?> _requests = [];

    public bool IsDone => _requests.TrueForAll(static request => request is null || request.IsDone);

    public bool HasFailed => _requests.Exists(static request => request is null || request.IsError);

    /// <summary>A routine that fetches a record and has it read. One that doesn't come is passed over.</summary>
    public static IEnumerator Read<T>(string path, string tag, Action<T> read) where T : class
    {
        var request = AppResourceManager.Download(path, tag);
        yield return request;
        if (request.errorType == AppResource.ErrorType.None && AppResourceManager.Load<T>(path, tag) is { } record)
            read(record);
    }

    /// <param name="request">Nothing counts as a download that failed.</param>
    public DownloadWait Add(AppResourceManager.Request? request)
    {
        _requests.Add(request);
        return this;
    }

    /// <summary>Starts them, too.</summary>
    public DownloadWait Add(IEnumerable<string> paths, string tag)
    {
        foreach (var path in paths)
            Add(AppResourceManager.Download(path, tag));
        return this;
    }

    public void Add(AppResourceManager.Request[]? requests) => _requests.AddRange(requests ?? []);

    /// <summary>The wait as a routine of its own, for those who go on in a callback.</summary>
    public IEnumerator Start(Action? finish)
    {
        if (!IsDone)
            yield return this;
        finish?.Invoke();
    }

    public void Clear() => _requests.Clear();
}
