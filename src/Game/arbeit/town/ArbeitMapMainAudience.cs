namespace K7.Game;

/// <summary>The crowd that gathers for the tap game.</summary>
public sealed class ArbeitMapMainAudience : ArbeitPanel
{
    [Authored] private SceneObject m_link = null!;

    public void Create(string path, string tagName) => AppUIManager.CreateInstance(path, m_link, tagName);
}
