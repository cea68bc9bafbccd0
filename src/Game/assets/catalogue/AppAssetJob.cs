namespace K7.Game;

/// <summary>A load that ends in a later frame. Whoever asked waits on its request.</summary>
internal sealed class AppAssetJob(
    AppAssetBundle asset, string tagName, Task reading, Func<object?> make, Action<object?> finishDel)
{
    private readonly AppResourceManager.Request m_request = new();
    private bool m_isDone;
    private (object? Object, long Ticket)? _made;

    public AppAssetBundle Asset => asset;

    public string TagName => tagName;

    public bool IsDone => m_isDone;

    /// <summary>Whether everything is read, so that making the object takes no waiting.</summary>
    public bool IsRead => reading.IsCompleted;

    public AppResourceManager.Request Start(Action<AppAssetJob> abort)
    {
        m_request.m_abortDel = () => abort(this);
        return m_request;
    }

    /// <summary>Makes the object, and finishes once its pictures can be drawn without holding up a frame.</summary>
    public void Step()
    {
        var pictures = GameRun.Current.Platform.Pictures;
        try
        {
            _made ??= (make(), pictures.Ticket);
        }
        catch
        {
            // Tried again in every frame, it would hold up all loads behind it.
            End();
            throw;
        }
        if (pictures.HasServed(_made.Value.Ticket))
            Finish();
    }

    public void Finish()
    {
        End();
        finishDel(_made is { } made ? made.Object : make());
    }

    /// <summary>The request is done, without an error, and the callback never runs.</summary>
    public void End()
    {
        m_isDone = true;
        m_request.Finish();
    }
}
