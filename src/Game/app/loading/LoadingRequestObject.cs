using System.Collections;

namespace K7.Game;

/// <summary>
/// Base of screens and dialogs that load behind the loading indicator and then go on with steps of their own. Each frame
/// takes a step of the load, then one of <see cref="Proc"/>.
/// </summary>
public class LoadingRequestObject : Component
{
    private readonly Procedure m_procLoad = new();
    private LoadingRequest? m_request;

    public Procedure Proc { get; } = new();

    /// <summary>Takes the place of a load that still runs.</summary>
    public void LoadRequest(LoadingRequest request)
    {
        m_request?.Dispose();
        m_request = request;
        m_procLoad.Func = Load;
    }

    public void LoadRequest(IEnumerator routine) => LoadRequest(new LoadingRequest(routine));

    protected override void Tick()
    {
        m_procLoad.Update();
        Proc.Update();
    }

    private void Load()
    {
        var request = m_request!;
        if (request.Update() || m_request != request)
            return;
        m_request = null;
        m_procLoad.Func = null;
    }
}
