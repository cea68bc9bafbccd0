using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// A picture that screens change, at once or as soon as it is loaded; an indicator turns until then. Only the picture asked
/// for last is ever shown, and one that cannot be loaded shows nothing.
/// </summary>
public class CommonTextureObject : MonoAutoHierarchy
{
    [Authored] protected Picture? m_texture;
    [Authored] protected string m_keyword = "";
    [Authored] protected SceneObject? m_ctrl_Indicator;
    private AppResourceManager.Request? m_request;

    public override void Reset()
    {
        base.Reset();
        setHierarchy();
    }

    /// <summary>Finds the first picture, or the first one whose name contains the keyword.</summary>
    public void setHierarchy() => setHierarchy(ref m_texture, m_keyword, false);

    public void SetTexture(Texture? texture)
    {
        abort_request();
        if (m_texture is not null)
            m_texture.Texture = texture;
    }

    public void SetTexture(string path, string tagName) => SetTexture(AppResourceManager.Load<Texture>(path, tagName));

    public void SetTextureAsync(string path, string tagName)
    {
        abort_request();
        enableIndicater(true);
        var request = AppResourceManager.LoadRequest<Texture>(SetTexture, path, tagName);
        // A picture that is there already has come within the call.
        m_request = request.IsDone ? null : request;
    }

    /// <summary>Gives the shown picture back to its tag. It stays until another one comes, as long as others hold it.</summary>
    public void ReleaseTexture(string tagName) => AppResourceManager.Release(m_texture?.Texture, tagName);

    protected override void Hidden() => abort_request();

    private void abort_request()
    {
        m_request?.Abort();
        m_request = null;
        enableIndicater(false);
    }

    private void enableIndicater(bool enable) => m_ctrl_Indicator?.SetActive(enable);
}
