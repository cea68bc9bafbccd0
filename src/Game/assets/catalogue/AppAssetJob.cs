namespace K7.Game;

/// <summary>A load that ends in a later frame. Whoever asked waits on its request.</summary>
internal sealed class AppAssetJob(AppAssetBundle asset, string tagName, Task reading, Action finishDel)
{
    private readonly AppResourceManager.Request m_request = new();
    private bool m_isDone;

    public AppAssetBundle Asset => asset;

    public string TagName => tagName;

    public bool IsDone => m_isDone;

    /// <summary>Whether everything is read, so that finishing takes no waiting.</summary>
    public bool IsReady => reading.IsCompleted;

    public AppResourceManager.Request Start(Action<AppAssetJob> abort)
    {
        m_request.m_abortDel = () => abort(this);
        return m_request;
    }

    public void Finish()
    {
        End();
        finishDel();
    }

    /// <summary>The request is done, without an error, and the callback never runs.</summary>
    public void End()
    {
        m_isDone = true;
        m_request.Finish();
    }
}
