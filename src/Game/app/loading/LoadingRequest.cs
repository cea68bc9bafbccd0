using System.Collections;

namespace K7.Game;

/// <summary>A routine that is stepped once a frame behind the loading indicator. Its first step runs when it is made.</summary>
public class LoadingRequest : IDisposable
{
    private readonly Procedure m_proc = new();
    private IEnumerator? m_enumerator;
    private bool m_nowloading = true;

    public LoadingRequest(IEnumerator routine)
    {
        AppLoading.On(this);
        m_enumerator = routine;
        m_proc.FuncUpdate = Load;
    }

    /// <summary>Takes a step, and tells whether there are more.</summary>
    public bool Update()
    {
        m_proc.Update();
        return m_proc.Func is not null;
    }

    /// <summary>Hides the indicator. Whoever steps the routine can go on.</summary>
    public void Dispose()
    {
        HideLoading();
        onDispose();
        GC.SuppressFinalize(this);
    }

    protected virtual void onDispose()
    {
    }

    private void Load()
    {
        if (m_enumerator?.MoveNext() == true)
            return;
        m_enumerator = null;
        HideLoading();
        m_proc.Func = null;
    }

    private void HideLoading()
    {
        if (m_nowloading)
            AppLoading.Off(this);
        m_nowloading = false;
    }
}
