namespace K7.Game;

/// <summary>The bill of the play before the closed curtain. Its two sides are two pictures, which swap as it turns.</summary>
public sealed class DigestFlyer : Component
{
    [Authored] private SceneObject m_digestFlyer = null!;
    [Authored] private Picture m_back = null!, m_front = null!;

    public void OnAwake(string backPath, string frontPath) =>
        (m_back.Texture, m_front.Texture) = (DigestRows.Picture(backPath), DigestRows.Picture(frontPath));

    public void SetActive(bool enable) => m_digestFlyer.SetActive(enable);
}
