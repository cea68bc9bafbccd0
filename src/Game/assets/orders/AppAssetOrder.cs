using K7.Engine.Assets;

namespace K7.Game;

using ErrorType = AppResource.ErrorType;

/// <summary>
/// The download of one file, and all who wait for it. One with a display shows its failure in the dialog and waits for the
/// player's answer; one without fails silently. Main thread only; a frame costs a look at the work on the other threads.
/// </summary>
public sealed class AppAssetOrder(string path, string url, string file, AppAsset? asset, bool isNoUI)
{
    /// <summary>Seconds without a byte after which an order without display gives up.</summary>
    private const float SecTimeout = 5;

    private readonly List<Callback> m_callbacks = [];
    private FileFetch? _fetch;
    private float m_secTimeout;
    private long _lastSize;

    /// <summary>Where the file lies in the end.</summary>
    public string File => file;

    public ErrorType Error { get; private set; }

    public bool IsSend { get; private set; }

    /// <summary>Stays as it is until the queue is emptied.</summary>
    public bool IsFreeze { get; private set; }

    public bool IsNoUI { get; private set; } = isNoUI;

    /// <summary>Nobody waits any more, since it ended well, for good, or was given up.</summary>
    public bool IsDone => m_callbacks.Count == 0;

    public long Size { get; private set; }

    public long SizeMax { get; private set; } = asset?.Size ?? 0;

    public float Progress { get; private set; }

    /// <summary>One who waits for the file.</summary>
    private sealed record Callback(AppResourceManager.Request Request, string TagName, Action<string>? FinishDel);

    /// <summary>The name of a file on the asset server.</summary>
    public static string GetRename(string name) => ServerNames.Rename(name);

    public AppResourceManager.Request Add(string tagName, Action<string>? finishDel, bool withUI)
    {
        IsNoUI &= !withUI;
        var request = new AppResourceManager.Request();
        m_callbacks.Add(new Callback(request, tagName, finishDel));
        return request;
    }

    public void Send()
    {
        if (IsDone || IsFreeze || IsSend)
            return;
        IsSend = true;
        m_secTimeout = 0;
        _fetch = new FileFetch(url, file, asset, _fetch);
    }

    public void Update()
    {
        if (IsDone || IsFreeze || !IsSend || _fetch is not { } fetch)
            return;
        if (Error != ErrorType.None)
        {
            Tell();
            return;
        }
        if (!fetch.IsOver)
        {
            Measure(fetch);
            return;
        }
        switch (fetch.Result)
        {
            case ErrorType.Abort:
                break; // cancelled; the player's answer sends it again
            case ErrorType.None:
                Finish(ErrorType.None);
                break;
            case var error:
                Fail(error);
                break;
        }
    }

    /// <summary>Stops without giving up: <see cref="Retry"/> goes on from there.</summary>
    public void Cancel()
    {
        if (!IsDone && !IsFreeze)
            _fetch?.Cancel();
    }

    public void Retry()
    {
        if (IsDone || IsFreeze)
            return;
        Error = ErrorType.None;
        IsSend = false;
    }

    public void Freeze()
    {
        Cancel();
        IsFreeze = true;
    }

    /// <summary>Gives up. All requests are done with <see cref="ErrorType.Abort"/>, and no callback runs.</summary>
    public void Abort()
    {
        if (!IsDone)
            Finish(ErrorType.Abort);
    }

    /// <summary>The tag needs the file no more. Without anybody else who does, that is the end.</summary>
    public void Abort(string tagName)
    {
        if (IsDone || IsFreeze || !m_callbacks.Exists(callback => callback.TagName == tagName))
            return;
        if (m_callbacks.TrueForAll(callback => callback.TagName == tagName))
        {
            Abort();
            return;
        }
        foreach (var callback in m_callbacks)
            if (callback.TagName == tagName)
                End(callback, ErrorType.Abort);
        m_callbacks.RemoveAll(callback => callback.TagName == tagName);
    }

    private void Measure(FileFetch fetch)
    {
        (Size, SizeMax) = (fetch.Size, fetch.SizeMax);
        Progress = SizeMax == 0 ? 0 : (float)Size / SizeMax;
        foreach (var callback in m_callbacks)
            callback.Request.progress = Progress;
        m_secTimeout = Size == _lastSize ? m_secTimeout + AppTime.deltaTime : 0;
        _lastSize = Size;
        // Those with a display are watched there, all together.
        if (IsNoUI && m_secTimeout >= SecTimeout)
            Fail(ErrorType.TimeOut);
    }

    private void Fail(ErrorType error)
    {
        Error = error;
        // The server has other files than the catalogue says. The next start-up asks it for a new one.
        if (asset is not null && (error == ErrorType.Hash || _fetch!.IsMissing))
            AppResourceManager.AssetManager?.ForgetManifest();
        if (IsNoUI)
            Finish(error);
        else
            Tell();
    }

    /// <summary>
    /// Asks the player what next. While the dialog has another question, this one waits: the answer sends the file again, or
    /// leaves the dialog free.
    /// </summary>
    private void Tell()
    {
        if (DialogResourceError.IsActive)
            return;
        // A damaged file is the end even with a display: its dialog leads back to the title.
        if (Error == ErrorType.Hash)
            Finish(Error);
        AppResource.OpenErrorDialog(Error, path);
    }

    private void Finish(ErrorType error)
    {
        Error = error;
        if (error == ErrorType.None)
            Size = SizeMax = _fetch!.Size;
        else
            _fetch?.Discard();
        Progress = 1;
        if (asset?.Order == this)
            asset.Order = null;
        // One by one: a callback may release tags or ask for the same file again.
        while (m_callbacks is [var callback, ..])
        {
            m_callbacks.RemoveAt(0);
            End(callback, error);
            if (error == ErrorType.None)
                callback.FinishDel?.Invoke(path);
        }
    }

    private static void End(Callback callback, ErrorType error)
    {
        callback.Request.errorType = error;
        callback.Request.Finish();
    }

    /// <summary>How far the queue is, for the displays.</summary>
    public struct Info
    {
        public float nowProgress;
        public long nowSize;
        public long nowSizeMax;
        public float totalProgress;
        public long totalSize;
        public long totalSizeMax;
        public int totalCount;
        public int finishCount;

        /// <summary>Unfinished orders that have a display.</summary>
        public int uiCount;
    }
}
